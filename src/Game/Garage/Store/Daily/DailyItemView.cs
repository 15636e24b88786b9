/*
 * Builds the store's tab with the offers of the day as a wooden chest. Build takes from Offers the
 * ids of the rows that are of the day and for sale, lowest first, and makes a DailyLimitStoreItem
 * drawer for each. DailyLimitFreeItem gets the space left below them.
 */
using Game.Presentation.Views;

namespace Game.Garage.Store.Daily;

/// <summary>A chest with an offer of the day in each of three drawers. Who has bought all of them may open the fourth.</summary>
[TabOf(typeof(StoreView), 5)]
sealed class DailyItemView() : ScreenView("daily_offers", "calendar")
{
    /// <summary>
    /// Three drawers of 216 and two gaps of 10 make 668, just the chest's 700 less 16 on either
    /// side, so these numbers change only together.
    /// </summary>
    const float Side = 16, Gap = 10;

    /// <summary>
    /// The height leaves 516 - 322 - 24 - 10 - 16 = 144 for the fourth drawer.
    /// </summary>
    static readonly Vector2 Chest = new(700, 516);

    static readonly BoxLook Wood = new()
    {
        Top = Color.Hex(0xD08F52), Bottom = Color.Hex(0x8E5A2E), BorderWidth = 3, Border = Color.Hex(0xFFDFAE), BorderBottom = Color.Hex(0x5A3416), Shadow = 24, ShadowDrop = 10,
    };

    public override UiObject? FirstKey => Object.FindAllBelow<StoreItem>().FirstOrDefault(static item => item.CanBuy)?.Key.Rect;

    public override bool HasContent => Offers.Length > 0;

    /// <summary>Rows of the store's table.</summary>
    static int[] Offers => [.. from row in TableReader.StoreItemsTable.Values where CommonTool.IsOfTheDay(row) && CommonTool.IsForSale(row) orderby row.id select row.id];

    public override UiObject[] Build() =>
    [
        new("chest", new Anchor(new(0.5f), new(0.5f), new(0.5f)), at: new(106, -38), size: Chest)
        {
            new Box(Wood, 20),
            new("top", Anchor.Top, at: new(0, 12), size: new(Chest.X + 28, 26)) { new Box(Wood, 10) },
            new("offers", Anchor.Top, at: new(0, -24), size: new(Chest.X - 2 * Side, DailyLimitStoreItem.Size.Y))
            {
                new Row { Gap = Gap },
                Offers.Select(static offer => DailyLimitStoreItem.Build(offer)),
            },
            DailyLimitFreeItem.Build(new(Chest.X - 2 * Side, Chest.Y - DailyLimitStoreItem.Size.Y - 24 - Gap - Side)),
        },
    ];
}
