/*
 * Opens the shared room from a key: GoToView turns away guests and players without the permission
 * for six, settles the kind of room, and only then lets the base class change the view.
 */
using Game.Account;
using Game.Battle;
using Game.Presentation.Views;

namespace Game.Garage.Rooms;

/// <summary>Leads to the room that friends share.</summary>
public sealed class GoToMatchTeamViewButton : GoToViewButton
{
    /// <summary>Which kind of room it opens, if the player has none yet.</summary>
    public MatchTeamType teamType { get; init; } = MatchTeamType.Team;

    public static UiObject Build(MatchTeamType type, Vector2 size) => new($"room {type}", size: size)
    {
        new Button(),
        WideKey.Write(size, new("team"), type == MatchTeamType.Customize ? "room_for_six" : "team_room",
            new() { Key = type == MatchTeamType.Customize ? "room_for_six_words" : "team_room_words" }),
        new GoToMatchTeamViewButton { teamType = type },
    };

    public override void GoToView()
    {
        targetView ??= HomeScreens.Find<MatchTeamView>();
        if (PlayerData.Singleton.IsGuest)
            AlertView.ShowAlertViewByLocalizeKey("guest_mode_cannot_online_battle", null);
        else if (targetView is not MatchTeamView room)
            return;
        else if (teamType == MatchTeamType.Customize && !NetMatchTeamModule.HasCustomTeamPermission)
            NetMatchTeamModule.OfferPermission("custom_team_no_permission_6_players");
        else if (teamType is MatchTeamType.Team or MatchTeamType.Customize)
        {
            // The kind is taken from the key only while there is no room, and before the view
            // opens, since MatchTeamView lays out its seats by it. In an existing Team room, a
            // press for Customize shows the toast and still opens the Team room.
            if (NetMatchTeamModule.roomSeats == null)
                NetMatchTeamModule.roomType = teamType;
            else if (NetMatchTeamModule.roomType != teamType)
                Toast.Show(Localization.Get("you_share_a_room")); // he finds himself there, and has asked for another
            viewControlCenter ??= room.Object.FindAbove<BaseViewControlCenter>();
            base.GoToView();
        }
    }
}
