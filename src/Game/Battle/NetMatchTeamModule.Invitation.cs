using Game.Data.Scenes;
using Game.Net;

namespace Game.Battle;

// A friend asks the player into his room.
public sealed partial class NetMatchTeamModule
{
    /// <summary>Who has asked last, and when, on the real clock; null once that is settled. The player may have been where he could not see it.</summary>
    [field: ThreadStatic] public static (int Id, string Name, double Since)? Invitation { get; private set; }

    /// <summary>A friend, by his number and name, would like to have the player in his room.</summary>
    [field: ThreadStatic] public static event Action<int, string>? onInviteByHostCB;

    /// <summary>The friend has changed his mind before the player has answered.</summary>
    [field: ThreadStatic] public static event Action? onInvitationWithdrawn;

    /// <summary>The player is in the room to which he has been asked.</summary>
    [field: ThreadStatic] public static event Action<MatchErrorCode>? onReceiveConfirmJoinRoomCB;

    /// <summary>The player comes into the room to which he has been asked.</summary>
    public void RequestFriendConfirmJoinRoom() =>
        Ask<MatchErrorCode>(Msg.MATCH_TEAM_FRIEND_CONFIRM_JOIN_ROOM, [GetMatchPlayerSetting()], OnReceiveFriendConfirmJoinRoomCB);

    public void RequestFriendRefuseJoinRoom() => Ask(Msg.MATCH_TEAM_FRIEND_REFUSE_JOIN_ROOM, [], static () => DLog.L(static () => "拒绝加入游戏回调"));

    /// <summary>The player has answered, or need not any more.</summary>
    public static void ForgetInvitation() => Invitation = null;

    /// <summary>The friend waits no more. The player may have been away, and reads who it was.</summary>
    public static void LetInvitationLapse()
    {
        if (Invitation is var (_, friend, _))
            TellWhyOut("invitation_lapsed", friend);
        ForgetInvitation();
    }

    /// <summary>Only at home the player can answer. Elsewhere he reads it, and finds the letter if he comes home in time.</summary>
    static void OnReceiveFriendInviteByHostCB(int fid, string nickName)
    {
        DLog.L(() => $"好友邀请组队：{fid} {nickName}");
        Invitation = (fid, nickName, Time.RealNow);
        ForgetWhyOut();
        RemindOfInvitation(isDark: false);
        onInviteByHostCB.Tell(fid, nickName);
    }

    /// <summary>Who goes from his map to a test drive, or back, may have missed it in the dark. He reads that he has a minute, and so it is.</summary>
    static void RemindOfInvitation(bool isDark)
    {
        if (!isDark && !SceneFacts.Here.IsHome && Invitation is var (_, friend, since) && Time.RealNow < since + Config_Common.InvitationTime - 60)
            Toast.Show(Localization.Get("invite_while_away", friend));
    }

    void OnReceiveFriendConfirmJoinRoomCB(MatchErrorCode err)
    {
        if (err == MatchErrorCode.Success)
            onReceiveConfirmJoinRoomCB.Tell(err);
        else if (err == MatchErrorCode.HasBeenKickOutByHost)
            TellWhyOut("kicked_by_host");
        else
            ShowMatchError(err);
    }
}
