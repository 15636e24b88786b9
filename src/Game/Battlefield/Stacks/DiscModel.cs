using Game.Battlefield.Scenery;

namespace Game.Battlefield.Stacks;

/// <summary>A thick wooden disc with a painted rim, of the sort that babies stack by size.</summary>
sealed class DiscModel(int number) : Model
{
    /// <summary>Metres.</summary>
    public const float Height = 0.6f;

    /// <summary>How much narrower each is than the one below it, and how wide the lowest is, in metres.</summary>
    const float Step = 0.16f, Widest = 2.85f;

    const int Segments = 64;

    static readonly uint[] Colors = [0xC9473C, 0xDE8A35, 0xE6BE45, 0x5E9F63, 0x4E86B4];

    public static int Count => Colors.Length;

    public static float RadiusOf(int number) => Widest - number * Step;

    protected override void Draw(Pen pen)
    {
        const float Edge = 0.14f;
        var (radius, paint) = (RadiusOf(number), new Paint(Colors[number], 0.2f));
        pen.In(paint).Lathe(Segments, (0, 0.01f), (radius - Edge, 0.01f), (radius, Edge), (radius, Height - Edge), (radius - Edge, Height - 0.01f), (radius - 0.42f, Height - 0.01f));
        pen.In(new Paint(0xDDB27C, 0.1f)).Shaded(static (place, color) => color * (0.93f + 0.1f * Noise.Pick((int)(new Vector2(place.X, place.Z).Length() * 7), 5)))
            .Lathe(Segments, (radius - 0.42f, Height - 0.01f), (radius - 0.46f, Height - 0.04f), (radius * 0.7f, Height - 0.04f), (radius * 0.4f, Height - 0.04f), (0, Height - 0.04f));
        pen.At(0, Height - 0.03f, 0).In(paint).Star(radius * 0.45f);
    }
}
