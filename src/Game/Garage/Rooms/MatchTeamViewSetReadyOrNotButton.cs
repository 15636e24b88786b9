using Game.Battle;
using Game.Data.Matches;

namespace Game.Garage.Rooms;

/// <summary>Tells the others that the player is ready, or takes that back. If he has been cut off from their battle, it leads there.</summary>
public sealed class MatchTeamViewSetReadyOrNotButton : VButton
{
    /// <summary>Seconds in which one more click belongs to the one before: a double click does not take back what it has said.</summary>
    const float Hasty = 0.5f;

    double turnedAt;

    /// <summary>Whether he is ready, so that a press takes it back.</summary>
    public bool setReady { get; private set; }

    public static UiObject Build(Anchor anchor, Vector2 at, Vector2 size) => new("ready", anchor, at, size) { new MatchTeamViewSetReadyOrNotButton() };

    public override void OnClick()
    {
        if (NetMatchTeamModule.HasBattle)
            NetMatchTeamModule.Singleton?.StartMatch();
        else if (Time.RealNow < turnedAt + Hasty)
            return;
        else if (NetMatchTeamModule.roomSeats != null && (NetMatchTeamModule.MatchCount > 1 || setReady))
            NetMatchTeamModule.Singleton?.RequestSetState(setReady ? MatchTeamPlayerState.JoinedRoom : MatchTeamPlayerState.JoinedRoomReady);
        else
            AlertView.ShowAlertViewByLocalizeKey("need_two_players_to_start", null);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        NetMatchTeamModule.onUpdateRoomSeats += Refresh;
        NetMatchTeamModule.onBattleStateChanged += ShowFace;
        Refresh(NetMatchTeamModule.roomSeats);
    }

    protected override void OnDisable()
    {
        NetMatchTeamModule.onUpdateRoomSeats -= Refresh;
        NetMatchTeamModule.onBattleStateChanged -= ShowFace;
        base.OnDisable();
    }

    void Refresh(MatchTeamSeatInfo[]? seats)
    {
        var isReady = NetMatchTeamModule.InMatch && (NetMatchTeamModule.OwnSeat is { } own
            ? own.state is MatchTeamPlayerState.JoinedRoomReady or MatchTeamPlayerState.Matching or MatchTeamPlayerState.InGame : setReady);
        if (isReady != setReady)
            (setReady, turnedAt) = (isReady, Time.RealNow);
        ShowFace();
    }

    void ShowFace() => (Key, Tone, Icon) = NetMatchTeamModule.HasBattle ? ("back_to_battle", Tone.Yellow, "target")
        : setReady ? ("cancel_ready", Tone.Slate, "close") : ("ready", Tone.Yellow, "check");
}
