/*
 * Shows an invitation that NetMatchTeamModule holds and carries the answer back. A friend's call
 * and a scene load both lead through AlertView.WhenFree to ShowInvitation, which reads the
 * invitation from the module, fills in the words and starts a timer. An answer, a withdrawal, the
 * timer or a seat taken by the friend all end in Close, which has the module forget the
 * invitation, stops the timer and hides the view.
 */
using Game.Battle;
using Game.Data.Matches;

namespace Game.Garage.Rooms;

/// <summary>A friend would like to have the player in his room: a paper plane brings it.</summary>
public sealed class MatchTeamConfirmInviteView : BaseView
{
    /// <summary>Seconds after which nobody waits for the answer any more: the server counts from a moment before.</summary>
    const float Holds = Config_Common.InvitationTime - 2;

    static readonly Vector2 Size = new(520, 290);

    static readonly TextStyle Ink = new() { Size = 26, Color = Color.Hex(0x3A2A1A) };

    Routine? lapse;

    public required Label contentText { get; init; }

    /// <summary>Who asks.</summary>
    public int friendID { get; private set; }

    public static UiObject Build()
    {
        var group = new UiGroup();
        var plane = new PaperPlane { Text = group };
        var view = new MatchTeamConfirmInviteView { StartsHidden = true, contentText = new("", Ink) { Wraps = true, Shrinks = true, Align = Anchor.Centre, IsPlain = true } };
        return new("invitation", Anchor.Fill)
        {
            new UiGroup(),
            view,
            new Modal { WantsAnswer = true, Dismissed = view.OnCancelButtonClick },
            new("shade", Anchor.Fill) { new Box(Looks.Sheet), new UiGroup(), new VCanvasGroup { duration = 0.3f } },
            new("letter", size: Size)
            {
                new Sketch((brush, _) => plane.Paint(brush)),
                plane,
                new("text", Anchor.Fill)
                {
                    group,
                    new("stamp", Anchor.TopRight, at: new(-18, -16), size: new(58)) { new Icon("tank") },
                    new("words", Anchor.Top, at: new(0, -44), size: new(Size.X - 130, 120)) { view.contentText },
                    new("yes", Anchor.Bottom, at: new(112, 26), size: new(206, 66)) { new Button(Tone.Yellow) { Icon = "check", Key = "join_room", Clicked = view.OnConfirmButtonClick } },
                    new("no", Anchor.Bottom, at: new(-112, 26), size: new(206, 66)) { new Button(Tone.Slate) { Icon = "close", Key = "not_now", Clicked = view.OnCancelButtonClick } },
                },
            },
        };
    }

    /// <summary>
    /// The arguments are left aside: by the time AlertView lets it show, the module may hold
    /// another invitation or none, so ShowInvitation reads it there.
    /// </summary>
    public void OnInviteByHost(int fid, string nickName) => AlertView.WhenFree(ShowInvitation);

    public void OnConfirmButtonClick()
    {
        NetMatchTeamModule.Singleton?.RequestFriendConfirmJoinRoom();
        Close();
    }

    public void OnCancelButtonClick()
    {
        NetMatchTeamModule.Singleton?.RequestFriendRefuseJoinRoom();
        Close();
    }

    /// <summary>
    /// Listens from creation to destruction rather than while shown, for the view starts hidden and
    /// some of these events are what brings it up.
    /// </summary>
    protected override void OnCreate()
    {
        NetMatchTeamModule.onInviteByHostCB += OnInviteByHost;
        NetMatchTeamModule.onInvitationWithdrawn += Close;
        NetMatchTeamModule.onUpdateRoomSeats += OnUpdateRoomSeats;
        Scene.Loaded += ShowEarlier;
        base.OnCreate();
    }

    protected override void OnDestroy()
    {
        NetMatchTeamModule.onInviteByHostCB -= OnInviteByHost;
        NetMatchTeamModule.onInvitationWithdrawn -= Close;
        NetMatchTeamModule.onUpdateRoomSeats -= OnUpdateRoomSeats;
        Scene.Loaded -= ShowEarlier;
    }

    /// <summary>The friend may have asked while the player was still looking at what his battle has brought.</summary>
    void ShowEarlier(SceneLoad load)
    {
        if (Object.IsIn(load.Scene!))
            AlertView.WhenFree(ShowInvitation);
    }

    /// <summary>If the player comes too late for it, he reads that.</summary>
    void ShowInvitation()
    {
        // The call may have waited: the view can be gone by now, or the invitation withdrawn.
        if (this.Alive() == null || NetMatchTeamModule.Invitation is not var (id, name, since))
            return;
        // Counts from when the invitation came, not from now: one that is 5 seconds old is shown
        // for InvitationTime - 7 seconds, and one as old as Holds lapses unseen.
        var rest = since + Holds - Time.RealNow;
        if (rest <= 0)
        {
            Lapse();
            return;
        }
        (contentText.Text, friendID) = (Localization.Get("invite_to_team_match", name), id);
        PresentView(true);
        RoomSounds.Plane.Play();
        // The timer of an earlier invitation would otherwise close this one too soon.
        lapse?.Stop();
        lapse = AfterReal((float)rest, Lapse);
    }

    /// <summary>Two who have asked each other at once are together without an answer.</summary>
    void OnUpdateRoomSeats(MatchTeamSeatInfo[]? seats)
    {
        // Without a room seats is null, the comparison is false and the letter stays. An idle seat
        // does not count as the friend being there.
        if (seats?.Any(seat => seat.id == friendID && seat.state != MatchTeamPlayerState.Idle) == true)
            Close();
    }

    void Lapse()
    {
        NetMatchTeamModule.LetInvitationLapse();
        Close();
    }

    void Close()
    {
        NetMatchTeamModule.ForgetInvitation();
        lapse?.Stop();
        // Withdrawals and seats can be reported while the letter is hidden, too; only one that is
        // open and not already closing is put away.
        if (Object.IsSwitchedOn && viewState != ViewState.Closing)
            PresentView(false);
    }
}
