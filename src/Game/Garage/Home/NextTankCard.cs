using Game.Showcase;

namespace Game.Garage.Home;

/// <summary>Shows how far the player is from his next tank, and leads to the levels that bring it. It goes when all are won.</summary>
sealed class NextTankCard : VComponent
{
    public required PictureView Picture { get; init; }
    public required Label Name { get; init; }
    public required Label Count { get; init; }
    public required ProgressBar Bar { get; init; }

    public static UiObject Build(float width) => new("next tank", size: new(width, 118))
    {
        new Panel(),
        new Button(null) { Clicked = static () => HomeSceneController.instance?.GoToStartStandAloneGameView() },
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
        new NextTankCard { Picture = picture, Name = name, Count = count, Bar = bar },
    };

    protected override void OnEnable()
    {
        if (Campaign.Next is not var (chapter, _))
        {
            Object.SetActive(false);
            return;
        }
        var (tank, won, all) = (Campaign.PrizeOf(chapter), Campaign.WonIn(chapter), Campaign.LevelsIn(chapter));
        (Picture.Picture, Name.Key) = (Photographer.Of(tank), $"{tank}");
        Count.Text = Localization.Get("levels_won", won, all);
        (Bar.Value, Bar.Segments) = ((float)won / all, all);
    }
}
