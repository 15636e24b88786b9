/*
 * Shows the home scene in one of many states of the room of friends and of the views around it.
 * Build logs a player in, drafts the home and adds a Visit, which calls the row's action in
 * OnStart. The actions feed made-up seats, requests or states into the same static modules and
 * views that the home uses, mostly through Open. That is why they must wait until the home is in
 * the scene.
 */
using Game.Account.Friends;
using Game.Battle;
using Game.Data.Matches;
using Game.Garage.Home;
using Game.Garage.Play;
using Game.Garage.Rooms;
using Game.Net.Waiting;
using Game.Presentation.Views;
using Game.Social.Comments;
using Game.Social.Friends;

namespace Game.DevTools.Gallery;

/// <summary>
/// The room of friends as it can be: "Gallery/Rooms/Alone", "…/Guest", "…/Six" and "…/Maps". In "…/Life", seats change as players come and get ready, and in
/// "…/Invitation" a paper plane lands. In "…/CutOff" a battle waits for the player, in "…/Request" somebody wants to be a friend, and in "…/Isolated" the player
/// has lost some. "…/Floating" has all that can lie over the first screen, each in its <see cref="Slot"/>.
/// </summary>
[Resource("Gallery/Rooms")]
sealed class RoomGallery : TemplateTable<Action<Component>>
{
    /// <summary>
    /// Build gives this id to the player, and Own has it too, so that one seat belongs to who is
    /// logged in. The other seats need other ids.
    /// </summary>
    const int Self = 5;

    /// <summary>
    /// The rows vary these seats by "with", which makes copies, so the shared ones stay as they
    /// are.
    /// </summary>
    static readonly MatchTeamSeatInfo Own = new(Self, "Captain Rhea", MatchTeamPlayerState.JoinedRoom, TankType.E1, (ExplosionObjectType)1000),
        Ann = new(7, "Ann the Brave", MatchTeamPlayerState.JoinedRoom, TankType.T2, (ExplosionObjectType)1000),
        Bob = new(8, "Bob", MatchTeamPlayerState.JoinedRoom, TankType.E5, (ExplosionObjectType)1001);

    /// <summary>
    /// Most actions ignore the component they get. "Life" and "Invitation" need it, to run a
    /// sequence and to wait.
    /// </summary>
    protected override IReadOnlyDictionary<string, Action<Component>> Rows => new Dictionary<string, Action<Component>>
    {
        ["Alone"] = static _ => Open(),
        ["Guest"] = static _ => Open(Ann with { state = MatchTeamPlayerState.JoinedRoomReady }, Own with { state = MatchTeamPlayerState.JoinedRoomReady }, new()),
        ["CutOff"] = static _ =>
        {
            // The battle state is set before the room opens, and both seats say InGame to agree
            // with it.
            NetMatchTeamModule.UpdateBattleState(BattleState.CutOff);
            Open(Ann with { state = MatchTeamPlayerState.InGame }, Own with { state = MatchTeamPlayerState.InGame }, new());
        },
        ["CutOffAlone"] = static _ => NetMatchTeamModule.UpdateBattleState(BattleState.CutOff),
        ["Six"] = static _ => OpenSix(),
        ["Maps"] = static _ =>
        {
            OpenSix();
            MatchTeamSelectMapView.instance!.PresentView(true);
        },
        ["Life"] = static visit => visit.Run(Live()),
        ["Invitation"] = static visit => visit.After(0.5f, static () => Scene.Active.FindBelow<MatchTeamConfirmInviteView>(inactive: true)!.OnInviteByHost(7, Ann.nickName)),
        ["Request"] = static _ =>
        {
            // The request must be in the queue first, since the check gets no arguments. The
            // search includes inactive objects, so it finds the view while it is hidden.
            NetFriendsModule.cacheRequestQueue.Enqueue(new(7, Ann.nickName));
            Scene.Active.FindBelow<ConfirmAddFriendView>(inactive: true)!.CheckRequestAddFriend();
        },
        ["Floating"] = static _ =>
        {
            // These three are shown together, to see whether they get in each other's way. If
            // there is no ReConnectServerView, the last step is left out.
            BackToMatchTeamView.Offer(true);
            CommentDesk.instance!.Turn();
            Scene.Find<ReConnectServerView>()?.PresentView(true);
        },
        ["Isolated"] = static _ =>
        {
            // The data goes in before the screen opens, so that the screen can find it.
            PlayerData.Singleton.Add(new Player_extraDataClass { forced_into_peace_mode = 1 });
            HomeScreens.Open<SPVPInfoView>();
        },
    };

    protected override SceneObject Build(string name, Action<Component> begin)
    {
        // Logging in comes first, as the next line writes into the player's data, and the home is
        // drafted only after the id is set.
        HomeGallery.LogIn();
        PlayerData.Singleton.playerData!.id = Self;
        var home = Template.Draft("1Home");
        home.Name = name;
        home.Get<HomeSceneController>().SkipNews();
        home.Add(new Visit { Begin = begin });
        return home;
    }

    /// <summary>
    /// Without arguments this passes an empty array, so "Alone" opens a room with no seats at all.
    /// </summary>
    static void Open(params MatchTeamSeatInfo[] seats) => Open(MatchTeamType.Team, seats);

    static void Open(MatchTeamType type, MatchTeamSeatInfo[] seats)
    {
        // The module gets the seats before the view opens. Live comes through here again at each
        // step, while the room is already open.
        NetMatchTeamModule.OnReceiveUpdateRoomSeatsWithRoomSetting(seats, type, new(3));
        MatchTeamView.instance!.Open();
    }

    static void OpenSix()
    {
        PlayerData.Singleton.playerData!.custom_team_mode_date = Time.Date.UtcDateTime.AddDays(3);
        // The third of the six seats is empty, and the other five are each in a different state.
        Open(MatchTeamType.Customize,
        [
            Own with { state = MatchTeamPlayerState.JoinedRoomReady }, Ann with { state = MatchTeamPlayerState.JoinedRoomConfig }, new(), Bob with { state = MatchTeamPlayerState.InGame },
            new(9, "Cleo", MatchTeamPlayerState.Matching, TankType.T34, (ExplosionObjectType)1000), new(10, "Dan", MatchTeamPlayerState.Idle, TankType.E2, (ExplosionObjectType)1000),
        ]);
    }

    /// <summary>
    /// Opens the room without seats, then gives it a new list every 1.5 s, the last one at 7.5 s.
    /// Each step is the whole list of seats, not a change to the one before, so a step must repeat
    /// those who stay.
    /// </summary>
    static IEnumerator<Wait> Live()
    {
        MatchTeamSeatInfo[][] steps =
        [
            [Own, Ann with { state = MatchTeamPlayerState.Idle }, new()], [Own, Ann, Bob with { state = MatchTeamPlayerState.Idle }],
            [Own, Ann with { state = MatchTeamPlayerState.JoinedRoomReady }, Bob with { state = MatchTeamPlayerState.JoinedRoomConfig }],
            [.. new[] { Own, Ann, Bob }.Select(static seat => seat with { state = MatchTeamPlayerState.JoinedRoomReady })],
            [.. new[] { Own, Ann, Bob }.Select(static seat => seat with { state = MatchTeamPlayerState.Matching })],
        ];
        Open();
        foreach (var seats in steps)
        {
            yield return Wait.Seconds(1.5f);
            Open(seats);
        }
    }

    sealed class Visit : Component
    {
        public required Action<Component> Begin { get; init; }

        /// <summary>
        /// Hands over itself, so that timers and sequences of the action run on this component.
        /// </summary>
        protected override void OnStart() => Begin(this);
    }
}
