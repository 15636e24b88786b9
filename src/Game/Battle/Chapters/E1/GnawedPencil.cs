using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>What the <see cref="Beaver"/> has for lunch: a pencil as tall as itself that stands on its rubber, gnawed to an hourglass. It has noticed just now.</summary>
static class GnawedPencil
{
    /// <summary>All of it above the teeth marks. It turns about the thinnest place.</summary>
    public const string Top = "top of the pencil";

    /// <summary>From its middle to an edge, and how high it is gnawed, in metres.</summary>
    const float Thick = 1.3f, Neck = 2.8f;

    /// <summary>From the thinnest place to the lacquer, and from there to where the tip begins, in metres.</summary>
    const float Bite = 1.35f, Length = 2.8f;

    /// <summary>Degrees by which it has tipped.</summary>
    const float Tilt = 9;

    /// <summary>Where the wood begins, above the lacquer, in metres.</summary>
    static readonly (float Radius, float Height)[] Bare = [(0.84f * Thick, 0), (0.55f * Thick, 0.8f)];

    static readonly Paint Lacquer = new(0xFFC21A, 0.3f, glow: 0.16f), Wood = new(0xFFDCA4, 0.05f, glow: 0.16f), Lead = new(0x3A3348, 0.5f), Rubber = new(0xFF7FA8, 0.05f, glow: 0.16f),
        Tin = new(0x35C2C9, 0.5f, glow: 0.14f), Throat = new(0x7A1B35, 0.2f), Sweat = new(0x2FB4FF, 0.6f, glow: 0.4f);

    /// <summary>It stands at the pen, and looks along z.</summary>
    public static void DrawGnawedPencil(this Pen pen)
    {
        pen.In(Rubber).Lathe(24, (0, -0.3f), (0.9f * Thick, -0.3f), (Thick, 0), (Thick, 0.65f));
        pen.In(Tin).Lathe(24, (Thick, 0.6f), (1.06f * Thick, 0.7f), (1.06f * Thick, 1.1f), (Thick, 1.2f));
        DrawStick(pen, 1.1f, Neck - Bite);
        DrawBitten(pen.At(0, Neck - Bite, 0));
        var top = pen.Piece(Top, at: new(0, Neck, 0)).At(default, turn: new(0, 0, Tilt));
        DrawBitten(top.At(new(0, Bite, 0), turn: new(180, 0, 0)));
        DrawStick(top, Bite, Bite + Length);
        DrawTip(top.At(0, Bite + Length, 0));
        DrawFace(top.At(0, Bite + 0.55f * Length, 0));
    }

    static void DrawStick(Pen pen, float from, float to) =>
        pen.In(Lacquer).Plate([.. from edge in Enumerable.Range(0, 6) let way = MathF.SinCos(MathF.Tau * edge / 6) select Thick * new Vector2(way.Cos, way.Sin)], from, to, chamfer: 0.05f);

    /// <summary>Half of an hourglass, up to its waist.</summary>
    static void DrawBitten(Pen pen)
    {
        DrawBows(pen);
        pen.In(Wood).Lathe(24, Bare[0], Bare[1], (0.25f * Thick, 0.82f * Bite), (0.15f * Thick, Bite));
    }

    static void DrawTip(Pen pen)
    {
        DrawBows(pen);
        pen.In(Wood).Lathe(24, Bare[0], Bare[1], (0.32f * Thick, 1.4f));
        pen.In(Lead).Lathe(18, (0.33f * Thick, 1.4f), (0.06f, 2.05f), (0, 2.07f));
    }

    /// <summary>How the lacquer ends on bare wood: in a bow on each side of the stick.</summary>
    static void DrawBows(Pen pen)
    {
        const int Steps = 36;
        const float Coat = 0.05f; // metres that it lies above the wood
        pen = pen.In(Lacquer);
        var last = (Foot: 0, Head: 0);
        for (var step = 0; step <= Steps; step++)
        {
            var angle = MathF.Tau * step / Steps;
            var outward = new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle));
            var slant = outward + new Vector3(0, 0.4f, 0);
            var side = Thick * MathF.Cos(MathF.PI / 6) / MathF.Cos(angle % (MathF.PI / 3) - MathF.PI / 6); // from the middle of the stick
            var high = 0.38f - 0.24f * MathF.Cos(6 * angle);
            var wood = float.Lerp(Bare[0].Radius, Bare[1].Radius, high / Bare[1].Height);
            var next = (Foot: pen.Corner(side * outward, slant), Head: pen.Corner((wood + Coat) * outward + new Vector3(0, high, 0), slant));
            if (step > 0)
                pen.Quad(last.Head, last.Foot, next.Foot, next.Head);
            last = next;
        }
    }

    /// <summary>It looks at the teeth.</summary>
    static void DrawFace(Pen pen)
    {
        const float Front = 0.9f * Thick;
        foreach (var eye in new[] { -0.68f, 0.68f })
            pen.Along(new(eye, 0.35f, Front - 0.15f), new(0.36f, -0.12f, 1)).Eye(0.7f, pupil: 60, segments: 22);
        pen.In(Throat).Bump(new(0, -0.75f, Front - 0.1f), new(0.4f, 0.5f, 0.24f));
        pen.At(new(-1.85f, 0.9f, 0.2f), turn: new(0, 0, 24), scale: 0.9f).In(Sweat).Drop();
    }
}
