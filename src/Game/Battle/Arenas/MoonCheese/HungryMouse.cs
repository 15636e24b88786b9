/*
 * Draws a big sitting mouse from simple solids with a pen that the caller has put at its seat, and
 * keeps nothing but the paints. Draw lays down body, head and tail along the middle, gives the
 * paired parts to OnBothSides, and ends with the slice and the key, whose methods work from pens
 * moved to belly and flank. The mouse looks along z, so what shall show in front needs the larger
 * z.
 */
namespace Game.Battle.Arenas.MoonCheese;

/// <summary>Of felt, with a key in its side, ten metres high. It sits, looks ahead, and eats of the cheese.</summary>
static class HungryMouse
{
    static readonly Paint Felt = new(0xB9B6CC, 0.05f), Belly = new(0xE9E2F0, 0.05f), Pink = new(0xFF9DB0, 0.1f), White = new(0xFFFFFF, 0.4f, glow: 0.2f), Dark = new(0x28222C, 0.6f),
        Brass = new(0xF0BC48, 0.5f), Cheese = new(0xFFC021, 0.2f), Hole = new(0xD68410, 0.1f);

    /// <param name="pen">Where it sits.</param>
    public static void Draw(Pen pen)
    {
        pen.In(Felt).Bolster(28, (new(0, 2.4f, 0), 2.7f), (new(0, 4.9f, 0), 1.9f));
        pen.In(Belly).Bolster(20, (new(0, 2.5f, 0.9f), 2.1f), (new(0, 4.4f, 0.8f), 1.4f));
        pen.In(Felt).Bolster(30, (new(0, 7.5f, 0), 2.3f), (new(0, 7, 1.5f), 1.6f), (new(0, 6.7f, 2.9f), 0.7f));
        pen.In(Pink).Ball(new(0, 6.85f, 3.6f), 0.55f, segments: 18);
        // The tail sways by a sine that runs to 17 * 0.34 = 5.78, nearly one full wave. "is var
        // way" matches each time and only names the pair, so default is never taken.
        pen.In(Pink).Taper(0.34f, 0.13f, 10, [.. Enumerable.Range(0, 18).Select(static i => MathF.SinCos(i * 0.34f) is var way ? new Vector3(-2.2f - 0.16f * i - 0.9f * way.Sin, 0.6f, 0.3f * i - 0.8f) : default)]);
        pen.OnBothSides(static side =>
        {
            var ear = side.Along(new(2.5f, 9.4f, -0.2f), new(0.2f, 0.15f, 1));
            ear.In(Felt).Disc(default, Vector3.UnitY, 1.95f, 0.4f, segments: 30);
            ear.In(Pink).Disc(new(0, 0.4f, 0), Vector3.UnitY, 1.4f, 0.12f, segments: 26);
            side.In(White).Ball(new(0.95f, 8.5f, 1.75f), 0.9f, segments: 20);
            side.In(Dark).Ball(new(0.86f, 8.5f, 2.3f), 0.52f, segments: 16);
            side.In(White).Ball(new(1.05f, 8.8f, 2.72f), 0.16f, segments: 8);
            side.In(White).Box(0.2f, 6.1f, 2.95f, 0.36f, 0.7f, 0.2f, 0.06f);
            for (var i = -1; i <= 1; i++)
                side.In(White).Rod(new(0.5f, 6.7f, 3.1f), new(2.7f, 6.7f + 0.55f * i, 2.9f), 0.07f, 0.03f, segments: 5);
            side.In(Felt).Taper(0.75f, 0.6f, 14, new(1.7f, 5.3f, 0.3f), new(2.8f, 4.4f, 1.5f), new(2.1f, 3.9f, 3));
            side.In(Pink).Ball(new(2, 3.9f, 3.2f), 0.68f, segments: 16);
            side.In(Felt).Blob(new(2.3f, 1.2f, 2.2f), new(1.1f, 1.1f, 1.9f), fineness: 3, dents: 0);
            side.In(Pink).Blob(new(2.4f, 1.4f, 3.9f), new(0.85f, 1.1f, 0.5f), fineness: 2, dents: 0);
        });
        // At the height of the paws, 3.9, the slice is about 1.28 wide to each side, and the paws
        // reach in to 2 - 0.68 = 1.32: move them together.
        DrawSlice(pen.At(0, 2.5f, 2.7f));
        // This point is about 2.6 from the middle of the lower ball, whose radius is 2.7, so the
        // rod starts inside the felt and leaves no gap.
        DrawKey(pen.At(2.4f, 3, -0.8f));
    }

    /// <summary>It stands on its rind, and its tip is at the mouth.</summary>
    static void DrawSlice(Pen pen)
    {
        pen.In(Cheese).Convex(0.1f, from z in new[] { 0, 1.2f } from point in new Vector2[] { new(-2, 0), new(2, 0), new(0.45f, 3), new(-0.45f, 3) } select new Vector3(point, z));
        // Discs, not cuts: they start just behind the front face at z = 1.2 and are thick enough
        // to stand out of it.
        foreach (var (x, y, radius) in new[] { (-0.75f, 0.8f, 0.42f), (0.7f, 0.65f, 0.3f), (0.25f, 1.7f, 0.38f), (-0.35f, 2.3f, 0.2f) })
            pen.In(Hole).Disc(new(x, y, 1.19f), Vector3.UnitZ, radius, 0.04f, segments: 18);
    }

    static void DrawKey(Pen pen)
    {
        pen.In(Brass).Rod(default, new(2, 0, 0), 0.22f);
        foreach (var side in new[] { -1, 1 })
            pen.In(Brass).Hoop(new(2.4f, side * 0.85f, 0), Vector3.UnitZ, 0.8f, 0.28f, segments: 18);
    }
}
