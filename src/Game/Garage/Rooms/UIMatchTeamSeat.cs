/*
 * Shows one seat of the room as a card and takes the host's clicks on it. Build makes the
 * interface objects, hands them to a new UIMatchTeamSeat and connects the two buttons.
 * InitRoomSeatInfo then fills the card from a MatchTeamSeatInfo, such as InfoOf returns, and has
 * to be called again whenever the seat changes. The card keeps just the id of its player; the room
 * itself is read from NetMatchTeamModule and MatchTeamView at each call. The seat number is the
 * card's position among its siblings, so their order must match roomSeats.
 */
using Game.Battle;
using Game.Combat;
using Game.Data.Matches;
using Game.Showcase;

namespace Game.Garage.Rooms;

/// <summary>The card below a seat of the room: who has it, with what, and whether he is ready. The host can fill it and clear it. Its place among the others is the seat's.</summary>
public sealed class UIMatchTeamSeat : VComponent
{
    /// <summary>Units: how high the card is, and how far up one can press to ask somebody to come.</summary>
    const float Height = 146, Reach = 330;

    /// <summary>
    /// Tints the card while the seat is free; a taken one is white.
    /// </summary>
    public static readonly Color gray = new(0.7372f, 0.7372f, 0.7372f, 0.7843f);

    static readonly BoxLook OwnRim = new() { BorderWidth = 3, Border = Palette.Gold, BorderBottom = Color.Hex(0xE08A1E) };

    /// <summary>The seat for which the host has last looked for a friend.</summary>
    public static int InviteFriendSeatIndex { get => NetMatchTeamModule.inviteSeatIndex; set => NetMatchTeamModule.inviteSeatIndex = value; }

    public required Box bg { get; init; }

    /// <summary>What is there as long as nobody is, and how one asks somebody.</summary>
    public required UiObject inviteIcon { get; init; }
    /// <summary>
    /// Active on every free seat, also for guests, who get an alert when they press it. Only the
    /// icon is kept for the host.
    /// </summary>
    public required UiObject inviteButton { get; init; }

    /// <summary>Says that it is the player's own.</summary>
    public required UiObject selfFlag { get; init; }
    /// <summary>
    /// Marks the host, so it can appear on seat 0 alone.
    /// </summary>
    public required UiObject roomOwnerRoot { get; init; }
    public required Label nickName { get; init; }
    public required Label readyState { get; init; }
    public required Label selectedTankText { get; init; }
    public required Label selectedWeaponText { get; init; }
    public required UiObject kickOutButton { get; init; }

    /// <summary>Who sits here; 0 for nobody.</summary>
    public int id { get; private set; }

    /// <summary>
    /// Read anew each time. The index given to Build is just the object's name, so moving the card
    /// among its siblings changes its seat.
    /// </summary>
    public int SeatIndex => Object.SiblingIndex;

    /// <summary>
    /// The first seat belongs to the host.
    /// </summary>
    public bool IsRoomOwnerSeat => SeatIndex == 0;

    /// <summary>
    /// Without a room the player counts as sitting on seat 0. In a room the ids decide, and a card
    /// beyond the end of the seats is nobody's own.
    /// </summary>
    public bool IsSelfSeat => NetMatchTeamModule.roomSeats is not { } seats ? SeatIndex == 0 : SeatIndex < seats.Length && seats[SeatIndex].id == PlayerData.Singleton.playerData?.id;

    /// <summary>The player as he would sit in a room of his own.</summary>
    public static MatchTeamSeatInfo MyInfo()
    {
        // The shell depends on the tank, so the tank is looked up first. Without player data the
        // id becomes 0, which InitRoomSeatInfo treats as a free seat.
        var tank = ShowSingleTankController.GetSelectedOwnedTankType();
        return new(PlayerData.Singleton.playerData?.id ?? 0, PlayerData.Singleton.playerData?.nickname ?? "", MatchTeamPlayerState.Idle, tank, BaseTankBody.GetTankSelectedShell(tank));
    }

    /// <summary>What is to be seen on a seat.</summary>
    public static MatchTeamSeatInfo InfoOf(int seat) => NetMatchTeamModule.roomSeats?.ElementAtOrDefault(seat) is { id: > 0 } info ? info : seat == 0 ? MyInfo() : new();

    /// <summary>
    /// The card must stand among its siblings before InitRoomSeatInfo is called, since that asks
    /// for SeatIndex.
    /// </summary>
    public static UiObject Build(int index)
    {
        var seat = new UiObject($"{index}", size: new(300, Height))
        {
            new Box(Looks.Panel, 18).As(out var bg),
            new("own", out var own, Anchor.Fill) { new Box(OwnRim, 18) },
            new("host", out var host, Anchor.TopLeft, at: new(4, 29), size: new(38)) { new Icon("crown") },
            Line("name", -9, 28, TextStyles.Caption, 20, out var name),
            Line("state", -40, 24, TextStyles.Name, 17, out var state),
            Line("tank", -74, 26, TextStyles.Caption, 18, out var tank),
            Line("shell", -104, 24, TextStyles.Detail, 16, out var shell),
            new("plus", out var plus, Anchor.Bottom, at: new(0, 20), size: new(52)) { new Icon("plus") },
            new("ask", out var ask, Anchor.Bottom, size: new(0, Reach)) { new Button(null).As(out var askKey) },
            new("out", out var kick, Anchor.TopRight, at: new(10, 30), size: new(42, 40)) { new Button(Tone.Red) { Icon = "close" }.As(out var kickKey) },
        };
        var card = new UIMatchTeamSeat
        {
            bg = bg, selfFlag = own, roomOwnerRoot = host, nickName = name, readyState = state, selectedTankText = tank, selectedWeaponText = shell, inviteIcon = plus,
            inviteButton = ask, kickOutButton = kick,
        };
        (askKey.Clicked, kickKey.Clicked) = (card.OnInviteButtonClick, card.OnKickOutButtonClick);
        seat.Add(card);
        // The area to press has no width of its own and takes that of the card whenever this
        // changes. It is 330 high against the card's 146, so that a press on the shelf above
        // counts too.
        seat.Resized += () => ask.Width = seat.Width;
        return seat;
    }

