using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E4;

/// <summary>A real lamp, as high as three tanks are long, whose shade is its face. It leans back to be seen from above, and lays a finger on its lips, for it
/// has seen who hides to the west of it.</summary>
sealed class HushingLampModel : Model
{
    const float Lean = 60;

    /// <summary>Of its shade, in metres: the radius of its lower rim, and how much less that of the upper one is.</summary>
    const float Rim = 2.45f, Taper = 0.4f * Rim;

    /// <summary>How many times as high as others its shade is, to have room for a face; and how high, in metres.</summary>
    const float Tall = 1.24f, Height = 0.92f * Tall * Rim;

    static readonly Paint China = new(0x22BFC9, 0.3f, glow: 0.3f), Glove = new(0xFFFFFF, 0.05f, glow: 0.4f), Blush = new(0xFF7F9C, 0, glow: 0.4f),
        Lip = new(0x8E1F3F, 0.2f), Cord = new(0xFFF0D0, 0.2f, glow: 0.4f), Knob = new(0xFF5C8E, 0.2f, glow: 0.4f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.55f, Zenith = 0.1f };

    /// <summary>For whom it faces, x is to the left.</summary>
    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.3f, 0), turn: new(-Lean, 172, 0)).At(default, turn: new(0, 24, 0)); // it looks along z
        pen.In(China).Lathe(36, (1.4f, -0.3f), (1.45f, 0), (1.2f, 0.35f), (0.5f, 0.6f), (0.34f, 1), (0.3f, 3));
        pen.In(Cord).Rod(new(1.35f, 1.7f, 1), new(1.35f, 3, 1), 0.08f);
        pen.In(Knob).Ball(new(1.35f, 1.5f, 1), 0.34f, segments: 18);
        pen = pen.At(0, 2.8f, 0);
        pen.At(Matrix4x4.CreateScale(1, Tall, 1)).Lampshade(Rim);
        DrawFace(pen);
        pen.In(China).Bolster(14, (new(-0.1f, -1.5f, 0.1f), 0.22f), (new(-2, -2.5f, 0.8f), 0.24f), (new(-0.75f, -0.3f, 2.8f), 0.24f));
        pen.In(Glove).Egg(new(-0.36f, -0.05f, 2.85f), new(0.56f, 0.5f, 0.42f), segments: 20);
        pen.In(Glove).Bolster(14, (new(-0.1f, 0.1f, 2.85f), 0.22f), (new(0.1f, 1.05f, 2.6f), 0.17f));
    }

    /// <param name="pen">In the middle of the lower rim.</param>
    static void DrawFace(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(new(0.84f * side, 1.75f, 1.35f), new(0.3f + 0.12f * side, 0.1f, 1)).Eye(0.78f);
            OnShade(pen, 1.5f * side, 0.75f).In(Blush).Egg(default, new(0.4f, 0.1f, 0.3f), segments: 16);
        }
        OnShade(pen, 0, 0.72f).In(Lip).Egg(default, new(0.46f, 0.12f, 0.42f), segments: 18);
    }

    /// <summary>A pen on the front of the shade, so far to the left and up, whose y leads away from it.</summary>
    static Pen OnShade(Pen pen, float x, float y)
    {
        var radius = Rim - Taper * y / Height;
        var (sine, cosine) = MathF.SinCos(x / radius);
        return pen.Along(new(radius * sine, y, radius * cosine), new(sine, Taper / Height, cosine));
    }
}
