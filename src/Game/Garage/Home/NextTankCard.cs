using Game.Net;
using Game.Showcase;

namespace Game.Garage.Home;

/// <summary>
/// Shows how far the player is from his next tank, and leads to the levels that bring it. When all are won it is the cheapest one that he can buy for coins,
/// and a click puts that on the stand.
/// </summary>
sealed class NextTankCard : VComponent
{
    static readonly string[] Reasons = [S.coin, S.tank];

    TankType next;

    public required PictureView Picture { get; init; }
    public required Label Name { get; init; }
    public required Label Count { get; init; }
    public required ProgressBar Bar { get; init; }
    public required Button Key { get; init; }

    public static UiObject Build(float width) => new("next tank", size: new(width, 118))
    {
        new Panel(),
        new Button(null).As(out var key),
        new("picture", Anchor.Left, at: new(6, 2), size: new(130, 98)) { new PictureView().As(out var picture) },
        new("what", Anchor.TopLeft, at: new(142, -14), size: new(width - 154, 20))
        {
            new Label { Key = "next_tank", Style = TextStyles.Detail, Align = Anchor.Left, Shrinks = true },
        },
        new("name", Anchor.TopLeft, at: new(142, -34), size: new(width - 154, 28))
        {
            new Label("", TextStyles.Caption) { Size = 20, Align = Anchor.Left, Shrinks = true }.As(out var name),
        },
        new("count", Anchor.BottomLeft, at: new(142, 30), size: new(width - 154, 20))
        {
            new Label("", TextStyles.Detail) { Align = Anchor.Left, Shrinks = true }.As(out var count),
        },
        new("bar", Anchor.BottomLeft, at: new(142, 14), size: new(width - 156, 14)) { new ProgressBar { Tone = Tone.Yellow }.As(out var bar) },
        new NextTankCard { Picture = picture, Name = name, Count = count, Bar = bar, Key = key },
    };

    protected override void OnCreate() => Key.Clicked = Follow;

    protected override void OnEnable()
    {
        foreach (var key in Reasons)
            PlayerData.AddListener(key, OnChanged);
        Show();
    }

    protected override void OnDisable()
    {
        foreach (var key in Reasons)
            PlayerData.RemoveListener(key, OnChanged);
    }

    void OnChanged(JsonValue value) => Show();

    void Show()
    {
        if (Campaign.Next is var (chapter, _))
        {
            var (won, all) = (Campaign.WonIn(chapter), Campaign.LevelsIn(chapter));
            Show(Campaign.PrizeOf(chapter), Localization.Get("levels_won", won, all), won, all);
            Bar.Segments = all;
        }
        else if (NextForCoins is { } row)
        {
            var coins = Math.Min(PlayerData.Singleton.GetInt(S.coin), row.unlock_amount);
            Show((TankType)row.id, Localization.Get("coins_saved", Numerals.Of(coins), Numerals.Of(row.unlock_amount)), coins, row.unlock_amount);
            Bar.Segments = 1;
        }
        else
            Object.SetActive(false);
    }

    void Show(TankType tank, string count, int done, int all) =>
        (next, Picture.Picture, Name.Key, Count.Text, Bar.Value) = (tank, Photographer.Of(tank), $"{tank}", count, (float)done / all);

    /// <summary>The cheapest tank that the player lacks and can buy for coins.</summary>
    static TankPropertiesTableData? NextForCoins => TableReader.TankPropertiesTable.Values
        .Where(static row => row.unlock_type == S.coin && CommonTool.IsInGame((TankType)row.id) && !PlayerData.Singleton.IfHasTank((TankType)row.id))
        .MinBy(static row => row.unlock_amount);

    void Follow()
    {
        if (Campaign.Next != null)
            HomeSceneController.instance?.GoToStartStandAloneGameView();
        else
            ShowSingleTankController.instance?.ShowTargetTank(next);
    }
}
