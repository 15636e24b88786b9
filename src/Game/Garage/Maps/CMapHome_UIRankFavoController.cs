/*
 * Lays out the screen for playing others' maps and keeps its two lists in step with NetCMapModule
 * and PlayerData. OnCreate subscribes to their changes and fills both lists once; OnEnable asks
 * the server again and has the cells refreshed. News comes back through OnUpdateCmapRank,
 * OnFavosInfoUpdate and OnFavosUpdate. The cells read their data by index from the static
 * currentRankTypeData and favoMapIDList, so these must be right before a list gets its count.
 */
using Game.Net;
using Game.Presentation.Views;
using Game.Workshop.Review;
using Game.Workshop.Talk;

namespace Game.Garage.Maps;

/// <summary>Maps that others have built: ranks in a shop window, the player's favourites beside it, and the ways into any other.</summary>
[TabOf(typeof(WorkshopView), 2)]
sealed class CMapHome_UIRankFavoController() : ScreenView("workshop_play", "target")
{
    const float Width = 1030, RanksWidth = 676, Gap = 18, Height = 528, SignHeight = 44;

    /// <summary>
    /// Three keys and two gaps fill the row: (1030 - 36) / 3 is about 331.
    /// </summary>
    static readonly Vector2 KeySize = new((Width - 2 * Gap) / 3, 66);

    readonly VCircularScroll rankCircularScroll = new() { Cell = static () => CMapHome_UIRankCell.Build(RanksWidth - 2 * ShopWindow.Frame - 12), space = 4 };
    readonly VCircularScroll favoCircularScroll = new() { Cell = static () => CMapHome_UIFavoCell.Build(Width - RanksWidth - Gap - 32), space = 6 };
    readonly Label txt_favoCount = new("", TextStyles.Name) { Color = Palette.Gold, Align = Anchor.Right };
    readonly UiObject run = CMapSABattleButton.Build(KeySize);
    /// <summary>
    /// List sets these through its out parameter while Build runs, which must come before
    /// OnUpdateCmapRank and OnFavosUpdate touch them.
    /// </summary>
    UiObject noRanks = null!, noFavourites = null!;

    /// <summary>
    /// OnDestroy does not clear it; the getter asks Alive on each read, and a reader must reckon
    /// with null.
    /// </summary>
    [field: ThreadStatic] public static CMapHome_UIRankFavoController? Singleton { get => field.Alive(); private set; }

    /// <summary>Which ranks the player looks at, as long as the game runs.</summary>
    [field: ThreadStatic] public static CMapRankType currentRankType { get; private set; }

    /// <summary>
    /// Looked up anew on each read, so it follows both currentRankType and new answers. Ranks not
    /// yet known count as an empty list.
    /// </summary>
    public static IReadOnlyList<CmapRankAndFavoData> currentRankTypeData => NetCMapModule.dicRankInfo.GetValueOrDefault(currentRankType) ?? [];

    /// <summary>The numbers of his favourites.</summary>
    [field: ThreadStatic] public static IReadOnlyList<int> favoMapIDList { get => field ?? []; private set; }

    public override UiObject MainKey => run;

    public override UiObject[] Build() =>
    [
        new("maps", at: new(109, -38), size: new(Width, Height + Gap + KeySize.Y))
        {
            Ranks(),
            Favourites(),
            new("ways", Anchor.Bottom, size: new(Width, KeySize.Y)) { new Row { Gap = Gap, Align = 0.5f }, run, CMapPlayMapCodeButton.Build(KeySize), CMapReviewButton.Build(KeySize) },
        },
    ];

    public void OnClickRankType(CMapRankType type)
    {
        currentRankType = type;
        // Needs the new type set already, and shows at once what is known of it; the request below
        // may bring newer ranks through onUpdateCmapRank.
        OnUpdateCmapRank();
        NetCMapModule.Singleton?.RequestCmapRank(forceUpdate: false); // somebody may have handed one in since he came here
        // The old position belonged to the other ranks.
        rankCircularScroll.GoTo(0);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Singleton = this;
        NetCMapModule.onUpdateCmapRank += OnUpdateCmapRank;
        NetCMapModule.onGetFavosMapInfoUpdate += OnFavosInfoUpdate;
        PlayerData.AddListener(S.cmap_favos, OnFavosUpdate);
        // The events tell only of later changes, so both lists are filled by hand here.
        // OnFavosUpdate does not read its value, so an empty one will do.
        OnUpdateCmapRank();
        OnFavosUpdate(new());
    }

