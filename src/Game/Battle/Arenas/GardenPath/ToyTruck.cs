/*
 * Draws a toy truck out of simple solids, with its face towards -z and its bed towards z.
 * DrawTruck sets down wheels, cab and face, then hands DrawBed a pen moved to the floor of the
 * bed. DrawBed heaps eighteen marbles there through DrawMarble, which can also be called for a
 * single one. Nothing is kept between calls: the pen says where, and the seed which marble.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>A toy truck full of marbles. Its tail looks ahead.</summary>
static class ToyTruck
{
    static readonly Paint Body = new(0x4DB8A0, 0.3f), Bed = new(0xF6B93A, 0.25f), Inside = new(0xD8932A, 0.1f), Glass = new(0x2C4450, 0.5f), Cream = new(0xF6EBD2, 0.25f), Eye = new(0xFFFFFF, 0.4f, glow: 0.3f), Tyre = new(0x4A4A52, 0.1f);
    static readonly uint[] Marbles = [0xE0533F, 0xF4BC34, 0x3FA868, 0x3F93D8, 0xA46AC0];

    /// <summary>Seven metres long.</summary>
    public static void DrawTruck(Pen pen)
    {
        pen.In(Tyre).Box(0, 1.1f, -0.4f, 2.2f, 0.5f, 6, 0.1f);
        pen.OnBothSides(static side =>
        {
            foreach (var axle in new[] { -2.3f, 1.5f })
            {
                // The wheel's own y points outwards along x. Its middle is as high as its radius,
                // 0.95, so the tyre just touches y = 0.
                var wheel = side.Along(new(1.15f, 0.95f, axle), Vector3.UnitX);
                wheel.In(Tyre).Lathe(26, (0.95f, 0), (0.95f, 0.6f), (0.8f, 0.8f), (0, 0.8f));
                wheel.In(Bed).Disc(new(0, 0.78f, 0), Vector3.UnitY, 0.5f, 0.1f, segments: 16);
            }
            side.In(Eye).Ball(new(0.85f, 2.6f, -3.5f), 0.56f, segments: 20);
        });
        // Not mirrored like the eyes: both pupils move 0.2 the same way, to x = -0.65 and 1.05.
        foreach (var side in new[] { -1, 1 }) // both look at whoever drives there
            pen.In(Glass).Ball(new(side * 0.85f + 0.2f, 2.97f, -3.64f), 0.28f, segments: 14);
        pen.In(Glass).Tube(0.1f, [.. Enumerable.Range(-4, 9).Select(static i => new Vector3(0.2f * i, 1.85f + 0.022f * i * i, -4.27f))]); // it smiles
        pen.At(0, 1.05f, -2.9f).In(Body).Cushion(new(3.3f, 1.5f, 2.7f), 0.45f);
        pen.In(Glass).Box(0, 3, -2.2f, 2.9f, 1.1f, 1.7f, 0.15f, topWidth: 0.85f, topDepth: 0.5f);
        pen.At(0, 3.45f, -2.05f).In(Cream).Cushion(new(2.6f, 0.35f, 1.15f), 0.17f);
        pen.In(Cream).Box(0, 1.25f, -4.25f, 3.5f, 0.5f, 0.35f, 0.12f);
        DrawBed(pen.At(0, 1.6f, 0.7f));
    }

    /// <summary>Of glass, with a light thread in it.</summary>
    public static void DrawMarble(Pen pen, int seed)
    {
        const float Radius = 0.52f;
        // The thread shows only where the cosine is above 1.9 / 3, about 0.63. The outline goes
        // from -30 to 90 degrees, so a marble has no underside: it begins at 0.26 and ends at
        // 1.04. A negative seed would give a negative index.
        pen.At(default, turn: new(0, 70 * seed, 0)).Shaded(static (place, glass) => Color.Lerp(glass, Cream.Color, 0.75f * Math.Clamp(3 * MathF.Cos(place.X * 5 + place.Y * 3) - 1.9f, 0, 1)))
            .In(Marbles[seed % Marbles.Length], gloss: 0.6f).Lathe(24, [.. Enumerable.Range(0, 7).Select(static step => MathF.SinCos(float.DegreesToRadians(20 * step - 30)) is var way
                ? (Radius * way.Cos, Radius * (1 + way.Sin)) : default)]);
    }

    /// <param name="pen">In the middle of its floor.</param>
    static void DrawBed(Pen pen)
    {
        const float Length = 4.4f;
        pen.In(Inside).Box(0, 0, 0, 3.5f, 0.3f, Length, 0.05f);
        pen.OnBothSides(static side => side.In(Bed).Box(1.75f, 0.55f, 0, 0.28f, 1.3f, Length, 0.1f));
        foreach (var side in new[] { -1, 1 })
            pen.In(Bed).Box(0, 0.55f, side * Length / 2, 3.78f, 1.3f, 0.28f, 0.1f);
        for (var i = 0; i < 12; i++)
            DrawMarble(pen.At(1.05f * (i % 3 - 1), 0.1f, 1.03f * (i / 3 - 1.5f)), i);
        // Each lies over the gap between four of the lower layer: x = -0.525 is midway between
        // -1.05 and 0, and z = -1.03 between -1.545 and -0.515.
        for (var i = 0; i < 6; i++)
            DrawMarble(pen.At(1.05f * (i % 2 - 0.5f), 0.8f, 1.03f * (i / 2 - 1)), i + 3);
    }
}
