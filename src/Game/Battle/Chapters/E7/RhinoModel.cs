using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>Rhinos are thin behind: this one sticks out its bottom, on whose pants is a target, and looks back over its shoulder at what comes there. Oh no!</summary>
sealed class RhinoModel : Model
{
    const float Large = 1.08f, Lean = 42;

    static readonly Paint Hide = new(0x9C86F2, 0.1f, glow: 0.1f), Cream = new(0xFFF0D2, 0.1f, glow: 0.28f), Ivory = new(0xFFD45E, 0.35f, glow: 0.2f), Pink = new(0xFF8FAE, 0.1f, glow: 0.1f),
        Ink = new(0x2C2440, 0.4f), Mouth = new(0x7A1E3C, 0.1f), Cloth = new(0xFFFFFF, 0.05f, glow: 0.25f), Dots = new(0xFF4F8B, 0.05f, glow: 0.1f);

    /// <summary>The right half of its bottom is so far from its hips.</summary>
    static readonly Vector3 Cheek = new(0.95f, -0.1f, -0.85f);

    static readonly Vector3 Hips = new(-1.1f, 3.8f, 0), Chest = new(1.3f, 5.8f, 0.4f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.1f };

    /// <summary>It leans back, for one looks down on it: on the pen, y is up in the picture, and z leads away from whoever looks.</summary>
    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(-0.6f, 0.6f, -1.8f), turn: new(Lean, 0, 0), scale: Large);
        pen.In(Hide).Bolster(30, (Hips, 1.85f), (Chest, 1.6f));
        DrawPants(pen.Along(Hips, Hips - Chest));
        DrawBottom(pen.At(Hips, turn: new(20, 24, 0)));
        DrawLeg(pen, new(-1.5f, 2.2f, -0.7f), new(-1.5f, 0.4f, -0.9f));
        DrawLeg(pen, new(0.4f, 2.6f, 0.1f), new(1.2f, 0.8f, 0));
        DrawArm(pen, new(1.7f, 4.8f, -0.6f), new(3.1f, 3.7f, -1), new(4.2f, 4, -1.1f));
        DrawHead(pen.At(new(1.45f, 7.8f, -0.5f), turn: new(0, 214, 4), scale: 1.24f));
    }

    /// <summary>Up to its waist, from which y leads away.</summary>
    static void DrawPants(Pen pen)
    {
        const float Radius = 2.05f, Waist = -28;
        pen.In(Cloth).Dome(default, Radius, latitude: Waist, segments: 36);
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(Waist));
        pen.In(Dots).Hoop(new(0, Radius * sine, 0), Vector3.UnitY, Radius * cosine, 0.2f, segments: 36);
    }

    /// <summary>The pen is in the middle of its hips: from there, z leads into it.</summary>
    static void DrawBottom(Pen pen)
    {
        const float Round = 1.68f;
        pen.OnBothSides(static side => side.In(Cloth).Ball(Cheek, Round, segments: 32));
        DrawTarget(pen.At(Cheek with { X = -Cheek.X }).Along(default, new(-0.05f, 0.15f, -1)), Round);
        foreach (var way in new Vector3[] { new(0.05f, 0.1f, -1), new(0.75f, 0.55f, -0.6f), new(0.8f, -0.45f, -0.6f), new(0, 0.9f, -0.5f), new(0, -0.8f, -0.7f) })
            DrawDot(pen.In(Dots).At(Cheek).Along(default, way), Round, 0.34f);
        pen.In(Hide).Bolster(14, (new(0, 1.3f, -1.2f), 0.3f), (new(-0.25f, 1.9f, -1.6f), 0.28f), (new(-0.1f, 2.35f, -1.6f), 0.26f));
        pen.In(Dots).Egg(new(-0.05f, 2.55f, -1.6f), new(0.4f), segments: 18);
    }

    /// <summary>On a ball around the pen, where y leaves it.</summary>
    static void DrawTarget(Pen pen, float ball)
    {
        DrawDot(pen.In(Dots), ball, 1.2f);
        DrawDot(pen.At(0, 0.03f, 0).In(Cloth), ball, 0.84f);
        DrawDot(pen.At(0, 0.06f, 0).In(Dots), ball, 0.46f);
    }

    /// <summary>As <see cref="DrawTarget"/> does.</summary>
    /// <param name="size">From its middle to its rim, in metres.</param>
    static void DrawDot(Pen pen, float ball, float size) => pen.Dome(default, ball + 0.03f, latitude: 90 - float.RadiansToDegrees(size / ball), segments: 24);

    /// <summary>In short pants.</summary>
    static void DrawLeg(Pen pen, Vector3 hip, Vector3 heel)
    {
        pen.In(Hide).Bolster(18, (hip, 0.85f), (heel, 0.8f));
        pen.In(Cloth).Ball(Vector3.Lerp(hip, heel, 0.1f), 1.12f, segments: 24);
        pen.In(Dots).Hoop(Vector3.Lerp(hip, heel, 0.5f), heel - hip, 0.9f, 0.2f, segments: 24);
        var foot = heel + new Vector3(0.35f, -0.35f, -0.1f);
        pen.In(Hide).Egg(foot, new(1.15f, 0.68f, 0.9f), segments: 24);
        foreach (var aside in new[] { -0.5f, 0.1f })
            pen.In(Ivory).Ball(foot + new Vector3(1, -0.12f, aside), 0.32f, segments: 12);
    }

    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 hand)
    {
        pen.In(Hide).Bolster(18, (shoulder, 0.6f), (elbow, 0.58f), (hand, 0.52f));
        var palm = pen.Along(hand, hand - elbow);
        palm.In(Hide).Egg(new(0, 0.25f, 0), new(0.75f, 0.75f, 0.7f), segments: 22);
        for (var nail = -1; nail <= 1; nail++)
            palm.In(Ivory).Ball(new(0.42f * nail, 1 - 0.14f * Math.Abs(nail), -0.1f), 0.27f, segments: 12);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Hide).Egg(default, new(1.9f, 1.6f, 1.45f), segments: 36);
        pen.In(Cream).Egg(new(0, -0.75f, 0.9f), new(1.45f, 0.95f, 1.05f), segments: 32);
        pen.In(Ivory).Bolster(20, (new(0, -0.15f, 1.6f), 0.44f), (new(0, 0.25f, 1.9f), 0.32f), (new(0, 0.75f, 2), 0.14f));
        pen.In(Ivory).Bolster(14, (new(0, 1.25f, 0.95f), 0.32f), (new(0, 1.8f, 1.05f), 0.13f));
        pen.In(Mouth).Bump(new(0, -1.08f, 1.74f), new(0.5f, 0.6f, 0.3f), segments: 24);
        pen.In(Pink).Bump(new(0, -1.28f, 1.88f), new(0.27f, 0.2f, 0.18f), segments: 16);
        pen.OnBothSides(static side =>
        {
            side.In(Ink).Bump(new(0.72f, -0.5f, 1.78f), new(0.13f, 0.17f, 0.12f), segments: 12);
            side.In(Hide).Egg(new(1.4f, 1.5f, -0.1f), new(0.55f, 0.72f, 0.3f), segments: 22);
            side.In(Pink).Bump(new(1.42f, 1.5f, 0.12f), new(0.33f, 0.5f, 0.16f));
        });
        foreach (var side in new[] { -1, 1 }) // both look at what comes
            pen.Along(new(1.06f * side, 0.25f, 0.95f), new(0.04f * side + 0.46f, -0.15f, 1)).Eye(0.72f, pupil: 56);
    }
}
