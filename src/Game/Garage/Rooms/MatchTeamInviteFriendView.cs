using Game.Battle;
using Game.Data.Matches;
using Game.Presentation.Views;
using Game.Social.Friends;

namespace Game.Garage.Rooms;

/// <summary>The player's friends, for the host of a room to ask one of them.</summary>
public sealed class MatchTeamInviteFriendView : BaseView
{
    const float Width = 560;

    /// <summary>That of the scene, be it open or not.</summary>
    public static MatchTeamInviteFriendView? instance => Scene.Active.FindBelow<MatchTeamInviteFriendView>(inactive: true);

    public static UiObject Build()
    {
        var view = new MatchTeamInviteFriendView { StartsHidden = true };
        var (banner, cell) = (DialogFrame.Banner(out var title), FriendCell.Build(Width));
        title.Key = "invite_friend_to_team";
        var frame = HomeScreens.Frame("friends", view,
            new UiObject("window", size: new(Width + 60, 470))
            {
                new VScale { from = new(0.8f), duration = 0.26f, animationCurve = Ease.Spring },
                new Panel(Looks.Dialog, 26),
                new("list", at: new(0, -12), size: new(Width, 390)) { new ScrollView(), new("rows", Anchor.AlongTop) { new Column { Hugs = true, Gap = 8 }, cell } },
                new("nobody", out var nobody, size: new(Width - 40, 210))
                {
                    new("words", Anchor.Top, size: new(Width - 40, 110)) { new Label { Key = "friends_none", Wraps = true, Shrinks = true, Align = Anchor.Centre } },
                    new("way", Anchor.Bottom, size: new(280, 64)) { new Button(Tone.Yellow) { Icon = "friends", Key = "friends", Clicked = view.LeadToFriends } },
                },
                banner,
                new("close", Anchor.TopRight, at: new(14, 14), size: new(46, 44)) { new Button(Tone.Red) { Icon = "close", Clicked = view.CloseView } },
                new FriendsController { cellsList = [cell.Get<FriendCell>()], Nobody = nobody },
            });
        frame.Add(new Box(Looks.Sheet));
        frame.Add(new Modal { Dismissed = view.CloseView });
        return frame;
    }

    public void CloseView() => PresentView(false);

    protected override void OnEnable()
    {
        FriendCell.onInvited += CloseView;
        NetMatchTeamModule.onUpdateRoomSeats += LookWhoseRoomItIs;
    }

    protected override void OnDisable()
    {
        UIMatchTeamSeat.InviteFriendSeatIndex = 0; // whoever is asked elsewhere gets any seat
        FriendCell.onInvited -= CloseView;
        NetMatchTeamModule.onUpdateRoomSeats -= LookWhoseRoomItIs;
    }

    /// <summary>A friend may have taken the player into his own room meanwhile, and guests ask nobody.</summary>
    void LookWhoseRoomItIs(MatchTeamSeatInfo[]? seats)
    {
        if (!MatchTeamView.SelfIsRoomOwner)
            CloseView();
    }

    /// <summary>Who has nobody to ask finds somebody there.</summary>
    void LeadToFriends()
    {
        CloseView();
        HomeScreens.Open<FriendsScreen>();
    }
}
