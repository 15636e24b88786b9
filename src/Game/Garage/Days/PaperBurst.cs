namespace Game.Garage.Days;

/// <summary>Coloured paper that flies up from a thing on the interface, and flutters down: <c>PaperBurst.From(door)</c>.</summary>
sealed class PaperBurst : Graphic
{
    /// <summary>Units a second, and in its square; and the share of its speed that a scrap loses in a second.</summary>
    const float Speed = 620, Gravity = 900, Drag = 2.2f;

    /// <summary>Seconds.</summary>
    const float Length = 1.5f;

    static readonly Color[] Paper = [Color.Hex(0xE5482F), Color.Hex(0xFFD04A), Color.Hex(0x2E9BF0), Color.Hex(0x52C865), Color.Hex(0xFFF1D6), Color.Hex(0xFF6FB0)];

    readonly (Vector2 Way, float Turns, Color Color)[] scraps;
    float age;

    PaperBurst(int count) => scraps = [.. Enumerable.Range(0, count).Select(static i =>
    {
        var (sine, cosine) = MathF.SinCos(Chance.Between(0.12f, 0.88f) * MathF.PI);
        return (new Vector2(cosine, sine) * Speed * Chance.Between(0.35f, 1), Chance.Between(-14f, 14), Paper[i % Paper.Length]);
    })];

    /// <param name="count">Scraps.</param>
    public static void From(UiObject thing, int count = 36)
    {
        if (thing.Canvas is not { } canvas)
            return;
        canvas.Rect.Add(new UiObject("paper", at: ScreenPlace.On(canvas, thing)) { new PaperBurst(count) });
    }

    protected override void OnUpdate()
    {
        age += Time.RealDelta;
        if (age > Length)
            Object.Destroy();
    }

    protected override void Paint(Brush brush)
    {
        var (far, fade) = ((1 - MathF.Exp(-Drag * age)) / Drag, Math.Clamp((Length - age) * 3, 0, 1));
        foreach (var (way, turns, color) in scraps)
        {
            var place = way * far - new Vector2(0, Gravity * age * age * 0.35f);
            var (sine, cosine) = MathF.SinCos(turns * age);
            var (along, across) = (new Vector2(cosine, sine) * 8, new Vector2(-sine, cosine) * 5 * MathF.Cos(turns * 1.7f * age));
            brush.Quad(place - along - across, place + along - across, place + along + across, place - along + across, color.Fade(fade));
        }
    }
}
