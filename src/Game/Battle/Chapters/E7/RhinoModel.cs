/*
 * Draws a reclining rhino out of simple solids, in frames nested in one another. Draw sets up the
 * whole figure and does the legs; DrawBody works in a frame that leans back, and DrawHead in one
 * within that, so arms and head follow the body's lean while the legs don't. Body, Skull and Snout
 * are half sizes that shape the eggs and also place details on their surfaces.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>A doughnut is stuck on the greater horn of this one: it squints up at it, and is glad. It leans back, for one looks down on it.</summary>
sealed class RhinoModel : Model
{
    /// <summary>In metres.</summary>
    public static readonly Vector3 Size = new(7, 4, 6.5f);

    const float Lean = 44;

    static readonly Paint Hide = new(0x9C86F2, 0.1f, glow: 0.1f), Cream = new(0xFFF0D2, 0.1f, glow: 0.42f), Ivory = new(0xFFD45E, 0.35f, glow: 0.2f), Pink = new(0xFF8FAE, 0.1f, glow: 0.1f),
        Ink = new(0x2C2440, 0.4f), Cloth = new(0xFFFFFF, 0.05f, glow: 0.25f), Dots = new(0xFF4F8B, 0.05f, glow: 0.1f);

    /// <summary>Metres from the middle of its body, its head and its snout to their sides, tops and fronts.</summary>
    static readonly Vector3 Body = new(2.2f, 2, 1.65f), Skull = new(2.1f, 1.75f, 1.5f), Snout = new(1.65f, 1.1f, 1.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.55f, Zenith = 0.06f };

    protected override void Draw(Pen pen)
    {
        // The mirrored z makes 1.6 here 1.6 m towards -z of the model. Size is a constant of its
        // own and does not follow this scale.
        var rhino = pen.At(Matrix4x4.CreateScale(1, 1, -1)).At(new(0, 0, 1.6f), turn: new(0, -10, 0), scale: 1.05f); // as one sees it: x to the right, z to whoever looks
        rhino.OnBothSides(static side =>
        {
            side.In(Cloth).Bolster(16, (new(0.9f, 0.95f, 0), 1), (new(1.35f, 0.95f, 0.7f), 1));
            // Each dot is the cap of a ball of 1.04 round the axis of the trouser leg, whose
            // radius is 1, so it stands 0.04 out of the cloth.
            foreach (var way in new Vector3[] { new(-0.45f, 1, 0.05f), new(0.5f, 1, 0.2f) })
                side.Along(new(1.3f, 0.95f, 0.6f), way).In(Dots).Dome(default, 1.04f, latitude: 74, segments: 16);
            side.In(Hide).Bolster(16, (new(1.2f, 0.9f, 0.5f), 0.86f), (new(1.75f, 0.9f, 1.6f), 0.86f));
            DrawFoot(side.At(new(1.85f, 1.05f, 1.9f), turn: new(38, 14, 0), scale: 1.02f));
        });
        DrawBody(rhino.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)));
    }

    /// <summary>It shows its sole along y, with its toes towards -z.</summary>
    static void DrawFoot(Pen pen)
    {
        pen.In(Hide).Egg(default, new(1, 0.62f, 1), segments: 26);
        // Scaling comes first, so the shift keeps its full length. The pad's top is at 0.5 + 0.2 =
        // 0.7, just above the foot's 0.62.
        pen.At(Matrix4x4.CreateScale(0.55f, 0.2f, 0.5f) * Matrix4x4.CreateTranslation(0, 0.5f, 0.2f)).In(Pink).Dome(default, 1, segments: 24);
        foreach (var (x, z) in new[] { (-0.6f, -0.62f), (0, -0.86f), (0.6f, -0.62f) })
            pen.In(Ivory).Along(new(x, 0.2f, z), new(x, 1, z)).Dome(default, 0.31f, latitude: -40, segments: 14);
    }

    static void DrawBody(Pen pen)
    {
        const float Waist = -15;
        var body = pen.At(0, 1.6f, -0.2f);
        body.In(Hide).Egg(default, Body, segments: 28);
        body.In(Cream).Bump(new(0, 0.45f, 0.34f), new(1.55f, 1.3f, 1.5f), segments: 28);
        // Here y leads down, so latitude 15 on this unit ball is 15 degrees below the body's
        // middle. The waistband uses the same angle: sin 15° = 0.26, times 2 * 1.04, puts it 0.54
        // below the middle.
        var pants = body.At(Matrix4x4.CreateScale(Body * 1.04f)).Along(default, -Vector3.UnitY);
        pants.In(Cloth).Dome(default, 1, latitude: -Waist, segments: 28);
        pants.In(Dots).Hoop(new(0, -MathF.Sin(float.DegreesToRadians(Waist)), 0), Vector3.UnitY, MathF.Cos(float.DegreesToRadians(Waist)), 0.055f, segments: 28);
        foreach (var (x, y) in new[] { (-1.7f, -0.95f), (-0.6f, -1), (0.1f, -1.45f), (0.75f, -0.95f), (1.75f, -0.95f) })
            body.OnFront(Body * 1.04f, x, y).In(Dots).Dome(default, 0.27f, squash: 0.2f, segments: 16);
        pen.OnBothSides(static side =>
        {
            side.In(Hide).Bolster(16, (new(1.4f, 2.3f, 0.2f), 0.66f), (new(2.75f, 2.1f, 0.7f), 0.62f), (new(3.25f, 3.05f, 1.1f), 0.66f));
            // The claws lie about 0.66 from the hand's middle, which is its radius, so they are
            // half sunk. If the hand moves, they must move too.
            foreach (var (x, y) in new[] { (2.87f, 3.5f), (3.3f, 3.68f), (3.71f, 3.45f) })
                side.In(Ivory).Bump(new(x, y, 1.32f), new(0.23f, 0.25f, 0.25f), segments: 14);
        });
        // No neck is needed: the body ends at 1.6 + 2 = 3.6, and the skull reaches down to about
        // 4.85 - 1.75 * 1.15 = 2.84.
        DrawHead(pen.At(new(0, 4.85f, 0), turn: new(0, -14, 8), scale: 1.15f));
    }

    /// <summary>It looks along z. One horn is on its snout, and the greater one above its eyes.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Hide).Egg(default, Skull, segments: 34);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Hide).Egg(new(2 * side, 1.3f, -0.2f), new(0.66f, 0.76f, 0.34f), segments: 22);
            pen.In(Pink).Bump(new(2.02f * side, 1.3f, 0.02f), new(0.42f, 0.5f, 0.18f), segments: 20);
            // The sideways part changes sign with the side, so both eyes turn inwards and up, and
            // their gazes cross about 1.6 ahead.
            pen.Along(new(1.02f * side, 0.3f, 0.95f), new(-0.62f * side, 0.72f, 1)).Eye(0.84f, pupil: 58, segments: 30);
        }
        var snout = pen.At(0, -1.05f, 0.8f);
        snout.In(Cream).Egg(default, Snout, segments: 30);
        snout.OnBothSides(static side =>
        {
            side.In(Ink).OnFront(Snout, 0.65f, 0.45f).Dome(default, 0.13f, squash: 0.4f, segments: 16);
            side.In(Pink).OnFront(Snout, 1.25f, -0.15f).Dome(default, 0.3f, squash: 0.3f, segments: 20);
        });
        snout.Laugh(Snout, half: 0.85f, height: -0.12f, deep: 0.62f);
        snout.In(Ivory).Bolster(16, (Snout.Front(0, 0.75f), 0.4f), (Snout.Front(0, 0.95f) + new Vector3(0, 0.45f, 0.35f), 0.16f));
        pen.In(Ivory).Bolster(18, (new(0, 1.3f, 0.5f), 0.5f), (new(0, 2.6f, 0.7f), 0.34f), (new(0, 3.7f, 1), 0.14f));
        // At this height the horn's radius is about 0.38 and its axis at z 0.65, so it passes
        // through the hole. Horn and doughnut have to be moved together.
        pen.At(new(0, 2.25f, 0.6f), turn: new(30, 0, 0)).Doughnut(radius: 1.15f, thick: 0.62f);
    }
}
