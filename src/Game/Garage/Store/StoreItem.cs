using Game.Data.Store;
using Game.Net;
using Game.Social;

namespace Game.Garage.Store;

/// <summary>
/// An offer of the store: it says what one gets and what that costs, asks whether and how many, and buys. What is not sold now is not to be seen.
/// </summary>
partial class StoreItem : VComponent
{
    string? heard;

    /// <summary>Its row in the table.</summary>
    public int tableID { get; init; } = -1;

    /// <summary>Whether the player says how many.</summary>
    public bool canModifyAmount { get; init; }

    public required Button Key { get; init; }
    public Label? getCountText { get; init; }
    public Label? costCountText { get; init; }
    public Icon? costTypeImage { get; init; }
    public Label? extraCoinText { get; init; }
    public Label? extraDiamondText { get; init; }
    public Label? extraCubeText { get; init; }
    public Label? extraCommonComponentText { get; init; }

    /// <summary>What promises more for the first purchase.</summary>
    public SceneObject[] firstTimeDoubleTexts { get; init; } = [];

    /// <summary>Says that it is sold out.</summary>
    public Label? localize { get; init; }

    /// <summary>The thing itself, if it stands on a shelf.</summary>
    public Good? Good { get; init; }

    /// <summary>How much of the price the player has.</summary>
    public ProgressBar? Savings { get; init; }

    /// <summary>What the game server is asked for.</summary>
    public virtual string itemID { get; protected set; } = "";

    /// <summary>Whether the player has what is sold only once.</summary>
    public bool alreadyOwned { get; private set; }

    public StoreItemsTableData? tableData
    {
        get
        {
            if (tableID >= 0 && TableReader.StoreItemsTable.TryGetValue(tableID, out var row))
                return row;
            DLog.L(() => $"----StoreItem表ID错误:{tableID}");
            return null;
        }
    }

    public bool IsForSale => tableData is { } row && CommonTool.IsForSale(row);

    public bool CanBuy => !alreadyOwned && tableData is { } row && Missing(row, 1) <= 0;

    /// <summary>Reads its row. It may do so again at any time.</summary>
    public virtual void Init()
    {
        Object.SetActive(IsForSale);
        if (!IsForSale || tableData is not { } row)
            return;
        itemID = row.item_id!;
        getCountText?.Text = $"{row.get_count}";
        costCountText?.Text = $"{row.cost_count}";
        if (IsCurrency(row.cost_type))
            costTypeImage?.Name = SpritePoolController.GetSprite(row.cost_type!);
        Tell(extraCoinText, "×", row.extra_coin);
        Tell(extraDiamondText, "×", row.extra_diamond);
        Tell(extraCubeText, "x", row.extra_cube);
        Tell(extraCommonComponentText, "x", row.extra_com_component);
        Mark(JsonValue.Null);
    }

    public virtual void OnClick()
    {
        if (Object.Find<StoreItem_ExtraAlert>()?.HasAlert() != true)
            Buy();
    }

    protected override void OnStart()
    {
        if (tableData is { } row)
            ShowPicture(row);
        heard = tableData?.item_id;
        foreach (var key in Heard)
            PlayerData.AddListener(key, Mark);
        Mark(JsonValue.Null); // it was filled long before its tab was opened
    }

    protected override void OnDestroy()
    {
        if (heard == null)
            return;
        foreach (var key in Heard)
            PlayerData.RemoveListener(key, Mark);
    }

    /// <summary>What may change what it says.</summary>
    IEnumerable<string> Heard => new[] { "store", heard ?? "", S.tank, S.shell }.Concat(Enum.GetNames<CurrencyType>()).Distinct();

    static bool IsCurrency(string? kind) => Enum.TryParse<CurrencyType>(kind, out _);

    static void Tell(Label? label, string sign, int count)
    {
        if (count > 0)
            label?.Text = $"{sign}{count}";
    }

    /// <summary>How much the player lacks for so many; what costs none of his currencies lacks nothing.</summary>
    static long Missing(StoreItemsTableData row, int count) =>
        Enum.TryParse<CurrencyType>(row.cost_type, out var currency) ? (long)count * row.cost_count - PlayerData.Singleton.GetCurrencyCount(currency) : 0;

