using Game.Account;
using Game.Garage.Boxes;
using Game.Presentation.Views;

namespace Game.Garage.Store;

/// <summary>
/// The market stall: all that one can buy. Each tab is a class marked <c>[TabOf(typeof(StoreView), 4)]</c>, and <see cref="ShowOffer"/> leads to any offer.
/// </summary>
[HomeScreen(key: 2, ShowsStand = true)]
sealed class StoreView : TabbedView
{
    /// <summary>The packages take turns: a third of them is there each day.</summary>
    const int Turns = 3;

    readonly VController stock;

    public StoreView() : base("store", "shop") => camTransform = Stall.Front(out stock);

    /// <summary>The store stands open: its tabs may be scrolled now.</summary>
    [field: ThreadStatic] public static event Action? onViewFinished;

    /// <summary>Whether the groups take turns, or stay as they are.</summary>
    public bool ENABLE_ROTATE { get; set; } = true;

    public List<StoreRotateGroup> storeRotateGroups { get; } = [];

    /// <summary>Shows the offer where it lies, and lets it hop.</summary>
    /// <param name="itemID">Its <see cref="StoreItemsTableData.item_id"/>. For what is not sold now, the store just opens.</param>
    public static void ShowOffer(string itemID)
    {
        if (HomeScreens.Find<StoreView>() is not { } store)
            return;
        var item = Array.Find(store.Items, item => item.tableData?.item_id == itemID);
        if (item?.Object.Parent?.FindAbove<StoreSubView>() is { } tab)
            tab.ShowItem(item);
        else
            store.Open();
    }

    /// <summary>Below a single row of goods there is more to look at.</summary>
    public void ShowStock(bool isShown) => stock.Play(isShown);

    public void ShowCoinItems() => HomeScreens.Open<CoinItemView>();

    public void ShowCubeItems() => HomeScreens.Open<CubeItemView>();

    public void ShowDiamondItems() => HomeScreens.Open<DiamondItemView>();

    public void ShowGiftBoxItems() => HomeScreens.Open<GiftBoxView>();

    /// <summary>Fills all offers from the table, and shows those of today.</summary>
    public void InitStoreItemButtons()
    {
        foreach (var item in Items)
            item.Init();
        Rotate();
    }

    public override void PresentView(bool present)
    {
        Stall.Show(camTransform!);
        base.PresentView(present);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        var packages = Items.Where(static item => item.tableData?.get_type == "package").ToArray();
        for (var turn = 0; turn < Turns; turn++)
            storeRotateGroups.Add(new() { items = [.. packages.Where((_, i) => i % Turns == turn)] });
        InitStoreItemButtons();
        TableReader.onStoreItemsTableRefresh += InitStoreItemButtons;
        NetPlayerLoginModule.onDailyRefreshed += Rotate;
    }

    protected override void OnDestroy()
    {
        TableReader.onStoreItemsTableRefresh -= InitStoreItemButtons;
        NetPlayerLoginModule.onDailyRefreshed -= Rotate;
    }

    protected override void OnTweenFinished(bool forward)
    {
        base.OnTweenFinished(forward);
        if (forward)
            onViewFinished.Tell();
    }

    StoreItem[] Items => [.. Object.FindAllBelow<StoreItem>(inactive: true)];

    void Rotate()
    {
        if (!ENABLE_ROTATE || storeRotateGroups.Count == 0 || PlayerData.Singleton.playerData is not { } player)
            return;
        for (var i = 0; i < storeRotateGroups.Count; i++)
            storeRotateGroups[i].SetAllRotateItemsActive(i == player.reg_days % storeRotateGroups.Count);
    }
}
