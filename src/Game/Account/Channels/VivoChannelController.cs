/*
 * Gives TokenStoreController this store's JSON names, messages and calls.
 */
namespace Game.Account.Channels;

public sealed class VivoChannelController : TokenStoreController
{
    public override bool ControlAndroidEscape => true;
    protected override SocialType Store => SocialType.Vivo;
    protected override (string Id, string Token) Names => ("playerID", "token");
    protected override string LoginLog => "收到Java层，Vivo登入回调，请求服务端验证：";
    protected override string FailureKey => "vivo_verification_login_failed";
    protected override string ConsentCall => "U2J_AgreePrivacy";

    protected override void OnFinishInit() => DLog.L(() => "Vivo完成初始化，此处可显示Vivo登入按钮");

    /// <summary>
    /// Reached below version 20600 only. The server wants the whole text, so the id and token
    /// already read from it are not passed on.
    /// </summary>
    protected override void Check(string result, string id, string token) => NetVivoModule.Singleton?.RequestVIVOVerifyID(result);
}
