using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>Rhinos are thin behind: this one stands on all fours, has a target on its dotted pants, and an arrow sticks in it. Oh!</summary>
sealed class RhinoModel : Model
{
    const float Large = 1.03f, Lean = 36;

    static readonly Paint Hide = new(0x9C86F2, 0.1f, glow: 0.1f), Cream = new(0xFFF0D2, 0.1f, glow: 0.42f), Ivory = new(0xFFD45E, 0.35f, glow: 0.2f), Pink = new(0xFF8FAE, 0.1f, glow: 0.1f),
        Ink = new(0x2C2440, 0.4f), Mouth = new(0x7A1E3C, 0.1f), Cloth = new(0xFFFFFF, 0.05f, glow: 0.25f), Dots = new(0xFF4F8B, 0.05f, glow: 0.1f);

    /// <summary>From the middle of its pants to their surface, in metres.</summary>
    const float Bottom = 2.4f;

    /// <summary>From the middle of its snout to its surface, in metres.</summary>
    static readonly Vector3 Snout = new(1.55f, 1.2f, 1.2f);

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
        DrawHead(pen.At(new(1.65f, 6.3f, -1.2f), turn: new(-22, 206, -3), scale: 1.24f));
    }

    /// <summary>The pen is in their middle.</summary>
    static void DrawPants(Pen pen)
    {
        const float Waist = -16;
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(Waist));
        var back = pen.Along(default, Hips - Chest);
        back.In(Cloth).Dome(default, Bottom, latitude: Waist, segments: 34);
        back.In(Dots).Hoop(new(0, Bottom * sine, 0), Vector3.UnitY, Bottom * cosine, 0.2f, segments: 28);
        var target = pen.At(default, turn: new(0, -32, 54)); // its y leads out of the pants
        foreach (var (size, paint) in new[] { (1.6f, Dots), (1.25f, Cloth), (0.6f, Dots) })
            DrawDot(target.At(0, 0.06f - 0.04f * size, 0).In(paint), size); // the smaller ones lie on top
        target.At(0, Bottom, 0).Mark("target");
        foreach (var way in new Vector3[] { new(0, 0.55f, -0.85f), new(0.05f, -0.3f, -1), new(-0.55f, -0.55f, -0.7f), new(-0.15f, -0.85f, -0.55f), new(0.1f, 0.98f, -0.2f) })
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

    /// <summary>It looks along z. Its horn is on the tip of its snout, below the eyes.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Hide).Egg(default, new(2, 1.85f, 1.5f), segments: 36);
        var snout = pen.At(0, -1.08f, 0.75f);
        snout.In(Cream).Egg(default, Snout, segments: 34);
        snout.In(Ivory).Bolster(22, (new(0, 0.25f, 1), 0.48f), (new(0, 0.6f, 1.25f), 0.35f), (new(0, 1.1f, 1.25f), 0.15f));
        snout.In(Mouth).OnFront(Snout, 0, -0.52f).Dome(default, 0.46f, squash: 0.25f, segments: 30);
        snout.In(Pink).OnFront(Snout, 0, -0.72f).Dome(default, 0.22f, squash: 0.6f, segments: 18);
        foreach (var side in new[] { -1, 1 })
        {
            snout.In(Ink).OnFront(Snout, 0.72f * side, 0.12f).Dome(default, 0.13f, squash: 0.4f, segments: 12);
            snout.In(Pink).OnFront(Snout, 1.17f * side, -0.32f).Dome(default, 0.32f, squash: 0.3f, segments: 18);
            pen.In(Hide).Egg(new(1.45f * side, 1.75f, -0.2f), new(0.62f, 0.75f, 0.32f), segments: 20);
            pen.In(Pink).Bump(new(1.47f * side, 1.75f, 0.04f), new(0.38f, 0.5f, 0.16f), segments: 16);
            pen.Along(new(0.78f * side, 0.8f, 0.8f), new(-0.12f * side, -0.12f, 1)).Eye(0.88f, pupil: 55);
        }
    }
}
