using Game.Account.Buttons;

namespace Game.Account.Platforms;

/// <summary>The platforms through which players get into a build for this store.</summary>
[Resource("System/Platforms")]
sealed class Plugins : Template
{
    static readonly IReadOnlyDictionary<SocialType, Func<BasePluginController>> Known = new Dictionary<SocialType, Func<BasePluginController>>
    {
        [SocialType.QQ] = static () => new QQPluginController(),
        [SocialType.WX] = static () => new WXPluginController(),
        [SocialType.TapTap] = static () => new TapTapPluginController(),
        [SocialType.Apple] = static () => new ApplePluginController(),
    };

    public static IEnumerable<SocialType> Offered => LoginButtonManager.Ways.Where(Known.ContainsKey);

    /// <summary>The object of a platform has its name: the part on the device answers there.</summary>
    protected override SceneObject Build(string name) => new(name)
    {
        from platform in LoginButtonManager.WaysInto(MarketChannel.CurrentChannel, isChinese: true).Others // he may change the language
        where Known.ContainsKey(platform)
        select new SceneObject($"{platform}") { Known[platform]() },
    };
}
