namespace Game.Battle.Screens;

/// <summary>One kind of thing that a victory has brought: it drops onto the shelf when its turn has come, and is counted there.</summary>
sealed class Spoil : UiComponent
{
    /// <summary>Units that it falls, and how much it is pressed together by that.</summary>
    const float Drop = 130, Squash = 0.5f;

    Spring height = new(330, 15);
    double start = double.MaxValue;
    bool hasLanded = true;

    public required UiObject Thing { get; init; }
    public required Label Count { get; init; }
    public required Sound Landing { get; init; }

    /// <param name="thing">The name of its icon.</param>
    public static UiObject Build(string thing, float width, Sound landing, out Spoil spoil) => new(thing, size: new(width, 62))
    {
        new("thing", out var icon, Anchor.Left, at: new(4, 0), size: new(50)) { new Icon(thing) },
        new("count", Anchor.To(1, 0.5f) with { Pivot = new(0.5f) }, at: new(-(width - 58) / 2, 0), size: new(width - 58, 40))
        {
            new Label("", TextStyles.Caption) { Size = 29, Shrinks = true }.As(out var count),
            new RollingNumber(),
        },
        new Spoil { Thing = icon, Count = count, Landing = landing }.As(out spoil),
    };

    /// <param name="delay">Seconds until it falls.</param>
    public void Show(int count, float delay)
    {
        Count.Color = Palette.Gold;
        Count.Object.Get<RollingNumber>().Roll(count, delay);
        Count.Object.LocalScale = default; // until it rolls
        (start, hasLanded, Thing.LocalScale) = (Time.RealNow + delay, false, default);
        height.Jump(1);
    }

    /// <summary>It has brought none of this kind.</summary>
    public void ShowNothing(string sign) => (Count.Text, Count.Color) = (sign, Palette.Soft);

    protected override void OnUpdate()
    {
        if (Time.RealNow < start)
            return;
        height.Follow(0, Time.RealDelta);
        if (height.Value <= 0 && !hasLanded)
        {
            hasLanded = true;
            Landing.Play();
        }
        var tall = 1 + MathF.Min(height.Value, 0) * Squash;
        Thing.LocalScale = new(1 / tall, tall, 1);
        Thing.At = Thing.At with { Y = MathF.Max(height.Value, 0) * Drop };
    }
}