    /// <summary>A friend may have built something since the player has come home, or given it another name, or he himself has chosen another language.</summary>
    protected override void OnEnable()
    {
        NetCMapModule.Singleton?.RequestCmapRank(forceUpdate: false);
        if (favoMapIDList.Count > 0)
            NetCMapModule.Singleton?.RequestGetFavosInfo(favoMapIDList);
        rankCircularScroll.RequestUpdate();
        favoCircularScroll.RequestUpdate();
    }

    protected override void OnDestroy()
    {
        // The events are static and would go on calling this screen after its end; each
        // subscription in OnCreate needs its removal here.
        NetCMapModule.onUpdateCmapRank -= OnUpdateCmapRank;
        NetCMapModule.onGetFavosMapInfoUpdate -= OnFavosInfoUpdate;
        PlayerData.RemoveListener(S.cmap_favos, OnFavosUpdate);
    }

    /// <summary>
    /// The distance left is used from the bottom as well. The object nothing goes back to the
    /// caller, who shows it when the list is empty.
    /// </summary>
    static UiObject List(VCircularScroll list, Vector2 size, float left, out UiObject nothing, [TextKey] string words, Color ink)
    {
        nothing = new("nothing", size: new(size.X - 60, 120)) { new Label { Key = words, Style = TextStyles.Name, Color = ink, Align = Anchor.Centre, Wraps = true, Shrinks = true } };
        return new("list", Anchor.BottomLeft, at: new(left, left), size: size)
        {
            new ScrollView().As(out var view), list, nothing, new("mark", Anchor.AlongRight, size: new(5, 0)) { new ScrollMark { View = view } },
        };
    }

    UiObject Ranks()
    {
        // Top is the awning, 10 of space, the sign, and 12 more before the list begins.
        const float Inner = RanksWidth - 2 * ShopWindow.Frame, Top = ShopWindow.Awning + SignHeight + 22;
        // Three signs and two gaps of 10 fill the row of Inner - 20 exactly, hence the 40.
        var sign = new Vector2((Inner - 40) / 3, SignHeight);
        return new("ranks", Anchor.TopLeft, size: new(RanksWidth, Height))
        {
            new ShopWindow(),
            List(rankCircularScroll, new(Inner - 12, Height - Top - ShopWindow.Frame - 6), ShopWindow.Frame + 6, out noRanks, "ranks_none", Color.Hex(0xFFF3DC)),
            new("glass", Anchor.Fill, size: new(-2 * ShopWindow.Frame)) { new Sketch(ShopWindow.PaintGlass) },
            new("signs", Anchor.Top, at: new(0, -ShopWindow.Awning - 10), size: new(Inner - 20, SignHeight))
            {
                new Row { Gap = 10 },
                CmapHome_UIRankTypeButton.Build(CMapRankType.NewMap, "rank_new", sign),
                CmapHome_UIRankTypeButton.Build(CMapRankType.RandomHighScore, "rank_best", sign),
                CmapHome_UIRankTypeButton.Build(CMapRankType.MostPlayed, "rank_played", sign),
            },
        };
    }

    UiObject Favourites()
    {
        const float Inner = Width - RanksWidth - Gap, Top = 52;
        return new("favourites", Anchor.TopRight, size: new(Inner, Height))
        {
            new Panel { Key = "favourites" },
            new("heart", Anchor.TopLeft, at: new(16, -10), size: new(30)) { new Icon("heart") },
            new("count", Anchor.TopRight, at: new(-20, -12), size: new(70, 26)) { txt_favoCount },
            List(favoCircularScroll, new(Inner - 16, Height - Top - 8), 8, out noFavourites, "favourites_none", Palette.Soft),
        };
    }

    void OnUpdateCmapRank()
    {
        rankCircularScroll.InitItemsCount(currentRankTypeData.Count);
        noRanks.SetActive(currentRankTypeData.Count == 0);
    }

    void OnFavosUpdate(JsonValue value)
    {
        NetCMapModule.CheckAndRequestFavoeInfo();
        // A copy of the keys, made before the list gets its count, as each cell takes its map
        // number from here by index.
        favoMapIDList = [.. PlayerData.Singleton.GetAllCmap_favosData().Keys];
        favoCircularScroll.InitItemsCount(favoMapIDList.Count);
        noFavourites.SetActive(favoMapIDList.Count == 0);
        txt_favoCount.Text = $"{favoMapIDList.Count}/{CMapCommon.GetMaxFavoCount(PlayerData.Singleton)}";
    }

    /// <summary>
    /// What is known about the maps has changed, not which they are, so the count stays.
    /// </summary>
    void OnFavosInfoUpdate() => favoCircularScroll.RequestUpdate();
}
