/*
 * Keeps a card in step with what NextTank.Find returns. While the card is enabled it listens to
 * each of NextTank.Reasons, and a change runs Show, which searches anew, fills the picture, the
 * texts and the bar, and remembers the result in next. A click runs Follow, which goes by that
 * remembered result and does not search again. If nothing is left to find, the card switches
 * itself off.
 */
using Game.Showcase;

namespace Game.Garage.Home;

/// <summary>Shows how far the player is from his <see cref="NextTank"/>. A click leads to the levels that bring it, or puts it on the stand.</summary>
sealed class NextTankCard : VComponent
{
    NextTank next;

    public required PictureView Picture { get; init; }
    public required Label Name { get; init; }
    public required Label Count { get; init; }
    public required ProgressBar Bar { get; init; }
    public required Button Key { get; init; }
    public required ShowTargetTankSkillButton Theatre { get; init; }

    /// <summary>
    /// The card component comes last, since its required properties take the parts that the lines
    /// above it hand out. Texts begin at 142, right of the picture, and end 12 before the right
    /// edge: at a width of 400 they get 246.
    /// </summary>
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
        new("show", Anchor.TopLeft, at: new(6, -6), size: new(38, 38)) { new Button { Icon = "theatre" }, new ShowTargetTankSkillButton().As(out var theatre) },
        new NextTankCard { Picture = picture, Name = name, Count = count, Bar = bar, Key = key, Theatre = theatre },
    };

    protected override void OnCreate() => Key.Clicked = Follow;

    protected override void OnEnable()
    {
        foreach (var key in NextTank.Reasons)
            PlayerData.AddListener(key, OnChanged);
        Show();
    }

    protected override void OnDisable()
    {
        foreach (var key in NextTank.Reasons)
            PlayerData.RemoveListener(key, OnChanged);
    }

    void OnChanged(JsonValue value) => Show();

    void Show()
    {
        if (NextTank.Find() is not { } found)
        {
            Object.SetActive(false);
            return;
        }
        (next, Theatre.tankType) = (found, found.Tank);
        (Picture.Picture, Name.Key, Count.Text) = (Photographer.Of(found.Tank), $"{found.Tank}", found.Words);
        // Tanks from boxes have All = 0 and so no bar; Math.Max then only keeps the division from
        // zero. Three of five victories give 0.6 in five segments, 300 of 1200 coins give 0.25 in
        // a single one.
        Bar.Object.SetActive(found.All > 0);
        (Bar.Value, Bar.Segments) = ((float)found.Done / Math.Max(1, found.All), found.IsWon ? found.All : 1);
    }

    void Follow()
    {
        if (next.IsWon)
            HomeSceneController.instance?.GoToStartStandAloneGameView();
        else
            ShowSingleTankController.instance?.ShowTargetTank(next.Tank);
    }
}
