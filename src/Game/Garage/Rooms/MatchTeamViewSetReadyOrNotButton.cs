using Game.Battle;
using Game.Data.Matches;

namespace Game.Garage.Rooms;

/// <summary>Tells the others that the player is ready, or takes that back.</summary>
public sealed class MatchTeamViewSetReadyOrNotButton : VButton
{
    /// <summary>Whether he is ready, so that a press takes it back.</summary>
    public bool setReady
    {
        get;
        private set => (field, Key, Tone, Icon) = (value, value ? "cancel_ready" : "ready", value ? Tone.Slate : Tone.Yellow, value ? "close" : "check");
    }

    public static UiObject Build(Anchor anchor, Vector2 at, Vector2 size) => new("ready", anchor, at, size) { new MatchTeamViewSetReadyOrNotButton() };

    public override void OnClick()
    {
        if (NetMatchTeamModule.roomSeats != null && (NetMatchTeamModule.MatchCount > 1 || setReady))
            NetMatchTeamModule.Singleton?.RequestSetState(setReady ? MatchTeamPlayerState.JoinedRoom : MatchTeamPlayerState.JoinedRoomReady);
        else
            AlertView.ShowAlertViewByLocalizeKey("need_two_players_to_start", null);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        NetMatchTeamModule.onUpdateRoomSeats += Refresh;
        setReady = setReady; // or it would have no face if there is a room, but his seat is not known
        Refresh(NetMatchTeamModule.roomSeats);
    }

    protected override void OnDisable()
    {
        NetMatchTeamModule.onUpdateRoomSeats -= Refresh;
        base.OnDisable();
    }

    void Refresh(MatchTeamSeatInfo[]? seats)
    {
        if (!NetMatchTeamModule.InMatch)
            setReady = false;
        else if (NetMatchTeamModule.OwnSeat is { } own)
            setReady = own.state is MatchTeamPlayerState.JoinedRoomReady or MatchTeamPlayerState.Matching or MatchTeamPlayerState.InGame;
    }
}
