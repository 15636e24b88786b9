using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>It has hopped so high that it is out of its shell, and stands on it in dotted shorts, as large as a house beside a toy. It looks along -z, and
/// leans back, for one looks down on it.</summary>
sealed class TortoiseModel : Model
{
    /// <summary>What hops.</summary>
    public const string Body = "body";

    /// <summary>From the middle of each to its surface, in metres.</summary>
    static readonly Vector3 Head = new(2.05f, 1.75f, 1.7f), Chest = new(1.5f, 1.55f, 1.25f), Shorts = new(1.8f, 1.3f, 1.5f), Shell = new(2.55f, 2.15f, 2.8f);

    static readonly Paint Skin = new(0x9BDD3E, 0.2f, glow: 0.12f), Pale = new(0xD8F28C, 0.1f, glow: 0.2f), Horn = new(0x14805A, 0.3f),
        Rim = new(0xFFCB3C, 0.3f), Orange = new(0xFF8A34, 0.3f), Hollow = new(0x3A2430, 0),
        Cream = new(0xFFF2C0, 0.1f, glow: 0.25f), Seam = new(0xE8C070, 0.1f), Blush = new(0xFF8F8A, 0.1f, glow: 0.2f),
        Cotton = new(0xFFFFFF, 0.05f, glow: 0.3f), Dots = new(0xFF3C96, 0.05f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.9f, Darkest = 0.6f, Zenith = 0.08f, IsOnGround = false };

    protected override void Draw(Pen pen)
    {
        DrawShell(pen.At(new(0.1f, 0.3f, -0.3f), turn: new(0, 197, 0)));
        DrawBody(pen.Piece(Body, at: new(-0.1f, 4.15f, 0.8f)).At(default, turn: new(0, 180, 0)).At(default, turn: new(-40, 0, -7), scale: 0.71f));
    }

    /// <summary>It lies there empty, and shows along z where its neck was. The pen is in the middle of its rim.</summary>
    static void DrawShell(Pen pen)
    {
        const float Neck = 1.05f;
        DrawBack(pen.At(Matrix4x4.CreateScale(Shell)));
        var neck = pen.Along(new(0, 1.15f, 2.6f), new(0, 0.8f, 1));
        neck.In(Rim).Lathe(30, (Neck, -1), (Neck, 0));
        neck.In(Rim).Ring(Neck, 0.2f, segments: 30);
        neck.In(Hollow).Dome(default, Neck, squash: 0.1f, segments: 24);
    }

    /// <summary>It arches along y, and measures by its radius.</summary>
    static void DrawBack(Pen pen)
    {
        const int Rings = 6;
        pen.In(Horn).Lathe(30, [(0, 0), .. from i in Enumerable.Range(0, Rings + 1) let way = MathF.SinCos(MathF.PI / 2 * i / Rings) select (way.Cos, way.Sin)]);
        pen.In(Rim).Ring(1.04f, 0.14f, high: 0.12f);
        DrawPlate(pen);
        for (var i = 1; i < 6; i++) // the neck takes the place of one
            DrawPlate(pen.At(default, turn: new(0, 60 * i, 0)).At(default, turn: new(54, 0, 0)));
    }

    static void DrawPlate(Pen pen) => pen.In(Orange)
        .Plate([.. from corner in Enumerable.Range(0, 6) let way = MathF.SinCos(MathF.PI * corner / 3) select new Vector2(way.Cos, way.Sin) * 0.37f], 0.82f, 1.03f, 0.035f);

    /// <summary>The pen is where its legs begin.</summary>
    static void DrawBody(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 2.2f, 0), Chest, segments: 22);
        pen.At(0, 2.2f, 0).In(Pale).OnFront(Chest, 0, 0).Egg(default, new(1, 0.12f, 1.2f), segments: 18);
        pen.In(Seam).Ball(new(0, 2.15f, 1.36f), 0.13f, segments: 12);
        DrawShorts(pen.At(0, 0.95f, 0));
        DrawLeg(pen, new(0.85f, 0.3f, 0.2f), new(1.1f, -0.7f, 0.8f), new(1.2f, -1.5f, 0.5f), turn: 12);
        DrawLeg(pen, new(-0.85f, 0.3f, 0.2f), new(-1.5f, -0.3f, 0.9f), new(-2, -1, 0.8f), turn: -35);
        DrawArm(pen, new(2.2f, 2.3f, 0.5f), new(3.1f, 2.5f, 0.8f));
        DrawArm(pen, new(-2.2f, 3.1f, 0.5f), new(-3, 4.2f, 0.7f));
        pen.In(Skin).Bolster(14, (new(0, 3, 0), 0.9f), (new(0, 4.4f, 0.2f), 0.78f));
        DrawHead(pen.At(new(0, 4.9f, 0.4f), turn: new(0, 24, 5), scale: 1.1f));
    }

    static void DrawShorts(Pen pen)
    {
        pen.In(Cotton).Egg(default, Shorts, segments: 24);
        foreach (var (x, y) in new[] { (0, 0.4f), (-1.1f, 0.4f), (1.1f, 0.4f), (-0.6f, -0.35f), (0.6f, -0.35f) })
            pen.In(Dots).OnFront(Shorts, x, y).Dome(default, 0.35f, squash: 0.15f, segments: 18);
    }

    /// <param name="turn">Of its foot, in degrees: away from its middle.</param>
    static void DrawLeg(Pen pen, Vector3 hip, Vector3 knee, Vector3 ankle, float turn)
    {
        pen.In(Cotton).Rod(hip, Vector3.Lerp(hip, knee, 0.6f), 0.82f, 0.95f, segments: 24);
        pen.In(Skin).Bolster(14, (hip, 0.6f), (knee, 0.62f), (ankle, 0.58f));
        var foot = pen.At(ankle, turn: new(0, 0, turn));
        foot.In(Skin).Egg(new(0, -0.12f, 0.35f), new(0.85f, 0.48f, 0.95f), segments: 18);
        for (var toe = -1; toe <= 1; toe++)
            foot.In(Cream).Bump(new(0.48f * toe, -0.12f, 1.2f - 0.16f * toe * toe), new(0.24f), segments: 12);
    }

    static void DrawArm(Pen pen, Vector3 elbow, Vector3 hand)
    {
        pen.In(Skin).Bolster(14, (new(MathF.CopySign(1.1f, hand.X), 2.9f, 0.1f), 0.55f), (elbow, 0.52f), (hand, 0.58f));
        var fingers = pen.Along(hand, hand - elbow);
        for (var finger = -1; finger <= 1; finger++)
            fingers.In(Cream).Ball(new(0.42f * finger, 0.6f - 0.12f * finger * finger, 0.1f), 0.23f, segments: 10);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(default, Head, segments: 32);
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(new(0.85f * side, 0.5f, 1), new(-0.08f, -0.14f, 1)).Eye(0.78f, pupil: 54, segments: 24);
            pen.In(Blush).OnFront(Head, 1.55f * side, -0.45f).Dome(default, 0.36f, squash: 0.3f);
        }
        pen.In(Skin).Bump(new(0, -0.14f, 1.45f), new(0.55f, 0.3f, 0.42f));
        pen.OnBothSides(static side => side.In(Hollow).Ball(new(0.18f, -0.04f, 1.8f), 0.07f, segments: 10));
        pen.Laugh(Head, half: 1.05f, height: -0.5f, deep: 0.9f);
    }
}
