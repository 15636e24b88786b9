using Game.Account;
using Game.Battle.Arenas;
using Game.Data.Tasks;
using Game.Garage.Days.Tasks;
using Game.Garage.Home;
using Game.Garage.Maps;
using Game.Garage.Play;
using Game.Garage.Store;
using Game.Presentation.Views;
using Game.Social.Friends;

namespace Game.Garage.Guides;

/// <summary>
/// Shows a new player around at home, once on each device: a hand taps on one key after the other, and when he sees for the first time where one leads, a note
/// says what that is for. However he gets there, he knows it then.
/// </summary>
sealed class Guider : VComponent
{
    /// <summary>Under these, the device remembers the first one that he does not know, and those behind it that he does.</summary>
    const string First = "GuideID", Known = "Guide";

    /// <summary>
    /// The keys in their order, as paths among the screens, where they lead, and whether the player finds there what he is looking for: else the hand passes them over.
    /// The texts of the notes have the same numbers.
    /// </summary>
    static readonly (string Key, Func<BaseView?> View, Func<bool>? IsForHim)[] targetButton =
    [
        ("home/play", HomeScreens.Find<SelectGameView>, null),
        ("home/news/today/stamp", HomeScreens.Find<TaskScreen>, HasTasksAndDoesNotKnow),
        ("home/ways/garage", HomeScreens.Find<GarageView>, null),
        ("home/ways/store", HomeScreens.Find<StoreView>, null),
        ("home/others/FriendsScreen", HomeScreens.Find<FriendsScreen>, static () => FriendServer.Current != null), // at home he is alone
        ("SelectGameView/cards/arenas/way", HomeScreens.Find<ArenasScreen>, static () => SelectGameView.ComesForBattles && !HasFought),
        ("SelectGameView/rooms/maps", HomeScreens.Find<WorkshopView>, static () => CMapCommon.CMap_HasPermissionBuildMapType(PlayerData.Singleton, CMapGameMode.SinglePlay, out _)),
    ];

    readonly List<GuiderCell> cells = [];

    /// <summary>What the note is about, as long as the player stands before it.</summary>
    GuiderCell? explained;

    public required WindUpHand finger { get; init; }

    static int currentCheckID { get => LocalDBCtrl.GetInt(First); set => LocalDBCtrl.SetInt(First, value); }

    public static UiObject Build() => new("guide", Anchor.Fill)
    {
        WindUpHand.Build(out var hand), GuiderPushView.Build(), new Guider { finger = hand },
    };

    protected override void OnCreate() => HomeSceneController.onWaitViewQueueFinished += OnWaitViewQueueFinished;

    protected override void OnDestroy() => HomeSceneController.onWaitViewQueueFinished -= OnWaitViewQueueFinished;

    protected override void OnUpdate()
    {
        if (explained is { IsOpen: false })
        {
            explained = null;
            GuiderPushView.GiveWay();
        }
        if (!BlackImageController.IsDark && cells.Find(static cell => cell.IsOpen) is { } found)
        {
            cells.Remove(explained = found);
            GuiderPushView.PushContent(Localization.Get($"Guide{found.id}"));
            GuidFinished(found.id);
        }
        var next = cells.Find(static cell => cell.IsThere) is { IsWaiting: true } waiting ? waiting.btn : null;
        finger.Show(next);
        if (next != null)
            HomeSceneController.instance?.LeadAway();
    }

    /// <summary>Whoever has fetched what a task brings, also beside the hand, knows what they are for.</summary>
    static bool HasTasksAndDoesNotKnow() => TaskController.dicTaskGroup.Count > 0 && TaskController.dicTaskGroup.Values.All(static task => task.dbData is not { bonus_got: true });

    /// <summary>Whether he has been in an arena: he may never need to choose one.</summary>
    static bool HasFought => PlayerData.Singleton.playerData is not { total_pvp_times: 0 };

    static bool IsKnown(int id) => id < currentCheckID || LocalDBCtrl.GetBool($"{Known}{id}");

    void OnWaitViewQueueFinished()
    {
        var screens = Object.Parent!.Find("screens")!;
        for (var id = 0; id < targetButton.Length; id++)
            if (!IsKnown(id) && screens.Find(targetButton[id].Key) is UiObject key && targetButton[id].View() is { } view)
                cells.Add(new(id, key, view, targetButton[id].IsForHim));
    }

    static void GuidFinished(int id)
    {
        LocalDBCtrl.SetBool($"{Known}{id}", true);
        while (IsKnown(currentCheckID))
            currentCheckID++;
    }
}
