using Game.Presentation.Views;

namespace Game.Garage.Store;

/// <summary>A tab of the store: shelves with all that the table has for them. What does not fit is scrolled to, once everything stands still.</summary>
/// <param name="shelves">The <see cref="StoreItemsTableData.class_type"/> of each, from top to bottom.</param>
abstract class StoreSubView([TextKey] string title, string icon, params string[] shelves) : ScreenView(title, icon)
{
    /// <summary>Units beside the goods; the keys of the tabs are on the left.</summary>
    const float Left = 224, Right = 12;

    /// <summary>Where the awning ends, above the middle of the window: what is scrolled up goes behind it.</summary>
    const float Awning = 254;

    const float Width = 1016;

    /// <summary>How large the goods are where there are few of them: so many shelves at most, and so many goods on each, fill the view then.</summary>
    static readonly (int Shelves, int Goods, float Scale)[] Sizes = [(1, 3, 1.69f), (2, 4, 1.25f)];

    StoreItem? wanted;

    public ScrollView scrollRect { get; } = new() { IsVertical = false };

    public override UiObject? FirstKey => Object.FindAllBelow<StoreItem>().FirstOrDefault(static item => item.CanBuy)?.Key.Rect;

    public override UiObject[] Build()
    {
        int[][] offers =
        [
            .. from kind in shelves
               select (from row in TableReader.StoreItemsTable.Values
                       where row.class_type == kind && CommonTool.IsForSale(row)
                       orderby row.id
                       select row.id).ToArray(),
        ];
        var scale = Sizes.Where(size => offers.Length <= size.Shelves && offers.All(shelf => shelf.Length <= size.Goods)).Select(static size => size.Scale).FirstOrDefault(1);
        return
        [
            new("goods", new Anchor(default, new(1, 0.5f), new(0.5f)), at: new((Left - Right) / 2, Awning / 2), size: new(-Left - Right, Awning))
            {
                scrollRect,
                new("shelves", Anchor.AlongTop) { new Column { Hugs = true, Gap = 6 }, offers.Select(shelf => Shelf.Build(shelf, Width, scale)) },
            },
        ];
    }

    /// <summary>Opens the store here, with the offer in sight.</summary>
    public void ShowItem(StoreItem item)
    {
        wanted = item;
        Open();
        if (scrollRect.IsVertical) // it stood open already
            Point();
    }

    public override void PresentView(bool present)
    {
        scrollRect.IsVertical = false;
        HomeScreens.Find<StoreView>()?.ShowStock(present && shelves.Length == 1);
        base.PresentView(present);
    }

    protected override void OnEnable()
    {
        StoreView.onViewFinished += Settle;
        scrollRect.IsVertical = false;
    }

    protected override void OnDisable() => StoreView.onViewFinished -= Settle;

    protected override void OnTweenFinished(bool forward)
    {
        base.OnTweenFinished(forward);
        if (forward)
            Settle();
        else
            scrollRect.IsVertical = false;
    }

    void Settle()
    {
        scrollRect.IsVertical = true;
        Point();
    }

    void Point()
    {
        if (wanted == null)
            return;
        scrollRect.Reveal((UiObject)wanted.Object);
        wanted.Good?.Hop();
        wanted = null;
    }
}