    /// <summary>
    /// Sets every part anew, so it can be called repeatedly and in any order of states. A state
    /// that the switch below doesn't know leaves the text and colour of readyState as they were.
    /// </summary>
    public void InitRoomSeatInfo(MatchTeamSeatInfo info)
    {
        // Seat 0 is never shown as free as long as the player's own data is there: he stands in
        // for a missing host.
        if (info.id < 1 && IsRoomOwnerSeat)
            info = MyInfo();
        var (isTaken, isHost) = (info.id > 0, MatchTeamView.SelfIsRoomOwner);
        // Kept for OnKickOutButtonClick; an id below 1 becomes 0.
        id = isTaken ? info.id : 0;
        bg.Color = isTaken ? Color.White : gray;
        inviteIcon.SetActive(!isTaken && isHost);
        inviteButton.SetActive(!isTaken);
        selfFlag.SetActive(IsSelfSeat);
        // Example: on his own seat the player sees no state while Idle, but "ready" once he is
        // JoinedRoomReady. A friend who is Idle is shown as "inviting".
        readyState.Object.SetActive(isTaken && !(IsSelfSeat && info.state == MatchTeamPlayerState.Idle)); // alone, he waits for nobody
        foreach (var label in new[] { selectedTankText, selectedWeaponText })
            label.Object.SetActive(isTaken && (info.state != MatchTeamPlayerState.Idle || IsSelfSeat)); // whoever has only been asked has chosen nothing
        roomOwnerRoot.SetActive(isTaken && IsRoomOwnerSeat);
        // The host can clear any taken seat but the first, which is his own.
        kickOutButton.SetActive(isTaken && isHost && !IsRoomOwnerSeat);
        // The labels for state, tank and shell are already hidden here, so their old contents may
        // stay.
        if (!isTaken)
        {
            // A hint is set by Key, to be looked up in the player's language; a nickname further
            // down is set by Text, as it is.
            nickName.Key = isHost ? "invite_friend_to_team" : "waiting_for_host_invite";
            return;
        }
        nickName.Text = info.nickName;
        (selectedTankText.Key, selectedWeaponText.Key) = ($"{info.tank}", $"{info.shell}");
        (readyState.Key, readyState.Color) = info.state switch
        {
            MatchTeamPlayerState.Idle => ("inviting", Palette.Soft),
            MatchTeamPlayerState.JoinedRoom => ("waiting_for_ready", Palette.Soft),
            MatchTeamPlayerState.JoinedRoomConfig => ("selecting_tank_and_shells", Palette.Gold),
            MatchTeamPlayerState.JoinedRoomReady => ("ready", Palette.Good),
            MatchTeamPlayerState.Matching => ("matching", Palette.Gold),
            MatchTeamPlayerState.InGame => ("in_game", Palette.Gold),
            _ => (readyState.Key, readyState.Color),
        };
    }

    /// <summary>
    /// Guests get an alert, and so does the host of a Team room for a seat from Config.teamSize on.
    /// In a Single room nothing happens.
    /// </summary>
    public void OnInviteButtonClick()
    {
        if (!MatchTeamView.SelfIsRoomOwner)
            AlertView.ShowAlertViewByLocalizeKey("only_host_can_invite_friends", null);
        else if (NetMatchTeamModule.roomType == MatchTeamType.Team && SeatIndex >= Config.teamSize)
            AlertView.ShowAlertViewByLocalizeKey("custom_battle_only_invite_slot", null);
        else if (NetMatchTeamModule.roomType != MatchTeamType.Single)
        {
            // Set before the view opens, so that the seat is already known when a friend is picked
            // there.
            InviteFriendSeatIndex = SeatIndex;
            MatchTeamInviteFriendView.instance?.PresentView(true);
        }
    }

    public void OnKickOutButtonClick()
    {
        // Asked again at the click, because the button was shown or hidden by whoever was host at
        // the last InitRoomSeatInfo. The request carries the id shown then; without a Singleton
        // nothing is sent.
        if (MatchTeamView.SelfIsRoomOwner)
            NetMatchTeamModule.Singleton?.RequestHostKickOutFriend(id);
        else
            AlertView.ShowAlertViewByLocalizeKey("only_host_can_remove_friends", null);
    }

    /// <summary>
    /// One line of text on the card. The label goes out separately, because the card needs it to
    /// change the text, while the returned object just holds its place.
    /// </summary>
    static UiObject Line(string name, float y, float height, TextStyle style, float size, out Label label) => new(name, Anchor.AlongTop, at: new(0, y), size: new(-24, height))
    {
        new Label("", style) { Size = size, Shrinks = true, Align = Anchor.Centre, IsPlain = true }.As(out label),
    };
}
