/*
 * Draws the can standing on the pen's origin, with its spout towards x and its handle opposite.
 * Draw shrinks the pen once, so its numbers are larger than the result. DrawFlower paints one
 * flower flat on the pen's ground, and Draw tilts that ground against the tin.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.WindowBox;

/// <summary>Of tin, with a spout to the right.</summary>
static class WateringCan
{
    static readonly Paint Tin = new(0x35BDC4, 0.3f), Brass = new(0xFFC23A, 0.4f), Dark = new(0x2F4A4E, 0), Water = new(0x7ADCFF, 0.3f, glow: 0.25f),
        Cream = new(0xFFFFFF, 0.3f), Petal = new(0xF07FAE, 0.2f), Heart = new(0xFFD868, 0.2f);

    /// <summary>Six metres high.</summary>
    public static void Draw(Pen pen)
    {
        pen = pen.At(default, scale: 0.62f);
        pen.In(Tin).Lathe(52, (0, 0), (5.4f, 0), (5.6f, 0.3f), (5.4f, 0.7f), (5.36f, 1.4f), (4.94f, 8.1f), (5.1f, 9), (4.9f, 9.2f), (3.2f, 9.7f), (3, 9.6f), (3, 8));
        pen.In(Water).Lathe(30, (3, 8.9f), (0, 8.9f));
        // The band must stay just outside the tin, whose radius is about 5.25 at height 3.1 and
        // 5.07 at 6.1.
        pen.In(Cream).Lathe(52, (5.26f, 3.1f), (5.09f, 6.1f));
        // The tin narrows upwards by about 3.5 degrees, hence a tilt of 86.5 and not 90; 5.23
        // keeps the flowers outside the band.
        for (var flower = 0; flower < 10; flower++)
            DrawFlower(pen.At(default, turn: new(0, 36 * flower + 18, 0)).At(new(0, 4.6f, -5.23f), turn: new(-86.5f, 0, 0)));
        pen.In(Brass).Hoop(new(0, 1, 0), Vector3.UnitY, 5.45f, 0.18f, segments: 52);
        pen.In(Brass).Hoop(new(0, 8.7f, 0), Vector3.UnitY, 5, 0.2f, segments: 52);
        pen.In(Tin).Taper(1.2f, 0.65f, 18, new(4.5f, 2, 0), new(6.5f, 3, 0), new(9, 6.5f, 0), new(11.5f, 10.5f, 0));
        var rose = new Vector3(1, 1.35f, 0).Normalised();
        pen.Along(new(11.3f, 10.2f, 0), rose).In(Brass).Lathe(28, (0.7f, 0), (1.9f, 1.4f), (1.9f, 1.6f), (0, 1.8f));
        foreach (var (count, radius) in new[] { (1, 0f), (6, 0.65f), (12, 1.3f) })
            for (var i = 0; i < count; i++)
            {
                var way = MathF.SinCos(i * MathF.Tau / count);
                pen.Along(new(11.3f, 10.2f, 0), rose).In(Dark).Disc(new(radius * way.Cos, 1.7f, radius * way.Sin), Vector3.UnitY, 0.16f, 0.14f, segments: 8);
            }
        // A half ellipse from (-4.7, 8.2) by way of x -8.3 to (-4.7, 2.2), both ends inside the
        // tin. The var pattern always matches and only names the sine and cosine, so default is
        // never taken.
        pen.In(Tin).Tube(0.5f, [.. Enumerable.Range(0, 17).Select(static i => MathF.SinCos(MathF.PI * i / 16) is var way
            ? new Vector3(-4.7f - 3.6f * way.Sin, 5.2f + 3 * way.Cos, 0) : default)]);
    }

    /// <summary>Painted on the tin around the pen.</summary>
    static void DrawFlower(Pen pen)
    {
        for (var petal = 0; petal < 6; petal++)
            pen.At(default, turn: new(0, 60 * petal, 0)).At(0, 0.02f, 0.62f).In(Petal).Round(0.36f, square: 1, around: 8);
        pen.At(0, 0.06f, 0).In(Heart).Round(0.36f, square: 1, around: 8);
    }
}
