using Game.Account;
using Game.Net;

namespace Game.Social;

/// <summary>Hears what the makers of the game have to tell all players.</summary>
[ClientModule]
public sealed class NetNoticeModule : ClientMsgHandler, IInitAfterLogin
{
    /// <summary>Whether they have written something that the player has not seen yet.</summary>
    [field: ThreadStatic] public static bool NoticeChanged { get; set; }

    public override void Init() => RegisterHandler<int>(Msg.AGREEMENT_VERSION_CODE, UserAgreementView.OnGetAgreementVersion);

    public void InitAfterLogin() => Send(Msg.AGREEMENT_VERSION_CODE, UserAgreementView.UserAgreementVersion);
}
