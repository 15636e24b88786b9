using Game.Battlefield.Scenery;

namespace Game.Battlefield.Stacks;

/// <summary>A thick wooden disc with a round painted rim, of the sort that babies stack by size.</summary>
sealed class DiscModel(int number) : Model
{
    /// <summary>Metres.</summary>
    public const float Height = 0.6f;

    /// <summary>How much narrower each is than the one below it, and how wide the lowest is, in metres.</summary>
    const float Step = 0.16f, Widest = 2.85f;

    const int Segments = 40;

    static readonly uint[] Colors = [0xFF6FAE, 0xFFCB36, 0x1FBF94, 0x2E94F0, 0x8C52E0];

    public static int Count => Colors.Length;

    public static float RadiusOf(int number) => Widest - number * Step;

    protected override void Draw(Pen pen)
    {
        const float Edge = Height / 2;
        var (radius, paint) = (RadiusOf(number), new Paint(Colors[number], 0.35f, glow: 0.12f));
        var rim = from step in Enumerable.Range(-3, 7)
                  let bend = MathF.SinCos(MathF.PI / 6 * step)
                  select (radius - Edge + Edge * bend.Cos, Edge + (Edge - 0.01f) * bend.Sin);
        pen.In(paint).Lathe(Segments, [(0, 0.01f), .. rim, (radius - 0.42f, Height - 0.01f)]);
        pen.In(new Paint(0xDDB27C, 0.1f)).Shaded(static (place, color) => color * (0.93f + 0.1f * Noise.Pick((int)(new Vector2(place.X, place.Z).Length() * 7), 5)))
            .Lathe(Segments, (radius - 0.42f, Height - 0.01f), (radius - 0.46f, Height - 0.04f), (radius * 0.7f, Height - 0.04f), (radius * 0.4f, Height - 0.04f), (0, Height - 0.04f));
        pen.At(0, Height - 0.03f, 0).In(paint).Star(radius * 0.45f);
    }
}
