using Game.Account;
using Game.Net;

namespace Game.Social.Notices;

/// <summary>Hears what the makers of the game have to tell all players.</summary>
[ClientModule]
public sealed class NetNoticeModule : ClientMsgHandler, IInitAfterLogin
{
    [field: ThreadStatic] public static NetNoticeModule? Singleton { get => field.Alive(); private set; }

    /// <summary>The last notice.</summary>
    [field: ThreadStatic] public static string NoticeContent { get => field ??= LocalDBCtrl.GetNoticeContent(); private set; }

    /// <summary>Whether they have written something that the player has not seen yet.</summary>
    [field: ThreadStatic] public static bool NoticeChanged { get; set; }

    /// <summary>The notice as the player reads it.</summary>
    public static string ShownNotice => NoticeContent == LocalDBCtrl.NoNotice ? Localization.Get("notice_none") : NoticeContent;

    [field: ThreadStatic] public static event Action<string>? onNoticeChanged;

    public override void Init()
    {
        Singleton = this;
        RegisterHandler<string>(Msg.NOTICE, OnReceiveNotice);
        RegisterHandler<string>(Msg.PUSH, PushView.PushContent);
    }

    public void InitAfterLogin()
    {
        RequestNotice();
        RequestAgreementVersionCode();
    }

    public void RequestNotice()
    {
        NoticeContent = LocalDBCtrl.GetNoticeContent();
        Send(Msg.NOTICE, STool.GetMD5(NoticeContent));
    }

    public void RequestAgreementVersionCode() =>
        Ask<int>(Msg.AGREEMENT_VERSION_CODE, [UserAgreementView.UserAgreementVersion], UserAgreementView.OnGetAgreementVersion);

    static void OnReceiveNotice(string cNotice)
    {
        (NoticeContent, NoticeChanged) = (cNotice, true);
        LocalDBCtrl.SetNoticeContent(cNotice);
        onNoticeChanged.Tell(cNotice);
    }
}
