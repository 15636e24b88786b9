using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>It sits on its bottom, where rhinos are thin, waves, and holds a shield against what comes flying.</summary>
sealed class RhinoModel : Model
{
    const float Large = 1.36f, Lean = 42;

    static readonly Paint Hide = new(0x5B93F2, 0.1f, glow: 0.08f), Pale = new(0xC4DAFF, 0.1f, glow: 0.1f), Ivory = new(0xFFE08C, 0.35f, glow: 0.2f), Pink = new(0xFF8FAE, 0.1f, glow: 0.1f), Ink = new(0x2C2440, 0.4f),
        White = new(0xFFFFFF, 0.2f, glow: 0.2f), Ring = new(0xFF4F8B, 0.2f, glow: 0.12f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 180, 0), scale: Large);
        pen.OnBothSides(static side =>
        {
            side.In(Hide).Bolster(16, (new(0.85f, 0.85f, 0.1f), 0.85f), (new(1.5f, 0.75f, 1.6f), 0.72f));
            DrawFoot(side.At(new(1.55f, 0.85f, 1.9f), turn: new(-30, 8, -8)));
        });
        DrawBody(pen.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)));
    }

    /// <summary>Its sole looks along z, and its toes are on top.</summary>
    static void DrawFoot(Pen pen)
    {
        pen.In(Hide).Egg(default, new(0.88f, 0.88f, 0.55f), segments: 20);
        pen.In(Pale).Egg(new(0, -0.15f, 0.35f), new(0.55f, 0.48f, 0.28f), segments: 14);
        for (var toe = -1; toe <= 1; toe++)
            pen.In(Ivory).Egg(new(0.46f * toe, 0.68f - 0.16f * Math.Abs(toe), 0.32f), new(0.21f, 0.23f, 0.2f), segments: 10);
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Hide).Bolster(28, (new(0, 0.95f, 0), 1.65f), (new(0, 2.2f, 0), 1.3f));
        pen.In(Pale).Egg(new(0, 0.95f, 0.6f), new(1.15f, 1.2f, 1.2f), segments: 28);
        DrawArm(pen, new(1.1f, 2, 0.2f), new(2, 1.7f, 0.5f), new(2.55f, 2.35f, 0.8f));
        DrawArm(pen, new(-1.1f, 2, 0.2f), new(-1.9f, 1.6f, 0.6f), new(-2.3f, 1.7f, 1.1f));
        DrawShield(pen.Along(new(-2.5f, 1.75f, 1.5f), new(-0.1f, 0.15f, 1)));
        DrawHead(pen.At(new(0, 4, 0.25f), turn: new(0, -24, 4), scale: 1.1f));
    }

    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 hand)
    {
        pen.In(Hide).Bolster(14, (shoulder, 0.6f), (elbow, 0.52f), (hand, 0.48f));
        DrawFoot(pen.At(hand + new Vector3(0, 0.2f, 0.2f), scale: 0.7f));
    }

    /// <summary>It bulges along y.</summary>
    static void DrawShield(Pen pen)
    {
        const float Radius = 1.15f;
        var bulge = pen.At(Matrix4x4.CreateScale(Radius, 0.3f * Radius, Radius));
        foreach (var (latitude, size, paint) in new[] { (0, 1, White), (40, 1.03f, Ring), (58, 1.06f, White), (73, 1.09f, Ring) })
            bulge.In(paint).Dome(default, size, latitude, segments: 44);
        pen.In(Ring).Hoop(default, Vector3.UnitY, Radius, 0.14f, segments: 44);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Hide).Egg(default, new(1.75f, 1.5f, 1.4f), segments: 40);
        pen.In(Pale).Egg(new(0, -0.75f, 1), new(1.4f, 0.9f, 1.05f), segments: 36);
        pen.In(Ivory).Bolster(20, (new(0, -0.15f, 1.75f), 0.5f), (new(0, 0.5f, 2.1f), 0.33f), (new(0, 1.25f, 2.05f), 0.1f));
        pen.In(Ivory).Bolster(14, (new(0, 1.1f, 0.95f), 0.32f), (new(0, 1.85f, 1.15f), 0.08f));
        pen.In(Ink).Tube(0.07f, [.. Enumerable.Range(-5, 11).Select(static i => new Vector3(0.13f * i, 0.02f * i * i - 1.2f, 1.97f - 0.012f * i * i))]);
        pen.OnBothSides(static side =>
        {
            side.In(Ink).Egg(new(0.68f, -0.5f, 1.87f), new(0.13f, 0.18f, 0.12f), segments: 14);
            side.In(Pink).Egg(new(1.4f, -0.25f, 0.95f), new(0.34f, 0.25f, 0.3f), segments: 16);
            side.In(Hide).Egg(new(1.3f, 1.4f, -0.1f), new(0.46f, 0.66f, 0.3f), segments: 22);
            side.In(Pink).Egg(new(1.32f, 1.4f, 0.12f), new(0.27f, 0.45f, 0.16f), segments: 18);
            side.Along(new(0.92f, 0.38f, 1), new(0.08f, 0.06f, 1)).Eye(0.54f);
        });
    }
}
