/*
 * Builds a plush moth from simple solids. Draw sets up one pen for the whole figure, tilted back
 * and turned round, and gives pens derived from it to DrawWing, DrawLantern and DrawHead, so that
 * each of them works in coordinates of its own. The helpers keep no state between calls. Details
 * are layered: a solid shows where it reaches further forward than the one it overlaps.
 */
namespace Game.Battle.Chapters.E4;

/// <summary>Of plush, ten metres from wing to wing. It sits leant back, with its belly to those who play here.</summary>
sealed class GreatMothModel : Model
{
    static readonly Paint Wing = new(0x35C4C0, 0, glow: 0.15f), Edge = new(0x6A4FC0, 0, glow: 0.12f), Spot = new(0xFFD250, 0, glow: 0.25f), Pupil = new(0xE8487C, 0, glow: 0.15f), Fur = new(0xFFDC74, 0, glow: 0.48f),
        Stripe = new(0xFF8A48, 0, glow: 0.3f), White = new(0xFFFFFF, 0.4f, glow: 0.5f), Dark = new(0x241C34, 0.5f), Pink = new(0xFF88A4, 0, glow: 0.15f),
        Frame = new(0x4A3CB0, 0.4f, glow: 0.15f), Flame = new(0xFFEC9A, 0.2f, glow: 1);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.7f, -2.9f), turn: new(-50, 180, 0), scale: 1.1f); // it looks along z
        pen.OnBothSides(static side =>
        {
            DrawWing(side.At(new(2.5f, 2.9f, -0.5f), turn: new(0, 0, 24)), new(2.2f, 1.5f, 0.3f));
            DrawWing(side.At(new(1.95f, 0.7f, -0.4f), turn: new(0, 0, -28)), new(1.6f, 1.1f, 0.28f));
        });
        // Centres 0.55 apart with radii of 0.72, 0.82, 0.92 and 1.02 sink into one another, so the
        // belly has no gaps and widens towards the chest.
        for (var i = 0; i < 4; i++)
            pen.In(i % 2 == 0 ? Stripe : Fur).Ball(new(0, 0.55f * i, 0.1f + 0.05f * i), 0.72f + 0.1f * i, segments: 22);
        // A collar of nine tufts from -1.68 to 1.68 radians: the middle one, i = 4, hangs lowest
        // at y = 2, and the outer ones end near x = ±1.14, y = 2.83. The pattern matches every
        // time and only names the pair.
        for (var i = 0; i < 9; i++)
            if (MathF.SinCos((i - 4) * 0.42f) is var way)
                pen.In(Fur).Ball(new(1.15f * way.Sin, 2.75f - 0.75f * way.Cos, 0.75f), 0.5f, segments: 14);
        DrawLantern(pen.At(new(0, -0.55f, 1.85f), scale: 1.15f));
        DrawHead(pen.At(new(0, 3.5f, 0.6f), turn: new(-4, -14, 5)));
    }

    /// <summary>An oval with a seam, and an eye on it.</summary>
    static void DrawWing(Pen pen, Vector3 size)
    {
        pen.In(Edge).Egg(default, size, segments: 26);
        // It is 0.28 smaller in x and y but lies 0.12 further forward, so a rim of Edge stays
        // visible as the seam.
        pen.In(Wing).Egg(new(0, 0, 0.12f), size with { X = size.X - 0.28f, Y = size.Y - 0.28f }, segments: 26);
        // For the upper wing this is x = 0.62, z = 0.36. The spot then reaches z = 0.48, just
        // beyond the cloth at about 0.4, and the pupil 0.55.
        var spot = pen.At(size.X * 0.28f, 0, size.Z + 0.06f);
        spot.In(Spot).Egg(default, new(size.Y * 0.56f, size.Y * 0.56f, 0.12f), segments: 20);
        spot.In(Pupil).Egg(new(0, 0, 0.07f), new(size.Y * 0.32f, size.Y * 0.32f, 0.12f), segments: 16);
    }

    /// <summary>With a ring on its roof. It stands on the moth's lap, between its hands.</summary>
    static void DrawLantern(Pen pen)
    {
        pen.In(Frame).Lathe(24, (0.8f, 0), (0.8f, 0.22f), (0.6f, 0.34f));
        pen.In(Flame).Lathe(24, (0.56f, 0.3f), (0.72f, 0.75f), (0.72f, 1.15f), (0.5f, 1.6f));
        pen.In(Frame).Lathe(24, (0.8f, 1.5f), (0.72f, 1.66f), (0.28f, 2.05f), (0, 2.1f));
        pen.In(Frame).Hoop(new(0, 2.3f, 0), Vector3.UnitZ, 0.3f, 0.08f);
        // The arms belong to the lantern's pen, so the hands stay on the glass when it is moved or
        // scaled.
        pen.OnBothSides(static side => side.In(Edge).Bolster(12, (new(1.2f, 1.6f, -0.9f), 0.26f), (new(1.35f, 1, -0.2f), 0.25f), (new(0.78f, 0.85f, 0.25f), 0.3f)));
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Blob(default, new(1.6f, 1.4f, 1.35f), 4, dents: 0);
        pen.In(Dark).Egg(new(0, -0.6f, 1.06f), new(0.62f, 0.46f, 0.24f), segments: 24); // the upper lip covers half of it, and what remains is a smile
        pen.In(Pink).Egg(new(0, -0.86f, 1.1f), new(0.34f, 0.17f, 0.2f), segments: 16);
        pen.In(Fur).Egg(new(0, -0.36f, 1.08f), new(0.74f, 0.28f, 0.34f), segments: 24);
        pen.OnBothSides(static side =>
        {
            side.In(White).Ball(new(0.68f, 0.2f, 0.92f), 0.66f, segments: 26);
            side.In(Pink).Blob(new(1.2f, -0.5f, 0.85f), new(0.3f, 0.2f, 0.18f), 2, dents: 0);
            side.In(Edge).Taper(0.13f, 0.1f, 8, new(0.5f, 1.2f, 0.2f), new(0.75f, 1.9f, 0.2f), new(1.3f, 2.4f, 0.25f));
            side.In(Spot).Ball(new(1.4f, 2.45f, 0.25f), 0.34f, segments: 14);
        });
        // Both pupils are shifted by -0.08 from eyes at ±0.68, which makes it look aside.
        // Mirroring them would make it squint.
        foreach (var x in new[] { -0.76f, 0.6f })
        {
            pen.In(Dark).Blob(new(x, 0.08f, 1.44f), new(0.36f, 0.4f, 0.2f), 3, dents: 0);
            pen.In(White).Ball(new(x + 0.12f, 0.24f, 1.62f), 0.12f, segments: 10);
        }
    }
}
