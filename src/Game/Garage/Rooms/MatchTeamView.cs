using Game.Battle;
using Game.Data.Matches;
using Game.Garage.Home;
using Game.Garage.Store;
using Game.Presentation.Views;
using Game.Social.Friends;

namespace Game.Garage.Rooms;

/// <summary>
/// The room that friends share before they fight: a shelf with their toy boxes, a card below each, and what the host can choose. It shows what
/// <see cref="NetMatchTeamModule"/> knows. Without a room, the player sits there alone, and asks his first friend.
/// </summary>
[HomeScreen(ShowsStand = true)]
public sealed partial class MatchTeamView : ScreenView
{
    /// <summary>Units: how far below the middle the cards begin, how wide they are, and the keys at the lower edge.</summary>
    const float CardsTop = -44, Wide = 312, Narrow = 188, KeyHeight = 64, Margin = 16;

    readonly UIMatchTeamSeat[] uiRoomSeats = new UIMatchTeamSeat[Config.maxPlayerCount];
    readonly RoomShelf shelf;
    UiObject ready = null!, leave = null!, permission = null!;
    bool isLeaving, isGuest;

    public MatchTeamView() : base("team_room") => camTransform = RoomShelf.Build(out shelf);

    [field: ThreadStatic] public static MatchTeamView? instance { get => field.Alive(); private set; }

    /// <summary>Whether there is a room.</summary>
    public static bool InMatch => NetMatchTeamModule.InMatch;

    /// <summary>Whether the player can choose for all: he is the first of them, or still alone.</summary>
    public static bool SelfIsRoomOwner => NetMatchTeamModule.roomSeats is not [var host, ..] || host.id == PlayerData.Singleton.playerData?.id;

    public override UiObject? MainKey => ready;

    public override UiObject[] Build()
    {
        var seats = new UiObject("seats");
        for (var i = 0; i < uiRoomSeats.Length; i++)
            uiRoomSeats[i] = seats.Add(UIMatchTeamSeat.Build(i)).Get<UIMatchTeamSeat>();
        ready = MatchTeamViewSetReadyOrNotButton.Build(Anchor.BottomRight, new(-Margin, 24), new(300, 84));
        leave = Key("leave", Tone.Slate, "close", "leave_room", OnGetOutRoomButtonClick);
        return
        [
            seats,
            new("permission", out permission, Anchor.TopLeft, at: new(100, -66), size: new(420, 24))
            {
                new Label("", TextStyles.Caption) { Size = 16, Align = Anchor.Left, Shrinks = true }.As(out var deadline), new CustomizeTeamModeEnableController { deadlineText = deadline },
            },
            new("ways", Anchor.BottomLeft, at: new(Margin, 24), size: new(440, KeyHeight))
            {
                new Row { Gap = 12 }, Key("garage", Tone.Blue, "tank", "choose_tank_and_shells", OnGetOutSelectTankShellButtonClick), leave,
            },
            .. Settings(),
            ready,
            MatchTeamSelectMapView.Build(),
            MatchTeamInviteFriendView.Build(),
        ];
    }

    public override void PresentView(bool present)
    {
        Prepare(present);
        base.PresentView(present);
    }

    public override void PresentViewImmediatly(bool present)
    {
        Prepare(present);
        base.PresentViewImmediatly(present);
    }

    /// <summary>Shows who is there.</summary>
    public void OnUpdateRoomSeats(MatchTeamSeatInfo[]? seats)
    {
        if (seats == null && (isLeaving || isGuest) && Object.FindAbove<BaseViewControlCenter>() is { } center && center.currentView == this)
            center.Back(closeImmediatly: false); // he would sit here alone
        (isLeaving, isGuest) = (isLeaving && seats != null, !SelfIsRoomOwner);
        var (type, isHost) = (NetMatchTeamModule.roomType, SelfIsRoomOwner);
        var infos = Enumerable.Range(0, type == MatchTeamType.Customize ? Config.maxPlayerCount : Config.teamSize).Select(UIMatchTeamSeat.InfoOf).ToArray();
        for (var i = 0; i < uiRoomSeats.Length; i++)
        {
            var card = (UiObject)uiRoomSeats[i].Object;
            card.SetActive(i < infos.Length);
            if (i >= infos.Length)
                continue;
            card.Width = type == MatchTeamType.Customize ? Narrow : Wide;
            card.At = new(RoomShelf.UnitsTo(i, type), CardsTop - card.Height / 2);
            uiRoomSeats[i].InitRoomSeatInfo(infos[i]);
        }
        Heading.Key = type == MatchTeamType.Customize ? "room_for_six" : "team_room";
        permission.SetActive(type == MatchTeamType.Customize && isHost);
        leave.SetActive(InMatch);
        ShowSettings();
        if (shelf.IsActive)
            shelf.Show(infos, type, isHost);
    }

