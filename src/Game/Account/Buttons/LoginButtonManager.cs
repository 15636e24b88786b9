namespace Game.Account.Buttons;

/// <summary>Shows the ways to log in that the store of this build allows.</summary>
public sealed class LoginButtonManager : VComponent
{
    public required VisitorLoginButton visitorLoginButton { get; init; }

    /// <summary>The keys for other platforms. One that a scene does not have is not missed.</summary>
    public required IReadOnlyDictionary<SocialType, SceneObject> Others { get; init; }

    static bool IsChinese => Localization.language == "中文";

    /// <summary>The platforms through which players get into this build.</summary>
    public static SocialType[] Ways => WaysInto(MarketChannel.CurrentChannel, IsChinese).Others;

    /// <summary>Whether players can log in with an account that they have elsewhere. FaceBook has no key yet.</summary>
    public static bool HasAlternative => Ways.Any(static platform => platform != SocialType.FaceBook);

    /// <summary>Whether a build for this store lets players in without a name, and through which platforms.</summary>
    public static (bool Visitor, SocialType[] Others) WaysInto(MarketChannelType channel, bool isChinese) => channel switch
    {
        MarketChannelType.Official or MarketChannelType.DouYin => (true, [SocialType.TapTap]),
        MarketChannelType.Apple => (true, isChinese ? [SocialType.Apple, SocialType.TapTap] : [SocialType.Apple]),
        MarketChannelType.Google => (true, [SocialType.FaceBook]),
        MarketChannelType.Domestic => (true, [SocialType.WX, SocialType.QQ]),
        MarketChannelType.Garden233 => (false, [SocialType.Garden233]),
        MarketChannelType.HuaWei => (false, [SocialType.HuaWei]),
        MarketChannelType.Oppo => (false, [SocialType.Oppo]),
        MarketChannelType.Vivo => (false, [SocialType.Vivo]),
        MarketChannelType.XiaoMi => (false, [SocialType.XiaoMi]),
        _ => (true, []),
    };

    protected override void OnStart()
    {
        var (visitor, others) = WaysInto(MarketChannel.CurrentChannel, IsChinese);
        visitorLoginButton.Object.SetActive(visitor);
        foreach (var (platform, button) in Others)
            button.SetActive(others.Contains(platform));
    }
}
