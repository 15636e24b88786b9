/*
 * Draws the mouse as part of whatever model hands it a pen; GropingLionModel puts her on the
 * lion's head. DrawOn sets the tail, legs, frock, head and arms in one shared space, and DrawHead
 * gets a pen of its own, moved, tilted and enlarged. The numbers are her own units: the lion's
 * scales of 0.49, 1.32 and 0.92 make one of them about 0.6 of his model's.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8;

/// <summary>A mouse of plush in her best frock, who sits where nobody looks for her, and giggles behind both paws.</summary>
static class GigglingMouse
{
    /// <summary>
    /// Cut, below, must run from the hem upwards: its first entry places the trim, and DrawFrock
    /// takes neighbouring entries as the foot and top of a band.
    /// </summary>
    static readonly Paint Plush = new(0xE4DCF2, 0.02f, glow: 0.16f), Light = new(0xFFF6EC, 0.02f, glow: 0.16f), Pink = new(0xFF86AE, 0.05f, glow: 0.16f),
        Dark = new(0x2C1E2C, 0.5f), White = new(0xFFFFFF, 0.5f, glow: 0.3f),
        Frock = new(0xF02C9C, 0.02f, glow: 0.22f), Dots = new(0xFFE14A, 0.02f, glow: 0.25f);

    /// <summary>Of her frock, from the hem to the neck.</summary>
    static readonly (float Radius, float Height)[] Cut = [(2.2f, -0.3f), (1.85f, 0.45f), (1.55f, 1.2f), (1.25f, 2), (0.8f, 2.55f)];

    /// <param name="pen">Where she sits, with z to whoever looks.</param>
    public static void DrawOn(Pen pen)
    {
        pen.In(Pink).Bolster(12, (new(1, 0.3f, -0.5f), 0.26f), (new(2.8f, 0.1f, -0.2f), 0.24f), (new(3.7f, 1.1f, 0), 0.21f), (new(3, 1.9f, 0.1f), 0.18f));
        pen.OnBothSides(static side =>
        {
            side.In(Plush).Bolster(12, (new(0.75f, 0.1f, 0.9f), 0.55f), (new(1.05f, -0.1f, 2.1f), 0.5f));
            side.At(new(1.1f, -0.15f, 2.45f), turn: new(76, 10, 0)).Paw(0.8f, Plush, Pink);
        });
        DrawFrock(pen);
        DrawHead(pen.At(new(0, 2.4f, 0.1f), turn: new(8, -10, 5), scale: 1.14f));
        pen.OnBothSides(static side =>
        {
            // The paws are placed in the body's space, so they don't follow when the head is moved
            // or turned. Their palms end 1.48 - 0.48 = 1 from the middle, just beside the mouth,
            // which is 0.84 * 1.14 = 0.96 to each side.
            side.In(Plush).Bolster(12, (new(1, 1.9f, 0.2f), 0.46f), (new(2.15f, 1.3f, 1.2f), 0.43f), (new(1.65f, 2.1f, 1.85f), 0.4f));
            for (var finger = 0; finger < 3; finger++)
                side.In(Plush).Egg(new(1.12f + 0.3f * finger, 2.62f + 0.08f * finger, 2), new(0.2f, 0.36f, 0.22f), segments: 10);
            side.In(Plush).Ball(new(1.48f, 2.27f, 1.95f), 0.48f, segments: 14);
        });
    }

    /// <summary>There are dots only in front: nobody sees her back.</summary>
    static void DrawFrock(Pen pen)
    {
        const float Between = 0.7f; // radians
        pen.In(Frock).Lathe(32, Cut);
        pen.In(Light).Hoop(new(0, Cut[0].Height, 0), Vector3.UnitY, Cut[0].Radius, 0.17f, segments: 30);
        // Three of the four bands of Cut get dots; the one at the neck stays plain.
        for (var row = 0; row < 3; row++)
        {
            var ((low, foot), (high, top)) = (Cut[row], Cut[row + 1]);
            for (var i = -2; i <= 2; i++)
            {
                // Angle 0 is straight ahead. Odd rows shift by half a step, so that their dots
                // fall between those of the rows beside them.
                var (sine, cosine) = MathF.SinCos((i + 0.5f * (row % 2)) * Between);
                var place = new Vector3(sine * (low + high) / 2, (foot + top) / 2, cosine * (low + high) / 2);
                // The dome faces square to the slope: the lowest band rises 0.75 and narrows by
                // 0.35, so its normal goes 0.75 outwards for 0.35 up.
                pen.In(Dots).Along(place, new(sine * (top - foot), low - high, cosine * (top - foot))).Dome(default, 0.24f, squash: 0.25f, segments: 12);
            }
        }
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Plush).Egg(new(0, 1.15f, 0.1f), new(1.7f, 1.42f, 1.3f), segments: 24);
        pen.In(Dark).Egg(new(0, 0.28f, 1.12f), new(0.84f, 0.7f, 0.44f), segments: 18);
        pen.In(Pink).Egg(new(0, -0.06f, 1.36f), new(0.5f, 0.28f, 0.24f), segments: 12);
        // It bulges farther ahead than the mouth, to 1.7 against 1.56, and so hides the mouth's
        // upper part; the teeth sit at its lower edge.
        pen.In(Light).Egg(new(0, 0.86f, 1.1f), new(0.95f, 0.44f, 0.6f), segments: 20);
        pen.In(White).Box(new(0, 0.42f, 1.5f), new(0.44f, 0.34f, 0.16f), chamfer: 0.05f);
        pen.In(Pink).Egg(new(0, 1.2f, 1.72f), new(0.36f, 0.28f, 0.24f), segments: 14);
        pen.OnBothSides(static side =>
        {
            var ear = side.At(new(1.7f, 2.55f, -0.1f), turn: new(0, 8, -14));
            ear.In(Plush).Egg(default, new(1.25f, 1.25f, 0.3f), segments: 20);
            ear.In(Pink).Egg(new(0, -0.03f, 0.16f), new(0.9f, 0.9f, 0.2f), segments: 18);
            side.In(Pink).Egg(new(1.22f, 0.82f, 0.92f), new(0.34f, 0.26f, 0.2f), segments: 12);
            side.In(White).Egg(new(0.58f, 1.78f, 1.06f), new(0.48f, 0.56f, 0.36f), segments: 16);
        });
        // Not drawn with OnBothSides, which would mirror the shift of -0.08 and make her squint;
        // here both pupils move the same way.
        foreach (var eye in new[] { -0.58f, 0.58f }) // both look down at him
        {
            pen.In(Dark).Egg(new(eye - 0.08f, 1.66f, 1.28f), new(0.28f, 0.35f, 0.2f), segments: 14);
            pen.In(White).Ball(new(eye - 0.02f, 1.82f, 1.44f), 0.1f, segments: 10);
        }
    }
}
