/*
 * Runs the key for free supplies, which is either ready, counting down or spent for the day.
 * RefreshState works this out from the player's data whenever the key is enabled, the supply date
 * changes, the app resumes or a new day begins, and Show paints the result. Between those moments
 * OnUpdate counts down and opens the key by itself. A click leads, with or without an advert, to
 * Fetch, and the coins granted then fly into the purse.
 */
using Game.Account;
using Game.Account.Adverts;
using Game.Data.Store;
using Game.Net;
using Game.Social;

namespace Game.Garage.Supplies;

/// <summary>Fetches free supplies, or says how long it is until the next ones.</summary>
sealed class FreeSupplyButton : BasePlayerInfoListener
{
    /// <summary>
    /// Seconds left, above zero only during a countdown; otherwise OnUpdate rests and OnClickButton
    /// lets a click through.
    /// </summary>
    int timeRemain;

    public override string PropertyName => S.free_supply_date;

    public required Button button { get; init; }
    public required Label timeText { get; init; }
    public required Label titleText { get; init; }
    public required Label getText { get; init; }

    /// <summary>Seconds between two supplies.</summary>
    public static int TotalTimeSeconds => TableReader.DefaultConfig.free_supply_interval;

    /// <summary>
    /// The labels for fetching and for time start empty, since Show and ShowTime fill them. The
    /// click is wired last because its handler needs the finished component.
    /// </summary>
    public static UiObject Build(Anchor anchor, Vector2 at, Vector2 size)
    {
        var key = new UiObject("supplies", anchor, at, size)
        {
            new Button(Tone.Green).As(out var button),
            new("coin", Anchor.Left, at: new(14, 2), size: new(42, 42)) { new Icon("coin") },
            new("get", Anchor.Fill, at: new(24, 2), size: new(-84, -14)) { new Label("", TextStyles.Key) { Size = 20, Shrinks = true }.As(out var get) },
            new("title", Anchor.TopLeft, at: new(66, -3), size: new(size.X - 80, 26))
            {
                new Label { Key = "supplies_title", Style = TextStyles.Caption, Align = Anchor.Left, Shrinks = true }.As(out var title),
            },
            new("time", Anchor.BottomLeft, at: new(66, 5), size: new(size.X - 80, 26)) { new Label("", TextStyles.Name) { Align = Anchor.Left }.As(out var time) },
        };
        var supply = new FreeSupplyButton { button = button, timeText = time, titleText = title, getText = get };
        button.Clicked = supply.OnClickButton;
        key.Add(supply);
        return key;
    }

    /// <summary>
    /// The value passed in is ignored: the state also hangs on the day and the number fetched, so
    /// all of it is read again.
    /// </summary>
    public override void OnPropertyChanged(JsonValue? value) => RefreshState();

    /// <summary>Finds out anew whether there is something to fetch.</summary>
    public void RefreshState()
    {
        if (PlayerData.Singleton.playerData is not { } player)
            return;
        timeRemain = 0; // or the key would be dead after midnight until the old time is up
        // The day is tested before the number, so a full count from an earlier day does not block
        // today's first supply.
        if (!player.IsToday(player.free_supply_date))
            Show(canFetch: true);
        else if (player.free_supply_num >= TableReader.DefaultConfig.free_supply_daily_count)
            Show(canFetch: false);
        else
        {
            timeRemain = TimeRemainFor(player);
            Show(canFetch: timeRemain < 0);
        }
    }

    /// <summary>
    /// A waiting key still takes clicks, but they are only logged. Without adverts to show, the
    /// player is either credited with one (adverts removed) or told that he fetches without it.
    /// </summary>
    public void OnClickButton()
    {
        if (timeRemain > 0)
            DLogDetail.L(static () => "剩余时间未到，无法请求补给");
        else if (ADController.ADsRemoved)
            Fetch(hasSeenAdvert: true);
        else if (!ADController.IfAdReady(ADType.RewardedVedio))
        {
            DLog.L(static () => "广告尚未加载，请求免费补给");
            AlertView.ShowAlertViewByLocalizeKey("confirm_receive_free_supply", _ => Fetch(hasSeenAdvert: false));
        }
        else
            AlertView.ShowQueryView(Localization.Get("Alt_AD_FreeSupply", TableReader.DefaultConfig.free_supply_coin_count, TableReader.DefaultConfig.free_supply_multi), isSure =>
            {
                // Declining the advert, or one that fails to start, still fetches, just without
                // its credit. If it starts, its callback makes the request instead, so only one is
                // sent.
                if (!isSure || !ADController.ShowAD(ADType.RewardedVedio, (_, showed) => Fetch(showed)))
                    Fetch(hasSeenAdvert: false);
            });
    }

    protected override void OnStart()
    {
        // These events are static and would keep calling a destroyed key, so OnDestroy must take
        // off both handlers.
        Application.Resumed += RefreshState;
        NetPlayerLoginModule.onDailyRefreshed += RefreshState;
        base.OnStart();
    }

    protected override void OnEnable() => RefreshState();

    protected override void OnDestroy()
    {
        Application.Resumed -= RefreshState;
        NetPlayerLoginModule.onDailyRefreshed -= RefreshState;
        base.OnDestroy();
    }

    protected override void OnUpdate()
    {
        if (timeRemain <= 0 || PlayerData.Singleton.playerData is not { } player)
            return;
        // On reaching zero the key opens once; from the next frame on, the check above returns
        // early.
        timeRemain = TimeRemainFor(player); // a sum of frames would not know that the machine has slept
        if (timeRemain <= 0)
            Show(canFetch: true);
        else
            ShowTime();
    }

    /// <summary>
    /// Cutting the elapsed time to whole seconds rounds the rest up: with an interval of 3600 and
    /// 599.5 seconds gone, 3001 remain.
    /// </summary>
    static int TimeRemainFor(PlayerDataClass player) => TotalTimeSeconds - (int)(Time.Date.UtcDateTime - player.free_supply_date).TotalSeconds;

    /// <summary>
    /// The answer may come after the key is gone, and then no coins are shown.
    /// </summary>
    void Fetch(bool hasSeenAdvert) => NetFreeSupplyModule.Singleton?.RequestFreeSupply(hasSeenAdvert, coins => this.Alive()?.Rain(coins));

    void Show(bool canFetch)
    {
        // Tells a countdown from a spent day, as both come with canFetch false. Callers have
        // checked that there is player data, hence the bare access.
        var isWaiting = !canFetch && timeRemain >= 0 && PlayerData.Singleton.playerData!.free_supply_num < TableReader.DefaultConfig.free_supply_daily_count;
        getText.Object.SetActive(!isWaiting);
        titleText.Object.SetActive(isWaiting);
        timeText.Object.SetActive(isWaiting);
        getText.Key = canFetch ? "FreeSupport_ClickToCollect" : "FreeSupport_CantCollectNow";
        button.IsUsable = canFetch || isWaiting;
        button.Tone = canFetch ? Tone.Green : Tone.Slate;
        SupplyLorry.instance?.Show(isHere: canFetch);
        if (isWaiting)
            ShowTime();
    }

    /// <summary>
    /// Hours are not padded: 3725 seconds read 1:02:05.
    /// </summary>
    void ShowTime() => timeText.Text = $"{timeRemain / 3600}:{timeRemain % 3600 / 60:00}:{timeRemain % 60:00}";

    /// <summary>The coins fly from the key into the purse.</summary>
    void Rain(int coins)
    {
        AlertView.HoldBack(Windfall.Length);
        Windfall.Fly(ScreenPlace.Of(Object) ?? Screen.Size / 2, [(S.coin, coins)]);
    }
}
