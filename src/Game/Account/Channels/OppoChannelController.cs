/*
 * Gives TokenStoreController this store's JSON names, messages and calls.
 */
namespace Game.Account.Channels;

public sealed class OppoChannelController : TokenStoreController
{
    public override bool ControlAndroidEscape => true;
    protected override SocialType Store => SocialType.Oppo;
    protected override (string Id, string Token) Names => ("ssoid", "token");
    protected override string LoginLog => "J2U_OnLogin，准备请求服务器验证ID：";
    protected override string FailureKey => "oppo_verification_login_failed";
    /// <summary>
    /// Not being null, it makes the base send this call at start if the player has already agreed,
    /// and whenever he agrees later.
    /// </summary>
    protected override string ConsentCall => "U2J_AgreePrivacy";

    protected override void OnFinishInit() => DLog.L(() => "Oppo完成初始化，此处可显示Oppo登入按钮");

    protected override void Check(string result, string id, string token) => NetOppoModule.Singleton?.RequestVerifySSOID(result);
}
