using Game.Account;
using Game.Data.Matches;
using Game.Data.Scenes;

namespace Game.Battle;

// What happens in the room without the player, and how he hears of it.
public sealed partial class NetMatchTeamModule
{
    /// <summary>Whom the player himself has just sent away, and the run of the server that has his room.</summary>
    [ThreadStatic] static int kicked, roomRun;

    /// <summary>Why the player is in no room, as far as he has not heard it.</summary>
    [field: ThreadStatic] static string[] whyOut { get => field ?? []; set; }

    /// <summary>What he has heard of that last. He may still have it before him.</summary>
    [field: ThreadStatic] static string[] toldWhyOut { get => field ?? []; set; }

    /// <summary>Tells the player why he is out of his room, if he has not heard that yet. Only at home he has an eye for it.</summary>
    public static void TellWhyOut()
    {
        if (whyOut.Length == 0 || !SceneFacts.Here.IsHome)
            return;
        AlertView.Explain(whyOut);
        (toldWhyOut, whyOut) = (whyOut, []);
    }

    static void TellWhyOut([TextKey] string why, params object[] about)
    {
        whyOut = [Localization.Get(why, about)];
        TellWhyOut();
    }

    /// <summary>What became of an earlier room is no news any more: he would take it for the end of that to which he is asked.</summary>
    static void ForgetWhyOut()
    {
        AlertView.TakeBack(toldWhyOut);
        whyOut = [];
    }

    static void OnReceiveUpdateRoomSeats(MatchTeamSeatInfo[]? seats, MatchTeamType type) => Update(seats, type, roomSetting);

    internal static void OnReceiveUpdateRoomSeatsWithRoomSetting(MatchTeamSeatInfo[]? seats, MatchTeamType type, MatchTeamSetting setting) => Update(seats, type, setting);

    static void Update(MatchTeamSeatInfo[]? seats, MatchTeamType type, MatchTeamSetting setting)
    {
        DLog.L(static () => "收到更新玩家座位信息");
        seats = seats is { Length: > 0 } ? seats : null;
        whyOut = seats != null ? [] : WhyGone() ?? whyOut;
        TellWhyOut();
        if (seats != null)
            TellOfOthers(seats);
        (roomSeats, kicked, roomRun) = (seats, 0, NetPlayerLoginModule.ServerRun);
        (roomType, roomSetting) = roomSeats != null ? (type, setting) : (MatchTeamType.Team, new());
        onUpdateRoomSeats.Tell(roomSeats);
    }

    /// <summary>Why there is no room any more. Null if there was none, or the player sat there alone.</summary>
    static string[]? WhyGone() =>
        InMatch && roomRun != NetPlayerLoginModule.ServerRun ? [Localization.Get("server_anew"), Localization.Get("room_gone_with_server")]
        : roomSeats?.Count(static seat => seat is { id: > 0, state: not MatchTeamPlayerState.Idle }) > 1 ? [Localization.Get("room_lost")]
        : null;

    /// <summary>Says what the player would not understand from the room alone: a friend whom he has asked does not come, or the others wait for him.</summary>
    static void TellOfOthers(MatchTeamSeatInfo[] seats)
    {
        if (SceneFacts.Here.IsHome && seats[0].id == OwnSeat?.id && roomSeats?.FirstOrDefault(IsMissing) is { id: > 0 } friend)
            Toast.Show(Localization.Get("friend_has_not_come", friend.nickName));
        else if (!IsRoomSeen && IsLast())
            Toast.Show(Localization.Get("all_ready_but_you"));

        bool IsMissing(MatchTeamSeatInfo seat) => seat is { id: > 0, state: MatchTeamPlayerState.Idle } && seat.id != kicked && seats.All(other => other.id != seat.id);

        // Whoever has just changed his own mind knows that the others wait.
        bool IsLast() => OwnSeat is { state: < MatchTeamPlayerState.JoinedRoomReady } own && Unready(roomSeats!).Length > 1
            && Unready(seats).SequenceEqual([own.id]) && seats.Count(static seat => seat.id > 0) > 1;

        static int[] Unready(MatchTeamSeatInfo[] seats) =>
            [.. seats.Where(static seat => seat is { id: > 0, state: not MatchTeamPlayerState.JoinedRoomReady }).Select(static seat => seat.id)];
    }

    /// <summary>Whoever has not answered yet was in no room, and only his invitation is gone.</summary>
    static void OnReceiveFriendKickOutByHostCB(bool disbanded)
    {
        if (Invitation is not var (_, friend, _))
        {
            TellWhyOut(disbanded ? "room_disbanded" : "removed_by_host");
            Leave();
            return;
        }
        ForgetInvitation();
        Toast.Show(Localization.Get("invitation_withdrawn", friend));
        onInvitationWithdrawn.Tell();
    }

    /// <summary>He has wanted it: that needs no answer.</summary>
    static void OnReceiveFriendLeftRoomCB()
    {
        if (SceneFacts.Here.IsHome)
            Toast.Show(Localization.Get("left_room"));
        Leave();
    }

    /// <summary>The player is out of his room.</summary>
    static void Leave()
    {
        DLog.L(static () => "收到玩家离开房间的信息");
        if (!HasCustomTeamPermission)
            roomType = MatchTeamType.Team; // he can open no other
        roomSetting = new(); // the choice of its host
        onUpdateRoomSeats.Tell(roomSeats = null);
    }
}
