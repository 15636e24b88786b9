namespace Game.Battle.Lessons;

/// <summary>How much of a step is done, on a badge at the end of its <see cref="StepBanner"/>.</summary>
sealed class StepCount : UiComponent
{
    /// <summary>It jumps apart from its banner.</summary>
    const ushort Own = 1;

    public required Label Text { get; init; }
    public required VScale Jump { get; init; }

    public static UiObject Build(out StepCount count) => new("count", Anchor.Right with { Pivot = new(0.5f) }, at: new(30, 0), size: new(72, 46))
    {
        new VScale { group = Own, from = new(1.6f), duration = 0.3f, animationCurve = Ease.Spring }.As(out var jump),
        new Box(Tone.Yellow.Chip, 23),
        new("text") { new Label("", TextStyles.MainKey) { Size = 24 }.As(out var text) },
        new StepCount { Text = text, Jump = jump }.As(out count),
    };

    public void Show(int done, int all) => Show($"{done}/{all}");

    public void Show(int left) => Show($"{left}");

    void Show(string text)
    {
        Text.Text = text;
        Jump.SetPercent(0);
        Jump.Play(true);
    }
}
