using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8;

/// <summary>A birthday cake of two storeys that a fork is coming for: it screams, and waves a white flag. It leans back, for one looks down on it. Its origin is at its back.</summary>
sealed class WorriedCakeModel : Model
{
    /// <summary>Metres: what it fills of the ground ahead of its origin, and where a paw takes hold of it.</summary>
    public static readonly Vector3 Size = new(5.6f, 4, 4.9f), Top = new(0, 4, 2);

    /// <summary>The piece that is the hand with a flag.</summary>
    public const string Flag = "flag";

    /// <summary>Metres: from its middle to the rim of each storey, and how high they are.</summary>
    const float Lower = 3.1f, Upper = 2.1f, LowerHeight = 3.7f, UpperHeight = 1.5f;

    const float Lean = 55, Shy = 9, Large = 0.74f;

    static readonly Paint Icing = new(0xFF5FA8, 0.15f, glow: 0.25f), Cream = new(0xFFFFFF, 0.1f, glow: 0.3f), Plate = new(0xFFDE4A, 0.2f, glow: 0.3f), Blush = new(0xFF2F86, 0.05f, glow: 0.1f),
        Line = new(0x3A1430, 0.2f), Mouth = new(0x8E1F3F, 0.1f), Tongue = new(0xFF7F9C, 0.25f, glow: 0.2f), Stick = new(0xFFC22E, 0.2f, glow: 0.2f), Flame = new(0xFFB224, 0, glow: 1);
    static readonly Paint[] Wax = [.. new uint[] { 0x8A54E8, 0x18B8B0, 0x8A54E8 }.Select(static rgb => new Paint(rgb, 0.2f, glow: 0.15f))];

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.7f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 1.9f, -3.9f), turn: new(0, 180, 0), scale: Large).At(default, turn: new(-Lean, 0, 0)).At(default, turn: new(0, 0, Shy));
        pen.In(Plate).Lathe(40, (3.5f, -0.2f), (3.8f, 0), (2.9f, 0.02f));
        DrawStorey(pen, Lower, LowerHeight, drips: 12);
        DrawFace(pen.At(new(0, 1.75f, 0), turn: new(0, 16, 0)));
        var upper = pen.At(new(0, LowerHeight, 0), turn: new(0, 8, 0));
        DrawStorey(upper, Upper, UpperHeight, drips: 9);
        for (var i = 0; i < Wax.Length; i++)
            DrawCandle(upper.At(1.15f * (i - 1), UpperHeight, i == 1 ? -0.2f : 0.15f), Wax[i]);
        var (empty, full) = (new Vector3(4.5f, 3.8f, 1.5f), new Vector3(-4.1f, 3.5f, 1.3f)); // hands up!
        DrawArm(pen, elbow: new(4.1f, 1.9f, 1.3f), empty);
        DrawGlove(pen.At(empty, turn: new(0, 0, -6)));
        DrawArm(pen, elbow: new(-3.9f, 1.7f, 1.3f), full);
        var waving = pen.Piece(Flag, at: full).At(default, turn: new(0, 0, 8), scale: Large);
        DrawFlag(waving);
        DrawGlove(waving);
    }

    /// <summary>With pearls of cream round its foot, and more cream that runs down from its top.</summary>
    static void DrawStorey(Pen pen, float radius, float height, int drips)
    {
        pen.In(Icing).Lathe(40, (radius, 0), (radius, height - 0.2f));
        pen.In(Cream).Lathe(40, (radius + 0.14f, height - 0.18f), (radius - 0.02f, height + 0.02f), (radius - 0.3f, height + 0.1f), (0, height + 0.12f));
        DrawDrips(pen.In(Cream).At(0, height, 0), radius, drips);
        var pearls = (int)(radius * 6);
        for (var i = 0; i < pearls; i++)
            if (MathF.SinCos(MathF.Tau * i / pearls) is var way && way.Sin > -0.1f) // nobody sees the others
                pen.In(Cream).Ball(new((radius + 0.1f) * way.Cos, 0.14f, (radius + 0.1f) * way.Sin), 0.32f, segments: 12);
    }

    /// <summary>All in one skirt, whose hem goes up and down. Every third drip is a long one.</summary>
    static void DrawDrips(Pen pen, float radius, int drips)
    {
        const int Steps = 6; // for each
        int[] last = [];
        for (var i = 0; i <= drips * Steps; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * i / (drips * Steps));
            var length = 0.21f + (i / Steps % 3 == 0 ? 0.58f : 0.34f) * MathF.Sqrt(MathF.Sin(MathF.PI * (i % Steps) / Steps));
            int[] next = [Corner(0.13f, 0.12f, up: 0.5f), Corner(0.2f, 0.7f * length + 0.18f, up: 0), Corner(0.13f, length + 0.15f, up: -0.7f), Corner(-0.02f, length + 0.2f, up: -1)];
            for (var row = 0; last.Length > 0 && row + 1 < next.Length; row++)
                pen.Quad(last[row], last[row + 1], next[row + 1], next[row]);
            last = next;

            int Corner(float away, float below, float up) => pen.Corner(new((radius + away) * cosine, -below, (radius + away) * sine), new Vector3(cosine, up, sine).Normalised());
        }
    }

    static void DrawArm(Pen pen, Vector3 elbow, Vector3 hand) =>
        pen.In(Icing).Bolster(12, (elbow * new Vector3(0.75f, 0.95f, 0.85f), 0.4f), (elbow, 0.4f), (hand, 0.36f));

    /// <summary>With its fingers spread.</summary>
    /// <param name="pen">At its wrist.</param>
    static void DrawGlove(Pen pen)
    {
        pen = pen.At(0, 0.15f, 0.1f).In(Cream);
        pen.Egg(default, new(0.62f, 0.6f, 0.42f), segments: 18);
        foreach (var turn in new[] { -66, -22, 22, 66 })
            pen.At(default, turn: new(0, 0, turn)).Egg(new(0, 0.72f, 0), new(0.24f, 0.42f, 0.25f), segments: 12);
    }

    /// <param name="pen">Where its stick is held.</param>
    static void DrawFlag(Pen pen)
    {
        const float Wide = 2.15f, High = 1.7f, Top = 2.9f;
        pen.In(Stick).Rod(new(0, -0.9f, 0), new(0, Top + 0.1f, 0), 0.13f);
        pen.At(new(0, Top, 0), turn: new(90, 0, 0)).Drape(Cream, 10, 2, static (along, below) =>
            new(Wide * (along - 1), 0.05f * MathF.Sin(7 * along), High * below + 0.14f * MathF.Sin(6 * along)));
    }

    /// <param name="pen">In the middle of the storey, at the height of the eyes.</param>
    static void DrawFace(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(On(side * 0.95f, 0.6f, -0.1f), new(0.75f, -0.1f, 1)).Eye(0.88f, pupil: 54);
            pen.In(Line).Bolster(10, (On(side * 0.5f, 1.85f, 0.4f), 0.14f), (On(side, 1.7f, 0.45f), 0.15f), (On(side * 1.55f, 1.25f, 0.35f), 0.11f));
            var cheek = On(side * 1.72f, -0.45f, 0);
            pen.Along(cheek, cheek with { Y = 0 }).In(Blush).Egg(default, new(0.33f, 0.12f, 0.33f), segments: 16);
        }
        var mouth = pen.At(On(0, -0.74f, 0));
        mouth.In(Line).Egg(default, new(0.92f, 0.67f, 0.2f), segments: 24);
        mouth.In(Mouth).Egg(new(0, 0, 0.06f), new(0.8f, 0.56f, 0.2f), segments: 24);
        mouth.In(Tongue).Egg(new(0, -0.3f, 0.14f), new(0.48f, 0.24f, 0.16f), segments: 16);

        // So far along the icing, up, and away from it.
        static Vector3 On(float x, float y, float away) => new((Lower + away) * MathF.Sin(x / Lower), y, (Lower + away) * MathF.Cos(x / Lower));
    }

    static void DrawCandle(Pen pen, Paint wax)
    {
        pen.In(wax).Lathe(14, (0.3f, 0), (0.3f, 1.15f), (0, 1.2f));
        foreach (var height in new[] { 0.25f, 0.7f })
            pen.In(Cream).At(0, height, 0).Lathe(14, (0.3f, 0), (0.33f, 0.06f), (0.33f, 0.2f), (0.3f, 0.26f));
        pen.At(0, 1.15f, 0).In(Flame).Lathe(16, (0.05f, 0), (0.36f, 0.25f), (0.41f, 0.45f), (0.27f, 0.85f), (0, 1.35f));
    }
}
