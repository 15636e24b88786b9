/*
 * Builds the picture, labels and price button of one offer, and later brings picture and price up
 * to date. Build lays out the tree from the offer's row in the store's table, catches the parts
 * that will change in out variables, and hands them to a new StoreItem that sits beside the tree
 * in the same object. ShowPicture and ShowPrice work on those fields, so they belong after Build.
 * Heights are counted from Shelf.BoardAt, which keeps the goods on the boards that Shelf paints.
 */
using Game.Net;
using Game.Showcase;

namespace Game.Garage.Store;

// What it looks like on a shelf.
partial class StoreItem
{
    const float PriceWidth = 148;

    static readonly BoxLook Paper = new()
    {
        Top = Color.Hex(0xFFF8E6), Bottom = Color.Hex(0xF3DFB6), BorderWidth = 1, Border = Color.White, BorderBottom = Color.Hex(0xB98F57), Shadow = 4, ShadowDrop = 2,
    };

    static readonly TextStyle Ink = new() { Size = 17, Color = Color.Hex(0x4A2A12) };

    /// <summary>
    /// May be null: ShowPicture and ShowPrice then pass over it.
    /// </summary>
    protected PictureView? picture;

    /// <summary>Feet on the board.</summary>
    static Anchor Standing => new(new(0.5f, 1), new(0.5f, 1), new(0.5f, 0));

    /// <summary>A row of the store's table as it stands on a shelf.</summary>
    /// <param name="scale">1 for the usual size.</param>
    public static UiObject Build(int tableID, float scale)
    {
        var row = TableReader.StoreItemsTable[tableID];
        // The click handlers below capture this variable and not its value, so it may be null
        // while the tree is built. It has to be set before anybody can click.
        StoreItem item = null!;
        var extras = new UiObject("extras", Anchor.TopRight, at: new(-2, -44), size: new(80, 0)) { new Column { Hugs = true, Gap = 1 } };
        var isParcel = row.extra_coin + row.extra_diamond + row.extra_cube + row.extra_com_component > 0; // it leaves room for the list of what is in it
        // Adds a line only for a count above 0. For the others the StoreItem gets null in place of
        // a label.
        Label? Extra(string icon, int count) => count > 0 ? AddExtra(extras, icon) : null;
        // Laid out for scale 1 and then scaled as a whole, so the numbers inside must not be
        // multiplied by scale again. The board's edge is 142 below the top; at scale 0.5 that
        // becomes 71, just where Shelf paints it.
        var look = new UiObject("look", size: Shelf.Cell, scale: scale)
        {
            new("shade", Anchor.Top, at: new(isParcel ? -26 : 0, 6 - Shelf.BoardAt), size: new(104, 2)) { new Box(Shelf.Shade, 1) },
            new("good", Standing, at: new(isParcel ? -26 : 0, -6 - Shelf.BoardAt), size: isParcel ? new(156, 117) : Shelf.Good)
            {
                new PictureView().As(out var view),
                new Good { Clicked = () => item.Key.Click() }.As(out var good),
            },
            extras,
            new("double", out var twice, Anchor.TopLeft, at: new(2, -30), size: new(92, 36))
            {
                new Box(Tone.Red.Chip, 12),
                new("times", Anchor.Fill, size: new(-8, -6)) { new Label { Key = "first_time_double", Style = TextStyles.Caption, Size = 19, Shrinks = true, Align = Anchor.Centre } },
            },
            new("count", Anchor.Top, at: new(0, 32 - Shelf.BoardAt), size: new(Shelf.Cell.X - 20, 34))
            {
                new Label("", TextStyles.Title) { Size = 27, Align = Anchor.Right }.As(out var count),
            },
            new("label", Anchor.Top, at: new(0, -Shelf.BoardAt - 5), size: new(Shelf.Cell.X - 16, 26))
            {
                new Box(Paper, 4),
                new("name", Anchor.Fill, size: new(-12, -2)) { new Label { Key = NameOf(row), Style = Ink, Shrinks = true, Align = Anchor.Centre } },
            },
            new("owned", Anchor.Top, at: new(0, -Shelf.BoardAt - Shelf.BoardHeight - 12), size: new(Shelf.Cell.X - 16, 28))
            {
                new Label("", TextStyles.Caption) { Shrinks = true, Align = Anchor.Centre }.As(out var owned),
            },
            new("price", Anchor.Top, at: new(0, -Shelf.BoardAt - Shelf.BoardHeight - 5), size: new(PriceWidth, 46))
            {
                new Button(Tone.Green) { Clicked = () => item.OnClick() }.As(out var key),
                new("currency", Anchor.Left, at: new(16, 1), size: new(32, 32)) { new Icon(row.cost_type!).As(out var currency) },
                new("cost", Anchor.Fill, at: new(18, 1), size: new(-60, -8)) { new Label("", TextStyles.Key) { Shrinks = true, Align = Anchor.Centre }.As(out var cost) },
                new("savings", Anchor.Bottom, at: new(0, 4), size: new(PriceWidth - 24, 8)) { new ProgressBar { Tone = Tone.Yellow }.As(out var savings) },
            },
        };
        // Has to follow the tree, as it takes its labels from there. The calls of Extra run in the
        // order written and add their lines to extras as they go, so moving them changes the order
        // of the list. The count is handed over only if it is above 1 and the row has no contents;
        // otherwise that label stays empty.
        item = new()
        {
            tableID = tableID, canModifyAmount = !row.limit_once, picture = view, Key = key, Good = good, Savings = savings,
            getCountText = row.get_count > 1 && row.contents == null ? count : null, costCountText = cost, costTypeImage = currency, localize = owned,
            extraCoinText = Extra(S.coin, row.extra_coin), extraDiamondText = Extra(S.diamond, row.extra_diamond),
            extraCubeText = Extra(S.cube, row.extra_cube), extraCommonComponentText = Extra(S.part, row.extra_com_component), firstTimeDoubleTexts = [twice],
        };
        // Here the size is multiplied, since only look scales itself: at 0.5 the offer takes 98 by
        // 117, the same as a cell of the shelf's grid.
        var offer = new UiObject(row.item_id!, size: Shelf.Cell * scale) { look, item };
        if (row.item_id == $"{PointProductID.p_custom_team_mode}")
            offer.Add(new StoreItem_ExtraAlert());
        return offer;
    }