    /// <summary>Shows what the player has of it by now.</summary>
    protected virtual void Mark(JsonValue change)
    {
        if (tableData is not { } row)
            return;
        var player = PlayerData.Singleton;
        foreach (var mark in firstTimeDoubleTexts)
            mark.SetActive(row.first_time_double && !player.IfStoreContainsData(row.id));
        alreadyOwned = CommonTool.IsSoldOut(player, row) || alreadyOwned && !CommonTool.IsOfTheDay(row); // each day brings new ones
        if (alreadyOwned)
            localize?.Key = "Store_AlreadyOwned";
        ShowPrice(row);
    }

    void Buy()
    {
        if (tableData is not { } row)
            return;
        if (row.limit_once && alreadyOwned)
            AlertView.ShowAlertViewByLocalizeKey("Store_AlreadyOwned", null);
        else if (NeededFor(row) is { } right)
            AlertView.ShowAlertView(Localization.Get("store_needs_first", Localization.Get(right)), null);
        else if (canModifyAmount)
            ChooseAmountView.ShowView(count =>
            {
                if (CanPay(row, count))
                    Request(count);
            }, null, ChooseAmountView.TOTAL_MAX, $"{Describe(row)}\n{Localization.Get("选择数量")}", (SpritePoolController.GetSprite(row.cost_type!), row.cost_count),
                canPay: count => Missing(row, count) <= 0);
        else if (CanPay(row, 1))
            AlertView.ShowQueryView(Localization.Get("confirm_purchase", Describe(row), row.cost_count, Localization.Countable(row.cost_type!)), AlertView.IfYes(() => Request(1)), isCostly: true);
    }

    /// <summary>What he has to buy before this is of any use to him; null if he has it.</summary>
    static string? NeededFor(StoreItemsTableData row) => row.item_id switch
    {
        nameof(PointProductID.p_cmap_extra_pve) when PlayerData.Singleton.GetExtraData is not { cmap_build_pve_permission: true } => nameof(PointProductID.p_cmap_build_pve_permission),
        nameof(PointProductID.p_cmap_extra_pvp) when PlayerData.Singleton.GetExtraData is not { cmap_build_pvp_permission: true } => nameof(PointProductID.p_cmap_build_pvp_permission),
        _ => null,
    };

    /// <summary>What it is called, and what it is good for or how many there are.</summary>
    static string Describe(StoreItemsTableData row)
    {
        var names = row.contents ?? [NameOf(row)];
        var lines = names.Select(name => Localization.Exists($"{name}Desc") ? $"{Localization.Get(name)}: {Localization.Get($"{name}Desc")}"
            : Localization.Amount(row.get_count > 1 ? row.get_count : 0, name));
        return string.Join('\n', lines) + (CommonTool.IsOfTheDay(row) && row.extra_com_component > 0 ? $"\n+ {Localization.Amount(row.extra_com_component, S.common_components)}" : "");
    }

    void Request(int count) => NetStoreModule.Singleton?.RequestPurchaseNew(itemID, count, () => this.Alive()?.Celebrate());

    /// <summary>If the player has too little, he hears how much is missing, and where there is more.</summary>
    static bool CanPay(StoreItemsTableData row, int count)
    {
        var missing = Missing(row, count);
        if (missing <= 0)
            return true;
        AlertView.ShowAlertView(row.cost_type switch
        {
            S.coin => Localization.Get("cannot_purchase_insufficient_coins", missing),
            S.cube => Localization.Get("cannot_purchase_insufficient_cubes", missing),
            S.diamond => Localization.Get("cannot_purchase_insufficient_diamonds", missing),
            _ => Localization.Get("cannot_purchase_insufficient_tokens", missing, VictoryPay.ChapterPoints),
        }, null);
        return false;
    }

    /// <summary>What was bought here flies into the purse.</summary>
    void Celebrate()
    {
        if (tableData is not { } row)
            return;
        Good?.Hop(2);
        (string Type, int Count)[] gains =
            [(row.get_type!, row.get_count), (S.coin, row.extra_coin), (S.diamond, row.extra_diamond), (S.cube, row.extra_cube), (S.common_components, row.extra_com_component)];
        if (gains.Any(static gain => gain.Count > 0 && CurrencyPill.All.Contains(gain.Type)))
            AlertView.HoldBack(Windfall.Length); // he sees it fly
        Windfall.Fly(ScreenPlace.Of(Object) ?? Screen.Size / 2, gains);
    }
}
