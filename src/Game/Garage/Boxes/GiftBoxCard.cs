/*
 * Builds the interface for one kind of gift box: a small key to choose it, and a card of rows with
 * its promise, rates, offer and daily count. Nothing here keeps state. Labels and icons are made
 * first, caught with As(out ...), and handed to components that fill them, so a component must
 * come after the label it is given. Only the royal box gets a wish and a running count towards its
 * promise.
 */
using Game.Garage.Store;
using Game.Presentation.Views;
using Game.Social.Labels;

namespace Game.Garage.Boxes;

/// <summary>What the player should know of a kind of box: how many he has, what may be in it, and what is promised.</summary>
static class GiftBoxCard
{
    public const float Width = 306;

    /// <summary>
    /// A row is the card less a margin on either side: 306 - 32 = 274. Widths inside the rows are
    /// reckoned from it.
    /// </summary>
    const float Margin = 16, Row = Width - 2 * Margin;

    /// <summary>
    /// Three keys and 20 units of gaps are together as wide as the card.
    /// </summary>
    public static readonly Vector2 KeySize = new((Width - 20) / 3, 92);

    /// <summary>Leads to a kind, and says how many of it he has.</summary>
    public static UiObject BuildKey(GiftBoxType kind, Action clicked) => new($"{kind}", size: KeySize)
    {
        new Button { Clicked = clicked },
        new("icon", at: new(-4, 4), size: new(64, 64)) { new Icon($"{kind}") },
        new("count", Anchor.BottomRight, at: new(-5, 9), size: new(38, 30))
        {
            new Box(Looks.Pill, 15),
            new("number", Anchor.Fill, size: new(-10, -4)) { new Label("0", TextStyles.Name) { Shrinks = true, Align = Anchor.Centre }.As(out var count) },
            CounterOf(kind, count),
        },
    };

    /// <summary>
    /// Hangs below the keys, 24 units under their height. Promise and the wish come as arrays,
    /// since an empty one adds no row. The store table must have a row whose item_id is the name of
    /// the kind, as First throws without one; likewise Max needs at least one chance.
    /// </summary>
    public static UiObject Build(GiftBoxType kind) => new($"{kind} card", Anchor.TopRight, at: new(-16, -HomeScreens.Top - KeySize.Y - 24), size: new(Width, 0))
    {
        new Panel(),
        new Column { Hugs = true, Margin = Margin, Gap = 12 },
        new("name", size: new(Row, 36)) { new Label { Key = $"{kind}", Style = TextStyles.Title, Shrinks = true } },
        Promise(kind, CommonTool.ChancesIn(kind).Max(static chance => chance.Prize.protect_count)),
        kind == GiftBoxType.royal_gift_box ? [Wish()] : [],
        new("rates", size: new(Row, 54)) { new Button { Icon = "question", Key = "gift_box_rates" }, new GiftBoxRateButton { giftBoxType = kind } },
        Offer(TableReader.StoreItemsTable.Values.First(row => row.item_id == $"{kind}").id),
        Today(),
    };

    /// <summary>Sells more of them.</summary>
    static UiObject Offer(int row)
    {
        // From the left: plus 14 to 44, words 52 to 160, currency 168 to 200, cost 204 to 262. A
        // wider cost has to be taken from the words.
        var key = new UiObject("offer", size: new(Row, 54))
        {
            new Button(Tone.Green).As(out var button),
            new("plus", Anchor.Left, at: new(14, 2), size: new(30, 30)) { new Icon("plus") },
            new("words", Anchor.Left, at: new(52, 2), size: new(Row - 166, 30)) { new Label { Key = "gift_box_buy", Style = TextStyles.Key, Align = Anchor.Left, Shrinks = true } },
            new("currency", Anchor.Right, at: new(-74, 2), size: new(32, 32)) { new Icon("coin").As(out var currency) },
            new("cost", Anchor.Right, at: new(-12, 2), size: new(58, 30)) { new Label("", TextStyles.Key) { Align = Anchor.Left, Shrinks = true }.As(out var cost) },
        };
        // The item needs the button, and the button needs the item's OnClick, so they are joined
        // only once both exist. The item is then added to the key like any other component.
        var item = new StoreItem { tableID = row, canModifyAmount = true, Key = button, costCountText = cost, costTypeImage = currency };
        button.Clicked = item.OnClick;
        key.Add(item);
        return key;
    }