    /// <summary>The key of what it is called.</summary>
    static string NameOf(StoreItemsTableData row) => row.get_type is S.tank or S.shell or "permission" ? row.item_id! : row.get_type!;

    static Label AddExtra(UiObject extras, string icon)
    {
        // Laid out from the right: the icon takes the last 26, and the number ends 28 from the
        // edge, so numbers of different lengths line up. The label is returned empty, for its
        // holder to fill.
        extras.Add(new UiObject(icon, size: new(80, 27))
        {
            new("icon", Anchor.Right, size: new(26, 26)) { new Icon(icon) },
            new("count", Anchor.Right, at: new(-28, 0), size: new(70, 24)) { new Label("", TextStyles.Caption) { Size = 17, Align = Anchor.Right }.As(out var count) },
        });
        return count;
    }

    /// <summary>A picture is taken when somebody comes to look, and not before.</summary>
    void ShowPicture(StoreItemsTableData row) => picture?.Picture ??=
        row.get_type == S.tank ? Photographer.Of(Enum.Parse<TankType>(row.item_id!)) : Photographer.OfThing(ResourcePath.storeItemRoot + row.item_id);

    /// <summary>What he can pay for is green. Else a bar says how much of it he has.</summary>
    void ShowPrice(StoreItemsTableData row)
    {
        // Reckoned for a single purchase. Zero or less means that he can pay.
        var missing = Missing(row, 1);
        Key.Tone = missing <= 0 && !alreadyOwned ? Tone.Green : Tone.Slate;
        // Icon, cost and savings bar are children of the button's object and vanish with it, which
        // clears the place for the "owned" line that lies there too.
        Key.Object.SetActive(!alreadyOwned);
        picture?.Color = alreadyOwned ? new(1, 1, 1, 0.45f) : Color.White;
        Savings?.Object.SetActive(missing > 0);
        // The cast keeps the fraction: with 30 missing of 120 the bar stands at 0.75, where whole
        // numbers would give 1. If nothing is missing the value is of no matter, as the bar is
        // hidden.
        Savings?.Value = 1 - (float)missing / row.cost_count;
    }
}
