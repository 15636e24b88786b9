using Game.Account;
using Game.Net;

namespace Game.Social;

/// <summary>Hears what the makers of the game have to tell all players.</summary>
public sealed class NetNoticeModule : ClientMsgHandler, IInitAfterLogin
{
    public override void Init() => RegisterHandler<int>(Msg.AGREEMENT_VERSION_CODE, UserAgreementView.OnGetAgreementVersion);

    public void InitAfterLogin() => Send(Msg.AGREEMENT_VERSION_CODE, UserAgreementView.UserAgreementVersion);
}