    /// <summary>
    /// The last case takes the royal box and any kind not named above it, as GiftBox.Build does, so
    /// a new kind needs its own case in both.
    /// </summary>
    static BasePlayerInfoText CounterOf(GiftBoxType kind, Label count) => kind switch
    {
        GiftBoxType.normal_gift_box => new NormalGiftBoxText { text = count },
        GiftBoxType.battle_gift_box => new BattleGiftBoxText { text = count },
        _ => new RoyalGiftBoxText { text = count },
    };

    /// <param name="most">How many boxes there are to a tank at most; 0 if none is promised.</param>
    static UiObject[] Promise(GiftBoxType kind, int most)
    {
        // No row at all, rather than a promise of 0.
        if (most == 0)
            return [];
        // With a most of 50, the royal box shows "0/50" and its counter is given the first label;
        // another kind shows just "50", and its count label stays blank.
        var isCounted = kind == GiftBoxType.royal_gift_box;
        var line = Line(isCounted ? "gift_box_since" : "gift_box_promise", isCounted ? "0" : "", $"{most}", out var count, out _);
        if (isCounted)
            line.Add(new RoyalGiftBoxOpenTimesText { text = count });
        return [line];
    }

    static UiObject Today()
    {
        var line = Line("gift_box_today", "0", "", out var count, out var limit);
        // Both numbers are filled by components: the count by one, the limit by
        // DailyOpenBoxLimitCount, which reads it from the configuration on start. The "0" passed
        // to Line also makes it draw the slash.
        line.Add(new OpenBoxTotalTimesText { text = count });
        line.Add(new DailyOpenBoxLimitCount { limitCount = limit });
        return line;
    }

    /// <summary>
    /// Star and name are handed to the component that looks after the desired tank; until it
    /// changes them, the name reads as the text of "none".
    /// </summary>
    static UiObject Wish() => new("wish", size: new(Row, 66))
    {
        new Button(),
        new("star", Anchor.Left, at: new(12, 2), size: new(40, 40)) { new Icon("star").As(out var star) },
        new("what", Anchor.TopLeft, at: new(62, -8), size: new(Row - 74, 20)) { new Label { Key = "gift_box_wish", Style = TextStyles.Caption, Align = Anchor.Left, Shrinks = true } },
        new("tank", Anchor.BottomLeft, at: new(62, 11), size: new(Row - 74, 26)) { new Label { Key = "none", Style = TextStyles.Name, Align = Anchor.Left, Shrinks = true }.As(out var tank) },
        new RoyalGiftBox_DesiredTankButton { img = star, desiredTank = tank },
    };

    /// <summary>Words, and behind them a number, or one of another.</summary>
    static UiObject Line([TextKey] string words, string first, string second, out Label count, out Label most)
    {
        // A blank first number means that there is only one: the slash is left out and the words
        // may run on to 234 instead of 192, as the count would begin at 196. This is settled here
        // once, so whoever fills the count later must pass something that isn't blank.
        var line = new UiObject(words, size: new(Row, 26))
        {
            new("words", Anchor.Left, size: new(Row - (first == "" ? 40 : 82), 24)) { new Label { Key = words, Style = TextStyles.Detail, Align = Anchor.Left, Shrinks = true } },
            new("of", Anchor.Right, at: new(-34, 0), size: new(10, 26)) { new Label(first == "" ? "" : "/", TextStyles.Detail) },
            new("count", Anchor.Right, at: new(-48, 0), size: new(30, 26)) { new Label(first, TextStyles.Name) { Align = Anchor.Right, Shrinks = true }.As(out var left) },
            new("most", Anchor.Right, size: new(30, 26)) { new Label(second, TextStyles.Name) { Align = Anchor.Left, Shrinks = true }.As(out var right) },
        };
        (count, most) = (left, right);
        return line;
    }
}
