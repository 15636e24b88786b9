using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>A koala that rides on a folded sheet of paper with its arms in the air, and laughs. It faces z, and leans back, for one looks down on it.</summary>
sealed class FlyingKoalaModel : Model
{
    /// <summary>The piece that glides: all of it.</summary>
    public const string Flight = "flight";

    /// <summary>Where it flies: a little behind the place that tanks keep clear of, so that one sees all of it.</summary>
    static readonly Vector3 Aloft = new(0.2f, 2.35f, -0.7f);

    /// <summary>Where to, in degrees.</summary>
    const float Course = 48;

    /// <summary>Degrees by which it leans back, and by which it turns from there to whoever begins beside it.</summary>
    const float Lean = 30, Turn = 10;

    /// <summary>To its shadow on the ground, where one sees it beside the plane.</summary>
    static readonly Vector3 Shift = new(-2.7f, 0.06f, 1.1f);

    /// <summary>Metres from the middle of its head to a cheek, to its crown, and to its face.</summary>
    static readonly Vector3 Skull = new(2.3f, 1.95f, 1.75f);

    static readonly Paint Fur = new(0x9C9CBE, 0, glow: 0.18f), Fluff = new(0xFFFFFF, 0, glow: 0.34f), Pink = new(0xFF8FA8, 0, glow: 0.2f), Dark = new(0x2C2434, 0.6f),
        Leather = new(0x7A4028, 0.3f, glow: 0.1f), Brass = new(0xFFC53A, 0.4f, glow: 0.25f), Glass = new(0x8FE4F4, 0.8f, glow: 0.35f),
        Wing = new(0xFFD23E, 0, glow: 0.3f), Crease = new(0xF2A62E, 0, glow: 0.15f), Fold = new(0xD9822B, 0, glow: 0.1f),
        Shadow = new(0x3F8FD2, 0);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        DrawShadow(pen.At(Aloft with { Y = 0 }).At(Shift).At(default, turn: new(0, Course, 0)));
        var flight = pen.Piece(Flight, at: Aloft);
        DrawPlane(flight.At(default, turn: new(0, Course, -14), scale: 0.9f));
        DrawKoala(flight.At(new(0, 0.2f, 0), scale: 0.88f));
    }

    /// <summary>Two wings, and between them the fold by which one throws it. It points along z, and whoever rides it sits at its end.</summary>
    static void DrawPlane(Pen pen)
    {
        Vector3 nose = new(0, 0, 6.5f), keel = new(0, -1.3f, 0);
        pen.OnBothSides(side =>
        {
            Vector3 inner = new(0.9f, 0.1f, 0), crease = new(1.7f, 0.3f, 0), tip = new(4.6f, 1.2f, 0);
            Leaf(side.In(Fold), nose, keel, inner);
            Leaf(side.In(Crease), nose, inner, crease);
            Leaf(side.In(Wing), nose, crease, tip);
        });

        static void Leaf(Pen pen, Vector3 a, Vector3 b, Vector3 c)
        {
            Vector3 down = new(0, -0.11f, 0);
            pen.Convex(0, a, b, c, a + down, b + down, c + down);
        }
    }

    /// <summary>Of the plane, on the ground below it.</summary>
    static void DrawShadow(Pen pen) => pen.In(Shadow).Convex(0, new(0, 0, 6), new(4.2f, 0, 0), new(-4.2f, 0, 0), new(0, -0.03f, 0));

    static void DrawKoala(Pen pen)
    {
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(14, (new(0.8f, 0.8f, 0.3f), 0.8f), (new(1.7f, 0.8f, 1.5f), 0.74f));
            side.At(new(1.95f, 1, 2), turn: new(44, 24, 0)).Paw(0.95f, Fur, Pink);
        });
        var body = pen.At(default, turn: new(-Lean, 0, 0)).At(default, turn: new(0, Turn, -4));
        body.In(Fur).Egg(new(0, 1.4f, 0), new(1.8f, 1.8f, 1.45f), segments: 26);
        body.In(Fluff).Bump(new(0, 1.2f, 0.6f), new(1.35f, 1.35f, 1.05f), segments: 24);
        body.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(14, (new(1.1f, 1.9f, 0.2f), 0.64f), (new(2.3f, 1.7f, 0.5f), 0.62f), (new(3.1f, 2.1f, 0.7f), 0.58f));
            side.At(new(3.4f, 2.4f, 0.8f), turn: new(90, 0, 0)).At(default, turn: new(0, -40, 0)).Paw(0.8f, Fur, Pink);
        });
        DrawHead(body.At(new(0, 4.1f, 0.2f), turn: new(-13, 8, 5), scale: 1.22f));
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Skull, segments: 36);
        pen.Laugh(Skull, half: 1, height: -0.74f, deep: 0.85f);
        pen.In(Dark).Bump(new(0, -0.1f, 1.62f), new(0.48f, 0.62f, 0.42f), segments: 22);
        pen.OnBothSides(static side =>
        {
            side.OnFront(Skull, 1.5f, -0.68f).In(Pink).Dome(default, 0.4f, squash: 0.2f, segments: 18);
            DrawEar(side.At(new(2.35f, 0.95f, -0.1f), turn: new(0, 10, 0)));
        });
        foreach (var eye in new[] { -1.04f, 1.04f })
            pen.Along(new(eye, -0.02f, 1.22f), new(0.2f * eye, 0.02f, 1)).Eye(0.7f, pupil: 52);
        DrawCap(pen);
    }

    /// <summary>Two tufts of fluff, one in the other. It faces z.</summary>
    static void DrawEar(Pen pen)
    {
        var ear = pen.Along(default, Vector3.UnitZ);
        Tuft(ear.In(Fur), 1.5f, 0.55f);
        Tuft(ear.At(0, 0.3f, 0).In(Fluff), 1, 0.4f);

        static void Tuft(Pen pen, float radius, float thick) =>
            pen.Lathe(72, static (angle, _) => 0.92f + 0.14f * MathF.Abs(MathF.Sin(4 * angle)), (radius, 0), (0.88f * radius, 0.65f * thick), (0.5f * radius, 0.95f * thick), (0, thick));
    }

    /// <summary>An aviator's, with the goggles pushed up.</summary>
    static void DrawCap(Pen pen)
    {
        var cap = pen.At(Matrix4x4.CreateScale(Skull * 1.06f)).Along(default, new(0, 1, -0.22f));
        cap.In(Leather).Dome(default, 1, latitude: 18, segments: 40);
        pen.OnBothSides(static side =>
        {
            var lens = side.Along(new(0.72f, 1.35f, 1.28f), new(0.25f, 0.6f, 1));
            lens.In(Brass).Hoop(default, Vector3.UnitY, 0.56f, 0.17f, segments: 24);
            lens.In(Glass).Dome(default, 0.52f, squash: 0.4f, segments: 22);
        });
    }
}
