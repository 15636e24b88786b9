using Game.Net;

namespace Game.Account.Channels;

/// <summary>A store that looks at each new version before players get it.</summary>
public sealed class AppleChannelController : ChannelController
{
    /// <summary>Whether this version is newer than the one that players have: then only the store's reviewers can be playing.</summary>
    [field: ThreadStatic] public static bool CurrentAreReviewing { get; private set; }

    public override bool AllowFastLogin => true;
    public override bool allowGetUDID => true;
    public override bool NeedAntiCheck => IOSRegionDetector.IsMainlandChina();
    public override bool isHardCoreChannel => false;

    protected override int GetCurrentRegionCodeImpl() => IOSRegionDetector.IsMainlandChina() ? 0 : 1;

    protected override void OnStart() => VNetworkManager.onLogin += OnLogin;

    protected override void OnDestroy() => VNetworkManager.onLogin -= OnLogin;

    /// <summary>A friend's server knows nothing of the store.</summary>
    static void OnLogin() => CurrentAreReviewing |= FriendServer.Current == null && NetPlayerLoginModule.AppleVersion < BaseAppController.CurrentIntVersion;
}
