namespace Game.Workshop.Online.Landmarks;

/// <summary>A marshmallow in dark glasses, four metres tall, who leans back in the sun with his arms behind his head, and is tanned on top. He hasn't seen yet
/// what is being toasted beside him.</summary>
sealed class SunbatherModel : Model
{
    /// <summary>Half of his width and of his height, in metres.</summary>
    const float Wide = 1.75f, High = 1.5f;

    /// <summary>Degrees by which he leans back.</summary>
    const float Lean = 58;

    /// <summary>Degrees by which he turns to whoever begins beside him.</summary>
    const float Aside = 12;

    const float Size = 0.88f;

    static readonly Paint Sugar = new(0xFFFBF2, 0.1f, glow: 0.25f), Dark = new(0x35203F, 0.6f), Shine = new(0xFFFFFF, 0.1f, glow: 0.5f), Blush = new(0xFF8FBE, 0.1f, glow: 0.15f),
        Frame = new(0xFF6FA6, 0.3f, glow: 0.1f);

    static readonly Color Tan = Color.Hex(0xE9A552);

    protected override Baking Baking => Baking.Toy;

    /// <summary>He looks against z, as all do who lie before the nearer edge of a map.</summary>
    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 1.5f, 0), turn: new(0, 180 + Aside, 0), scale: Size).At(default, turn: new(-Lean, 0, 0));
        pen.In(Sugar).Shaded(static (at, white) => Color.Lerp(white, Tan, Math.Clamp(1.6f * (at.Y / High - 0.45f), 0, 1)))
            .Lathe(36, (0, -High), (0.82f * Wide, -High), (0.95f * Wide, -0.9f * High), (Wide, -0.7f * High), (Wide, 0.7f * High),
                (0.95f * Wide, 0.9f * High), (0.82f * Wide, High), (0, High));
        pen.OnBothSides(static side =>
        {
            side.In(Sugar).Bolster(14, (new(1.5f, -0.3f, 0.2f), 0.42f), (new(2.7f, 0.25f, 0), 0.4f), (new(1.5f, 1.1f, -0.7f), 0.42f)); // a hand behind his head
            side.In(Sugar).Bolster(14, (new(0.75f, -1.3f, 0.2f), 0.5f), (new(0.95f, -2, 1), 0.46f), (new(0.95f, -2.35f, 1.2f), 0.55f));
            side.In(Blush).Ball(On(1.25f, -0.25f) * 0.96f, 0.3f, segments: 14);
            DrawGlass(side.Along(On(0.72f, 0.45f), On(0.72f, 0)));
        });
        pen.In(Frame).Tube(0.12f, [.. from step in Enumerable.Range(-3, 7) select On(0.12f * step, 0.58f)]);
        pen.In(Dark).Tube(0.1f, [.. from step in Enumerable.Range(-5, 11) let part = step / 5f select On(0.62f * part, -0.72f + 0.28f * part * part)]);
    }

    /// <param name="pen">Where it sits on his face, which lies along y there.</param>
    static void DrawGlass(Pen pen)
    {
        pen.In(Frame).Egg(default, new(0.76f, 0.2f, 0.62f), segments: 28);
        pen.In(Dark).Egg(new(0, 0.1f, 0), new(0.62f, 0.2f, 0.48f), segments: 28);
        pen.In(Shine).Egg(new(-0.2f, 0.27f, -0.16f), new(0.16f, 0.06f, 0.1f), segments: 12);
    }

    /// <summary>A place on his front.</summary>
    static Vector3 On(float x, float y) => new(x, y, MathF.Sqrt(Wide * Wide - x * x));
}
