/*
 * Builds a ghost under a sheet, holding on to something before him. Draw uses two pens: a tilted
 * one for the body, DrawFace and DrawCap, and the model's own for DrawArm, so that the hands keep
 * their place whatever the body's tilt. The face is placed by Sides, whereas hem and cap have
 * numbers of their own and must be adapted by hand if Sides changes.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E4;

/// <summary>Somebody under a sheet who should be in bed, with a nightcap and mittens. He grins back at those who play here, and holds on to what lies three metres before him.</summary>
sealed class TorchGhostModel : Model
{
    /// <summary>From the middle of his sheet to its surface, in metres.</summary>
    static readonly Vector3 Sides = new(2.55f, 3, 2.15f);

    static readonly Paint Sheet = new(0xFFFFFF, 0, glow: 0.36f), Dark = new(0x20203A, 0.5f), White = new(0xFFFFFF, 0.4f, glow: 0.45f), Pink = new(0xFF5C9E, 0.05f, glow: 0.25f),
        Blush = new(0xFF9DB8, 0, glow: 0.35f), Yellow = new(0xFFCF38, 0.05f, glow: 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.55f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var ghost = pen.At(default, turn: new(-38, 172, 0), scale: 1.1f).At(new(0, 2.3f, 0.1f), turn: new(0, 0, -5));
        ghost.In(Sheet).Egg(default, Sides, segments: 44);
        // The scale in z, 2.15 / 2.55, makes the round hem as oval as the body. Its eight folds
        // begin at height -1 and are full from -2 down: at -2.8 the radius of 3.1 varies by 0.31.
        // The upper edge, 2.1 at -0.5, is hidden inside the egg, which is about 2.5 wide there.
        ghost.At(Matrix4x4.CreateScale(1, 1, Sides.Z / Sides.X)).In(Sheet).Lathe(56, static (angle, height) => 1 + 0.1f * Math.Clamp(-1 - height, 0, 1) * MathF.Cos(8 * angle),
            (3.1f, -2.8f), (2.75f, -2.2f), (2.5f, -1.5f), (2.4f, -0.9f), (2.1f, -0.5f));
        DrawFace(ghost);
        DrawCap(ghost);
        DrawArm(pen, new(-2.1f, 1.9f, 0.4f), new(-3, 2.4f, -1.5f), new(-1.8f, 1.85f, -3.3f));
        DrawArm(pen, new(2.1f, 1.9f, 0.4f), new(2.6f, 2.6f, -1.5f), new(0.95f, 2.1f, -3.4f));
    }

    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 hand)
    {
        var wrist = hand + new Vector3(0, 0.5f, 0.65f);
        pen.In(Sheet).Bolster(16, (shoulder, 0.75f), (elbow, 0.66f), (wrist, 0.55f));
        pen.In(Pink).Along(wrist, new(0, -0.4f, -1)).Egg(default, new(0.7f, 0.32f, 0.7f), segments: 22);
        pen.In(Yellow).Egg(hand, new(0.72f, 0.68f, 0.82f), segments: 26);
        // The sign of the shoulder's x puts the thumb on the inner side of either hand.
        pen.In(Yellow).Egg(hand + new Vector3(-0.6f * MathF.Sign(shoulder.X), 0.15f, 0.1f), new(0.42f, 0.34f, 0.34f), segments: 18); // its thumb
    }

    /// <summary>He looks along z, and to his left.</summary>
    static void DrawFace(Pen pen)
    {
        pen.Laugh(Sides, half: 1.75f, height: 0.05f, deep: 1.3f);
        pen.In(White).Bump(Sides.Front(0.5f, -0.26f), new(0.3f, 0.32f, 0.14f), segments: 28);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Dark).Bump(Sides.Front(0.9f * side, 1) - new Vector3(0, 0, 0.1f), new(0.58f, 0.76f, 0.3f), segments: 28);
            pen.In(White).Bump(Sides.Front(0.9f * side, 1) + new Vector3(-0.2f, 0.26f, 0.1f), new(0.2f, 0.23f, 0.12f));
            pen.In(Blush).OnFront(Sides, 1.95f * side, 0.3f).Dome(default, 0.42f, squash: 0.3f, segments: 24);
        }
    }

    /// <summary>Its tip hangs down beside his face.</summary>
    static void DrawCap(Pen pen)
    {
        const int Stripes = 7, Steps = 5; // in each stripe
        pen.In(Pink).Egg(new(0, 1.85f, -0.15f), new(2.2f, 0.42f, 1.95f), segments: 36);
        // Each stripe begins a tenth of a stripe early, inside the one before, so the bend shows
        // no gaps. Stripe 2 runs from 1.9 / 7 to 3 / 7 of the way.
        for (var i = 0; i < Stripes; i++)
            pen.In(i % 2 == 0 ? Yellow : Pink).Taper(Thick(i), Thick(i + 1), 28, [.. from step in Enumerable.Range(0, Steps + 1) select On((i - 0.1f + 1.1f * step / Steps) / Stripes)]);
        // Beyond 1 the curve simply goes on, since Lerp doesn't clamp, so the ball sits past the
        // tip.
        pen.In(Sheet).Ball(On(1.08f), 0.75f, segments: 22);

        static float Thick(int stripe) => float.Lerp(1.95f, 0.4f, (float)stripe / Stripes);
        // A quadratic Bézier curve: the middle point only pulls at it. Halfway it is at y = 3.4,
        // not 4.9.
        static Vector3 On(float way) => Vector3.Lerp(Vector3.Lerp(new(0, 1.9f, -0.2f), new(0.5f, 4.9f, -0.3f), way), Vector3.Lerp(new(0.5f, 4.9f, -0.3f), new(3.8f, 1.9f, 0.2f), way), way);
    }
}
