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

    /// <summary>The width of a shelf, and how much larger the goods are if there are few of them: then these fill it.</summary>
    const float Width = 1016, Large = 1.69f;

    /// <summary>As many large ones stand on a shelf.</summary>
    const int Few = 3;

    StoreItem? wanted;

    public ScrollView scrollRect { get; } = new() { IsVertical = false };

    public override UiObject? FirstKey => Object.FindAllBelow<StoreItem>().FirstOrDefault(static item => item.CanBuy)?.Key.Rect;

    public override UiObject[] Build()
    {
        int[][] offers = [.. from kind in shelves select (from row in TableReader.StoreItemsTable.Values where row.class_type == kind && CommonTool.IsForSale(row) orderby row.id select row.id).ToArray()];
        var scale = offers.Sum(static shelf => shelf.Length) <= Few ? Large : 1;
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
