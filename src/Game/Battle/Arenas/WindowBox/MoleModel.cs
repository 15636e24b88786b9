/*
 * Draws the mole from rounded solids, from the hill up to the helmet. Draw first turns the pen
 * towards the viewer and scales it, then moves it to each part before a helper draws there, so a
 * helper's places count from its own part. The head, with the helmet that DrawHead sets on it, is
 * a piece of its own, under the name that Mole passes on.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.WindowBox;

/// <summary>Out of a hill of soil nine metres wide, in a miner's helmet, it looks at the viewer through its glasses. One hand rests on the hill, the other holds a daisy.</summary>
sealed class MoleModel : Model
{
    /// <summary>
    /// Draw names the piece with it and Mole returns it, so both must go on using this one
    /// constant.
    /// </summary>
    public const string Head = "head";

    /// <summary>How much larger it is than drawn.</summary>
    const float Size = 0.96f;

    static readonly Paint Fur = new(0x7A62CC, 0.05f, glow: 0.16f), Muzzle = new(0xFBE6EE, 0.05f, glow: 0.15f), Pink = new(0xFF8FA8, 0.2f, glow: 0.15f), Soil = new(0x7A4A32, 0),
        Helmet = new(0xFFC81E, 0.3f, glow: 0.12f), Seam = new(0xF09A10, 0.2f), Lamp = new(0xFFF3A0, 0.3f, glow: 0.8f), Rim = new(0x2FC4CC, 0.3f, glow: 0.1f), White = new(0xFFFFFF, 0.4f, glow: 0.3f),
        Black = new(0x221E2A, 0.6f), Stalk = new(0x4E9A3A, 0.05f);

    /// <summary>
    /// Half sizes of the muzzle. DrawHead gives them to both the egg and the laugh, so that the two
    /// keep matching when they change.
    /// </summary>
    static readonly Vector3 Snout = new(1.15f, 0.75f, 0.95f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 180, 0), scale: Size); // x goes to the viewer's left, and z towards him
        DrawHill(pen);
        pen.In(Fur).Bolster(28, (new(0, 0.4f, 0.1f), 2), (new(0, 2.6f, -0.4f), 1.8f));
        // The resting arm, as three points with their radii; the last lies near the hand drawn
        // next, so move both together.
        pen.In(Fur).Bolster(16, (new(-1.4f, 2.7f, 0), 0.75f), (new(-2.6f, 2.3f, 1), 0.7f), (new(-2.4f, 1.75f, 2.2f), 0.6f));
        DrawHand(pen.At(new(-2.3f, 1.5f, 2.9f), turn: new(34, -8, 0)));
        // The raised arm ends at (3.5, 2.6, 1.2), inside the fist that DrawDaisy draws around
        // (3.8, 3.1, 1.3), which hides the join.
        pen.In(Fur).Bolster(16, (new(1.4f, 2.7f, 0), 0.75f), (new(2.7f, 2.1f, 0.9f), 0.7f), (new(3.5f, 2.6f, 1.2f), 0.58f));
        DrawDaisy(pen.At(3.8f, 3.1f, 1.3f));
        DrawHead(pen.Piece(Head, at: new(0, 4.2f, -0.5f)).At(default, scale: Size * 1.2f));
    }

    /// <summary>Clods lie before whoever has come up, and a few crumbs have rolled away.</summary>
    static void DrawHill(Pen pen)
    {
        const int Crumbs = 9, Clods = 7;
        var soil = pen.In(Soil).Shaded(static (place, soil) => soil * (0.8f + 0.45f * Noise.Smooth(place * 2.2f)));
        // The waves change the radius by at most 4 percent, and height shifts them so that the
        // furrows slant. 5 and 11 must stay whole, or the outline would not close after a full
        // turn.
        soil.Lathe(56, static (angle, height) => 1 + 0.025f * MathF.Sin(5 * angle + 2 * height) + 0.015f * MathF.Sin(11 * angle - 3 * height), (4.7f, 0),
            (4.5f, 0.35f), (4.1f, 0.8f), (3.5f, 1.2f), (2.8f, 1.45f), (1.9f, 1.6f));
        for (var i = 0; i < Clods; i++)
        {
            // Clods / 2 is a whole 3, so the factor runs from -3 to 3 and the angle from -1.56 to
            // 1.56: half a circle on the viewer's side.
            var (pick, way) = (Noise.Pick(i, 2), MathF.SinCos(0.52f * (i - Clods / 2)));
            soil.Blob(new Vector3(way.Sin, 0, way.Cos) * (2.7f + 0.5f * pick) + new Vector3(0, 1.15f, 0), new(0.95f + 0.2f * pick, 0.6f + 0.2f * pick, 0.8f), fineness: 2, dents: 0.3f, seed: i);
        }
        for (var i = 0; i < Crumbs; i++)
        {
            var (pick, way) = (Noise.Pick(i, 5), MathF.SinCos(MathF.Tau * (i + 0.4f * Noise.Pick(i, 8)) / Crumbs));
            soil.Blob(new Vector3(way.Sin, 0, way.Cos) * (5 + 0.5f * pick) + new Vector3(0, 0.1f, 0), new(0.2f + 0.2f * pick), fineness: 1, seed: i);
        }
    }

    /// <summary>A shovel with four fingers along z, palm down.</summary>
    static void DrawHand(Pen pen)
    {
        pen.In(Pink).Egg(default, new(0.82f, 0.42f, 0.75f), segments: 20);
        for (var finger = 0; finger < 4; finger++)
        {
            // Counted from 1.5, the four fingers spread evenly to both sides, from -0.675 to 0.675
            // radians.
            var way = MathF.SinCos(0.45f * (finger - 1.5f));
            pen.In(Pink).Bolster(10, (new(0.5f * way.Sin, 0, 0.45f * way.Cos), 0.25f), (new(1.25f * way.Sin, -0.05f, 1.2f * way.Cos), 0.22f));
        }
    }

    /// <summary>It looks up at the viewer, above the fist around its stalk.</summary>
    static void DrawDaisy(Pen pen)
    {
        const int Petals = 10;
        pen.In(Stalk).Taper(0.16f, 0.14f, 8, new(0, -1.1f, 0.4f), new(0, 0.6f, 0), new(0.6f, 2.3f, -0.3f));
        pen.In(Pink).Egg(default, new(0.75f, 0.62f, 0.7f), segments: 20);
        for (var finger = 0; finger < 3; finger++)
            pen.In(Pink).Bolster(10, (new(-0.5f, 0.35f - 0.34f * finger, 0.45f), 0.21f), (new(0.35f, 0.35f - 0.34f * finger, 0.66f), 0.21f));
        var flower = pen.Along(new(0.65f, 2.6f, -0.3f), new(0, 0.85f, 0.55f));
        // Petals stand 36 degrees apart and overlap; lifting each odd one by 0.05 keeps neighbours
        // out of one plane, and an even count lets this alternate all around.
        for (var petal = 0; petal < Petals; petal++)
            flower.At(default, turn: new(0, 360f * petal / Petals, 0)).In(White).Egg(new(0, 0.05f * (petal % 2), 1.05f), new(0.4f, 0.12f, 0.72f), segments: 14);
        flower.In(Helmet).Dome(default, 0.58f, squash: 0.7f, segments: 20);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, new(2.1f, 1.9f, 1.8f), segments: 40);
        var muzzle = pen.At(0, -0.75f, 1.35f);
        muzzle.In(Muzzle).Egg(default, Snout, segments: 28);
        muzzle.Laugh(Snout, 0.74f, -0.12f, 0.5f);
        pen.In(Pink).Egg(new(0, -0.35f, 2.3f), new(0.6f, 0.48f, 0.45f), segments: 24);
        pen.OnBothSides(static side =>
        {
            side.In(White).Box(0.14f, -1, 2.26f, 0.26f, 0.26f, 0.12f, 0.05f);
            side.In(Pink).Egg(new(1.5f, -0.5f, 1.05f), new(0.36f, 0.26f, 0.2f), segments: 16);
            var glass = side.Along(new(0.74f, 0.3f, 1.54f), new(0.18f, 0.05f, 1));
            glass.In(White).Dome(new(0, 0.1f, 0), 0.62f, squash: 0.5f, segments: 28);
            glass.In(Rim).Hoop(new(0, 0.16f, 0), Vector3.UnitY, 0.66f, 0.1f, segments: 32);
            // The ball reaches z 2.13, beyond the glass at about 1.95, so the black shows in front
            // of it.
            side.In(Black).Ball(new(0.68f, 0.28f, 1.76f), 0.37f, segments: 20);
            side.In(White).Ball(new(0.8f, 0.44f, 2.06f), 0.12f, segments: 10);
        });
        DrawHelmet(pen.At(new(0, 1.2f, -0.1f), turn: new(-8, 0, 0)));
    }

    /// <summary>With a lamp that burns.</summary>
    static void DrawHelmet(Pen pen)
    {
        pen.In(Helmet).Lathe(40, (1.7f, -0.1f), (2, -0.06f), (2, 0.08f), (1.72f, 0.16f), (1.62f, 0.6f), (1.25f, 1.1f), (0.65f, 1.4f), (0, 1.48f));
        // Nine points over half a circle: from z -1.66, over a height of 1.5 in the middle, just
        // above the crown's 1.48, to z 1.66.
        pen.In(Seam).Taper(0.16f, 0.16f, 8, [.. from step in Enumerable.Range(0, 9) let way = MathF.SinCos(MathF.PI * (step / 8f - 0.5f))
            select new Vector3(0, 0.1f + 1.4f * way.Cos, 1.66f * way.Sin)]);
        var lamp = pen.Along(new(0, 0.6f, 1.45f), new(0, 0.3f, 1));
        lamp.In(Seam).Lathe(24, (0.4f, 0), (0.54f, 0.4f), (0.42f, 0.46f));
        lamp.In(Lamp).Dome(new(0, 0.38f, 0), 0.45f, squash: 0.5f, segments: 20);
    }
}
