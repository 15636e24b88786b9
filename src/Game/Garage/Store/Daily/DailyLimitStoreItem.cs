/*
 * Shows one offer of the day as a drawer with picture, amount, price and a mark once it is bought.
 * Build makes the look from a row of the store's table and hands its parts to the component.
 * Whether it is bought is read from PlayerData and not kept here: OnClick asks before it lets
 * StoreItem go on, and Mark brings words, icon and drawer in line with it. Mark then raises the
 * static event, by which DailyLimitFreeItem learns of the change.
 */
using Game.Net;

namespace Game.Garage.Store.Daily;

/// <summary>An offer that one can buy once a day. Its drawer stands open for the rest of that day.</summary>
sealed class DailyLimitStoreItem : StoreItem
{
    public static readonly Vector2 Size = new(216, 322);

    /// <summary>
    /// Keeps the drawer from sliding and sounding while the first state is set.
    /// </summary>
    bool isKnown;

    /// <summary>Any of them shows its state anew.</summary>
    [field: ThreadStatic] public static event Action? onDailyLimitStoreItemInfoChanged;

    /// <summary>
    /// Its name is both the item_id of the row and the key of the count in PlayerData.
    /// </summary>
    public required DailyLimitItemID dailyLimitItemID { get; init; }

    /// <summary>Says that there is one a day, or that it is gone.</summary>
    public required Label limitOnceText { get; init; }

    /// <summary>The mark on what is bought.</summary>
    public required Icon gotIcon { get; init; }

    public required Drawer Drawer { get; init; }

    /// <summary>What comes with it.</summary>
    public required Label Extra { get; init; }

    int Bought => PlayerData.Singleton.GetInt($"{dailyLimitItemID}");

    public static UiObject Build(int tableID)
    {
        var row = TableReader.StoreItemsTable[tableID];
        DailyLimitStoreItem item = null!;
        // Drawer, picture and price key share this click. It reads item only when it runs, and by
        // then the assignment below has filled it.
        void Click() => item.OnClick();
        var look = new UiObject(row.item_id!, size: Size)
        {
            new Drawer().As(out var drawer),
            new Button(null) { Clicked = Click },
            new("good", Anchor.Top, at: new(0, -14), size: new(190, 142)) { new PictureView().As(out var view), new Good { Clicked = Click }.As(out var good) },
            new("count", Anchor.Top, at: new(0, -150), size: new(Size.X - 30, 34)) { new Label("", TextStyles.Title) { Size = 26, Shrinks = true, Align = Anchor.Centre }.As(out var count) },
            new("extra", Anchor.Top, at: new(0, -154), size: new(Size.X - 20, 26))
            {
                new Label("", TextStyles.Caption) { Color = Palette.Gold, Shrinks = true, Align = Anchor.Centre }.As(out var extra),
            },
            new("limit", Anchor.Top, at: new(0, -188), size: new(Size.X - 24, 28)) { new Label("", TextStyles.Caption) { Size = 17, Shrinks = true, Align = Anchor.Centre }.As(out var limit) },
            new("price", Anchor.Bottom, at: new(0, 40), size: new(160, 52))
            {
                new Button(Tone.Green) { Clicked = Click }.As(out var key),
                new("currency", Anchor.Left, at: new(16, 1), size: new(34, 34)) { new Icon(row.cost_type!).As(out var currency) },
                new("cost", Anchor.Fill, at: new(18, 1), size: new(-60, -8)) { new Label("", TextStyles.Key) { Shrinks = true, Align = Anchor.Centre }.As(out var cost) },
            },
            new("got", Anchor.Bottom, at: new(0, 34), size: new(64, 64)) { new Icon("stamped") { IsEnabled = false }.As(out var got) },
        };
        // Enum.Parse throws when item_id is no name in DailyLimitItemID, so a new offer in the
        // table needs its name there first.
        look.Add(item = new()
        {
            tableID = tableID, dailyLimitItemID = Enum.Parse<DailyLimitItemID>(row.item_id!), Key = key, picture = view, Good = good, getCountText = count,
            costCountText = cost, costTypeImage = currency,
            limitOnceText = limit, gotIcon = got, Drawer = drawer, Extra = extra,
        });
        return look;
    }

    public override void OnClick()
    {
        if (Bought > 0)
            AlertView.ShowAlertViewByLocalizeKey("purchased_today_wait_tomorrow", null);
        else
            base.OnClick();
    }

    /// <summary>The player may come from choosing another language.</summary>
    protected override void OnEnable()
    {
        // A missing row counts as no extra. The text is put together here from the amount, not set
        // by a Key, so it has to be made again in the present language.
        var extra = tableData?.extra_com_component ?? 0;
        Extra.Text = extra > 0 ? $"+ {Localization.Amount(extra, S.common_components)}" : "";
        getCountText!.Object.SetActive(extra == 0); // there is room for one of them
    }

    protected override void OnStart()
    {
        // Must come before isKnown is set, so that any Mark during it puts the drawer in place
        // unseen.
        base.OnStart();
        isKnown = true;
    }

    protected override void Mark(JsonValue change)
    {
        base.Mark(change);
        var isBought = Bought > 0;
        limitOnceText.Key = isBought ? "purchased_today" : "limited_once_per_day";
        gotIcon.IsEnabled = isBought;
        Drawer.Set(isBought, isKnown && Object.IsActive);
        // Comes for every Mark, bought or not. The listener reads the counts of all offers anew,
        // so it needs no word of which one changed.
        onDailyLimitStoreItemInfoChanged.Tell();
    }
}
