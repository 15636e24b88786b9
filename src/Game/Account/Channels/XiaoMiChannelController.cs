/*
 * Logs players in with uid and sid. Below version 20600, Check keeps the uid and asks the game
 * server through NetXiaoMiModule, whose reply comes back to OnChecked; only a status of 200 leads
 * on to the login.
 */
namespace Game.Account.Channels;

public sealed class XiaoMiChannelController : TokenStoreController
{
    /// <summary>Who logs in while the game server checks him.</summary>
    string recordUid = "";

    public override bool ControlAndroidEscape => true;
    protected override SocialType Store => SocialType.XiaoMi;
    protected override (string Id, string Token) Names => ("uid", "sid");
    protected override string LoginLog => "J2ULogin，获得uid:";
    protected override string FailureKey => "xiaomi_verification_login_failed";
    protected override string ConsentCall => "U2J_AgreePrivateInfo";

    /// <param name="status">As in HTTP.</param>
    internal void OnChecked(int status, string text)
    {
        if (status == 200)
            NetPlayerLoginModule.Singleton?.SocialLogin(SocialType.XiaoMi, recordUid);
        else
            AlertView.ShowAlertView($"{Localization.Get("小米登入失败: ")}{text}", null);
    }

    protected override void Check(string result, string id, string token)
    {
        // Kept before the request goes out, because the reply carries just a status and a text,
        // and OnChecked needs the uid.
        recordUid = id;
        NetXiaoMiModule.instance?.RequestLoginWithUidAndSid(id, token);
    }
}