    /// <summary>The player is in the room of a friend, and sees it.</summary>
    public void ReceiveConfirmJoinRoomCB(MatchErrorCode err)
    {
        if (err != MatchErrorCode.Success)
            return;
        if (HomeSceneController.instance is { canvas2D: { currentView: { } news } popUps } && news != popUps.defaultView)
            popUps.Back(closeImmediatly: false); // whatever he was reading
        Open();
    }

    /// <summary>Whoever comes home while he shares a room is back in it. False if he is in none.</summary>
    public bool BackToHomeSceneAndCheck()
    {
        if (NetMatchTeamModule.roomSeats == null)
            return false;
        Object.FindAbove<BaseViewControlCenter>()?.ShowTargetView(this, closeCurrent: true, showImmediatly: true);
        return true;
    }

    public void OnGetOutRoomButtonClick()
    {
        if (!InMatch)
            return;
        isLeaving = true;
        NetMatchTeamModule.Singleton?.RequestLeftRoom();
    }

    /// <summary>The player goes home to choose what he takes along. His friends see that.</summary>
    public void OnGetOutSelectTankShellButtonClick()
    {
        if (InMatch)
            NetMatchTeamModule.Singleton?.RequestSetState(MatchTeamPlayerState.JoinedRoomConfig);
        GoHome();
    }

    void GoHome()
    {
        if (Object.FindAbove<BaseViewControlCenter>() is { defaultView: { } home } center)
            center.ShowTargetView(home, closeCurrent: true);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
        NetMatchTeamModule.onUpdateRoomSeats += OnUpdateRoomSeats;
        NetMatchTeamModule.onReceiveConfirmJoinRoomCB += ReceiveConfirmJoinRoomCB;
        NetMatchTeamModule.onPermissionWanted += ShowPermissionOffer;
        FriendCell.onInvited += Open; // he may have found his friend on another screen
    }

    protected override void OnDestroy()
    {
        NetMatchTeamModule.onUpdateRoomSeats -= OnUpdateRoomSeats;
        NetMatchTeamModule.onReceiveConfirmJoinRoomCB -= ReceiveConfirmJoinRoomCB;
        NetMatchTeamModule.onPermissionWanted -= ShowPermissionOffer;
        FriendCell.onInvited -= Open;
    }

    protected override void OnEnable() => NetMatchTeamModule.IsRoomSeen = true;

    protected override void OnDisable() => NetMatchTeamModule.IsRoomSeen = false;

    static void ShowPermissionOffer() => StoreView.ShowOffer("p_custom_team_mode");

    /// <summary>As long as he has a room and is elsewhere at home, a key leads back to it. By whatever way he comes back, he brings what he has chosen meanwhile.</summary>
    void Prepare(bool present)
    {
        var isChoosing = NetMatchTeamModule.OwnSeat is { state: MatchTeamPlayerState.JoinedRoomConfig }; // he may have tried out a tank, in another scene
        var isBack = present && (BackToMatchTeamView.IsOffered || isChoosing);
        BackToMatchTeamView.Offer(!present && InMatch);
        if (!present)
            return;
        if (isBack)
            NetMatchTeamModule.Singleton?.RequestSetStateAndSetTankSetting(); // the garage has closed, and the tank has the shell that he was looking at
        camTransform!.Find("inside")!.SetActive(true);
        OnUpdateRoomSeats(NetMatchTeamModule.roomSeats);
    }

    static UiObject Key(string name, Tone tone, string icon, [TextKey] string key, Action clicked) =>
        new(name, size: new(214, KeyHeight)) { new Button(tone) { Icon = icon, Key = key, Clicked = clicked } };
}
