using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>Rhinos are thin behind: this one stands on all fours, has a target on its dotted pants, and is about to be hit there. Oh no!</summary>
sealed class RhinoModel : Model
{
    const float Large = 1.03f, Lean = 36;

    static readonly Paint Hide = new(0x9C86F2, 0.1f, glow: 0.1f), Cream = new(0xFFF0D2, 0.1f, glow: 0.28f), Ivory = new(0xFFD45E, 0.35f, glow: 0.2f), Pink = new(0xFF8FAE, 0.1f, glow: 0.1f),
        Ink = new(0x2C2440, 0.4f), Mouth = new(0x7A1E3C, 0.1f), Cloth = new(0xFFFFFF, 0.05f, glow: 0.25f), Dots = new(0xFF4F8B, 0.05f, glow: 0.1f);

    /// <summary>From the middle of its pants to their surface, in metres.</summary>
    const float Bottom = 2.4f;

    static readonly Vector3 Hips = new(-2, 4, 0), Chest = new(0.9f, 3.8f, 0);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.1f };

    /// <summary>It leans back, for one looks down on it: on the pen, y is up in the picture, and z leads away from whoever looks.</summary>
    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.6f, -2), turn: new(Lean, 0, 0), scale: Large);
        pen.In(Hide).Bolster(28, (Hips, 2.15f), (Chest, 1.95f));
        DrawPants(pen.At(Hips));
        foreach (var (x, isNear) in new[] { (-2.8f, true), (-1, false), (0.4f, false), (1.8f, true) })
            DrawLeg(pen.At(x, isNear ? 0.6f : 0.95f, isNear ? -0.7f : 0.7f), isNear);
        DrawHead(pen.At(new(1.65f, 6.3f, -1.2f), turn: new(-8, 214, -1), scale: 1.17f));
    }

    /// <summary>The pen is in their middle.</summary>
    static void DrawPants(Pen pen)
    {
        const float Waist = -16;
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(Waist));
        var back = pen.Along(default, Hips - Chest);
        back.In(Cloth).Dome(default, Bottom, latitude: Waist, segments: 34);
        back.In(Dots).Hoop(new(0, Bottom * sine, 0), Vector3.UnitY, Bottom * cosine, 0.2f, segments: 28);
        var target = pen.Along(default, new(-0.72f, 0.12f, -0.7f));
        foreach (var (size, paint) in new[] { (1.35f, Dots), (1, Cloth), (0.55f, Dots) })
            DrawDot(target.At(0, 0.06f - 0.04f * size, 0).In(paint), size); // the smaller ones lie on top
        foreach (var way in new Vector3[] { new(-0.05f, 0.62f, -0.8f), new(-0.5f, 0.88f, -0.3f), new(0.05f, -0.2f, -1), new(-0.2f, -0.75f, -0.7f), new(-0.97f, 0.5f, 0.1f), new(0.1f, 0.98f, -0.2f) })
            DrawDot(pen.Along(default, way).In(Dots), 0.36f);
        pen.In(Hide).Bolster(12, (new(-1.1f, 1.9f, 0), 0.32f), (new(-1.4f, 3, 0), 0.28f), (new(-1.4f, 4, 0), 0.26f)); // its tail stands on end
        pen.In(Dots).Egg(new(-1.4f, 4.3f, 0), new(0.42f, 0.6f, 0.42f), segments: 14);
    }

    /// <summary>On the pants around the pen, where y leaves them.</summary>
    /// <param name="size">From its middle to its rim, in metres.</param>
    static void DrawDot(Pen pen, float size) => pen.Dome(default, Bottom + 0.03f, latitude: 90 - float.RadiansToDegrees(size / Bottom), segments: size < 1 ? 16 : 28);

    /// <summary>The pen is in its foot.</summary>
    /// <param name="hasNails">Those of a leg on the far side would only peep out.</param>
    static void DrawLeg(Pen pen, bool hasNails)
    {
        pen.In(Hide).Bolster(16, (new(0, 2.4f, 0), 0.98f), (default, 0.98f));
        if (hasNails)
            foreach (var x in new[] { -0.25f, 0.45f })
                pen.In(Ivory).Egg(new(x, -0.5f, -0.74f), new(0.34f, 0.3f, 0.28f), segments: 12);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Hide).Egg(default, new(1.9f, 1.6f, 1.45f), segments: 30);
        pen.In(Cream).Egg(new(0, -0.9f, 0.85f), new(1.55f, 1.2f, 1.15f), segments: 26);
        pen.In(Ivory).Bolster(18, (new(0, -0.1f, 1.6f), 0.54f), (new(0, 0.6f, 1.95f), 0.4f), (new(0, 1.5f, 1.9f), 0.13f));
        pen.In(Mouth).Bump(new(0, -1.25f, 1.8f), new(0.54f, 0.6f, 0.26f), segments: 26);
        pen.In(Pink).Bump(new(0, -1.48f, 1.9f), new(0.3f, 0.22f, 0.2f), segments: 14);
        pen.OnBothSides(static side =>
        {
            side.In(Ink).Bump(new(0.85f, -0.62f, 1.78f), new(0.13f, 0.17f, 0.12f), segments: 10);
            side.In(Hide).Egg(new(1.2f, 1.6f, -0.1f), new(0.55f, 0.72f, 0.3f), segments: 18);
            side.In(Pink).Bump(new(1.22f, 1.6f, 0.12f), new(0.33f, 0.5f, 0.16f), segments: 14);
        });
        foreach (var side in new[] { -1, 1 }) // both look at what comes
            pen.Along(new(0.98f * side, 0.3f, 0.95f), new(0.04f * side + 0.3f, -0.08f, 1)).Eye(0.76f, pupil: 56, segments: 26);
    }
}
