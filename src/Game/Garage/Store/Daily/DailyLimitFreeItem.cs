/*
 * Shows the free gift of the day and claims it. Build draws the look and ties it to the component,
 * and OnStart listens to PlayerData and to the event of the offers. ShowOffers works out what is
 * bought and hands on to ShowGift, which sets ribbon, drawer, words and key from dailyAllPurchased
 * and todayGot. A click sends the claim through NetFreeSupplyModule, whose answer starts Rain; the
 * drawer opens once ShowGift finds daily_task_got above zero.
 */
using Game.Data.Store;
using Game.Net;
using Game.Social;

namespace Game.Garage.Store.Daily;

/// <summary>The fourth drawer. It is tied up until the player has bought all offers of the day; then what is in it costs nothing.</summary>
sealed class DailyLimitFreeItem : VComponent
{
    /// <summary>What is not there yet, on wood.</summary>
    static readonly Color Pale = Color.Hex(0xD9C4A2);

    /// <summary>
    /// False until the first ShowOffers is through, so that the state found on arrival is set
    /// without movement or sound.
    /// </summary>
    bool isKnown;

    /// <summary>Until then what was in it flies. Who has clicked twice for it does not read that it is gone.</summary>
    double busyUntil;

    public required Box daily1GotImg { get; init; }
    public required Box daily2GotImg { get; init; }
    public required Box daily3GotImg { get; init; }
    public required Label freeGotText { get; init; }
    public required Ribbon Ribbon { get; init; }
    public required Drawer Drawer { get; init; }

    /// <summary>Calls him to it as soon as it is his.</summary>
    public required UiObject Take { get; init; }
    public Color red { get; init; } = new(0.705f, 0, 0, 1);
    public Color gray { get; init; } = new(0.32f, 0.32f, 0.32f, 1);

    public bool dailyAllPurchased { get; private set; }

    /// <summary>Whether the player has had it today.</summary>
    public bool todayGot { get; private set; }

    public static UiObject Build(Vector2 size)
    {
        // The clicks below capture the variable and not its value, so it can be filled after the
        // look is built, as long as that is before the first click.
        DailyLimitFreeItem item = null!;
        var look = new UiObject("free", Anchor.Bottom, at: new(0, 16), size: size)
        {
            new Drawer { HasKnob = false }.As(out var drawer),
            new Button(null) { Clicked = () => item.OnClick() },
            Lamp(-1, out var first), Lamp(0, out var second), Lamp(1, out var third),
            new("word", Anchor.Bottom, at: new(0, 10), size: new(size.X - Ribbon.KnotAt - 90, 44))
            {
                new Label("", TextStyles.Title) { Shrinks = true, Align = Anchor.Centre }.As(out var word),
            },
            new("ribbon", Anchor.Fill) { new Ribbon().As(out var ribbon) },
            new("take", out var take, Anchor.Left, at: new(22, -4), size: new(2 * Ribbon.KnotAt - 44, 64))
            {
                new Button(Tone.Green) { Icon = "gift", Key = "take_free_gift", Clicked = () => item.OnClick() }, new Beckoning(),
            },
        };
        look.Add(item = new() { Take = take, gray = Pale, daily1GotImg = first, daily2GotImg = second, daily3GotImg = third, freeGotText = word, Ribbon = ribbon, Drawer = drawer });
        return look;
    }

    /// <summary>
    /// The checks go from missing offers over a flight under way to a gift already had, and a
    /// request goes out only when none of them holds. The flight comes before todayGot because both
    /// can be true at once.
    /// </summary>
    public void OnClick()
    {
        if (!dailyAllPurchased)
            AlertView.ShowAlertViewByLocalizeKey("purchase_tier3_daily_then_free_claim", null);
        else if (Time.RealNow < busyUntil)
            return;
        else if (todayGot)
            AlertView.ShowAlertViewByLocalizeKey("claimed_today_wait_tomorrow_purchase", null);
        else
            NetFreeSupplyModule.Singleton?.RequestGetDailyLimitFreeGift(() => this.Alive()?.Rain());
    }

    protected override void OnStart()
    {
        PlayerData.AddListener("daily_task_got", OnGotChanged);
        DailyLimitStoreItem.onDailyLimitStoreItemInfoChanged += ShowOffers;
        // Sets the first state from what PlayerData holds now, whatever the listeners bring later.
        ShowOffers();
        isKnown = true;
    }

    protected override void OnDestroy()
    {
        // Takes off the same handlers that OnStart put on. The event is static and would otherwise
        // keep this component and go on calling it.
        PlayerData.RemoveListener("daily_task_got", OnGotChanged);
        DailyLimitStoreItem.onDailyLimitStoreItemInfoChanged -= ShowOffers;
    }

    /// <summary>
    /// Places -1, 0 and 1 give 21, 65 and 109 sideways, around the same 65 by which ShowGift moves
    /// the words beside the bow.
    /// </summary>
    static UiObject Lamp(int place, out Box lamp) => new("lamp", Anchor.Top, at: new(Ribbon.KnotAt / 2 + place * 44, -16), size: new(26, 26)) { new Box(Looks.Knob, 11).As(out lamp) };

    /// <summary>What was in the drawer flies into the purse.</summary>
    void Rain()
    {
        var config = TableReader.DefaultConfig;
        busyUntil = Time.RealNow + Windfall.Length;
        AlertView.HoldBack(Windfall.Length);
        Windfall.Fly(ScreenPlace.Of(Object) ?? Screen.Size / 2,
            [(S.cube, config.daily_limit_free_cube), (S.diamond, config.daily_limit_free_diamond), (S.common_components, config.daily_limit_free_component)]);
    }

    void OnGotChanged(JsonValue value) => ShowGift();

    void ShowOffers()
    {
        Box[] lamps = [daily1GotImg, daily2GotImg, daily3GotImg];
        // Lamps and names are matched by position, and Enum.GetNames sorts by value, so the first
        // lamp stands for the lowest DailyLimitItemID. The loop needs at least three names; a
        // further one would have no lamp but would still count for dailyAllPurchased.
        var bought = Enum.GetNames<DailyLimitItemID>().Select(static offer => PlayerData.Singleton.GetInt(offer) > 0).ToArray();
        for (var i = 0; i < lamps.Length; i++)
            lamps[i].Color = bought[i] ? red : gray;
        dailyAllPurchased = bought.All(static isBought => isBought);
        ShowGift();
    }

    void ShowGift()
    {
        todayGot = PlayerData.Singleton.GetInt("daily_task_got") > 0;
        freeGotText.Key = todayGot ? "claimed" : "free_claim";
        freeGotText.Rect.At = new(todayGot ? 0 : Ribbon.KnotAt / 2, 10); // beside the bow, as long as there is one
        foreach (var lamp in new[] { daily1GotImg, daily2GotImg, daily3GotImg })
            lamp.Rect.SetActive(!todayGot); // the open drawer would cut them off
        if (!todayGot)
            freeGotText.Color = dailyAllPurchased ? Color.White : gray;
        // Stands there only between the last purchase and the claim.
        Take.SetActive(dailyAllPurchased && !todayGot);
        // Unwatched, the ribbon is gone at once and the drawer jumps to its place, so a tab that
        // is not open makes no sound.
        Ribbon.Set(!dailyAllPurchased, isKnown && Object.IsActive);
        Drawer.Set(todayGot, isKnown && Object.IsActive);
    }
}
