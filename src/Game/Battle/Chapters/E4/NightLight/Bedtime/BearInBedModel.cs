/*
 * Draws the bear and his bed as one still model, from the frame up: linen, quilt, head, arms. Size
 * sets the frame, the linen and the width of the quilt, and BearInBed uses it as its own size too.
 * Pillow, bear and stars have fixed numbers, so they do not follow when Size changes.
 */
using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>A great bear, tucked in up to his chin. He lies on his back, so that those who play here see all of his face.</summary>
sealed class BearInBedModel : Model
{
    /// <summary>Of the bed, in metres.</summary>
    public static readonly Vector3 Size = new(7.2f, 1.5f, 9.4f);

    static readonly Paint Frame = new(0xFFE9C8, 0.1f, glow: 0.15f), Linen = new(0xFFFFFF, 0, glow: 0.2f), Quilt = new(0x1FB5A8, 0, glow: 0.2f), Gold = new(0xFFD24A, 0.05f, glow: 0.4f),
        Fur = new(0xF0A050, 0, glow: 0.35f), Muzzle = new(0xFFE2B4, 0, glow: 0.35f), Pink = new(0xFF8C8C, 0, glow: 0.3f), Dark = new(0x33201C, 0.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var (half, length) = (Size.X / 2, Size.Z);
        pen.In(Frame).Box(0, 0.5f, 0, Size.X, 1, length, 0.2f);
        // The headboard is a whole disc, as wide as the bed. Its middle is at 1.9 and its radius
        // 3.6, so the lower part vanishes in the bed and below the floor, and only an arch up to
        // 5.5 shows.
        pen.At(0, 1.9f, length / 2 - 0.3f).Along(default, -Vector3.UnitZ).In(Frame).Disc(new(0, -0.25f, 0), Vector3.UnitY, half, 0.5f, segments: 44);
        pen.In(Linen).Box(0, 1.2f, 0, Size.X - 0.5f, 1, length - 0.5f, 0.3f);
        pen.In(Linen).Egg(new(0, 2, 2.6f), new(3.3f, 0.85f, 1.9f), segments: 24);
        DrawQuilt(pen.At(0, 1.2f, -1.9f));
        DrawHead(pen.At(new(0, 3, 1.75f), turn: new(-58, 160, 0), scale: 1.15f)); // he looks along z
        pen.OnBothSides(static side => side.In(Fur).Bolster(16, (new(2.3f, 2.3f, 0.5f), 0.6f), (new(1.5f, 2.85f, -0.45f), 0.68f)));
    }

    /// <summary>Over his belly and his feet, with its hem folded back.</summary>
    static void DrawQuilt(Pen pen)
    {
        pen.In(Quilt).Cushion(new(Size.X + 0.1f, 1.1f, 5.4f), 0.55f);
        pen.In(Quilt).Egg(new(0, 0.6f, 0.7f), new(2.6f, 1.35f, 2.6f), segments: 26);
        pen.OnBothSides(static side => side.In(Quilt).Egg(new(1, 0.8f, -1.8f), new(0.85f, 1, 0.75f), segments: 18));
        // Five points that rise from 0.75 at the sides to 1.5 in the middle, so that the hem goes
        // over the belly instead of through it.
        pen.In(Linen).Bolster(16, (new(-3.4f, 0.75f, 2.2f), 0.5f), (new(-1.8f, 1.25f, 2.2f), 0.5f), (new(0, 1.5f, 2.2f), 0.5f), (new(1.8f, 1.25f, 2.2f), 0.5f), (new(3.4f, 0.75f, 2.2f), 0.5f));
        // The outer four stars lie on the flat of the quilt. The middle one lies on the belly,
        // whose surface is at about 1.95 there, so its 1.98 has to change with the belly. Turning
        // by 40 degrees for each metre of x makes them lie at different angles.
        foreach (var (x, y, z, size) in new[] { (-2.9f, 1.13f, 0.8f, 0.55f), (2.9f, 1.13f, 0.3f, 0.6f), (0, 1.98f, 0.5f, 0.75f), (-2.7f, 1.13f, -1.5f, 0.6f), (2.8f, 1.13f, -1.9f, 0.5f) })
            pen.At(new(x, y, z), turn: new(0, 40 * x, 0)).In(Gold).Star(size);
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, new(2.15f, 1.85f, 1.7f), segments: 36);
        pen.In(Muzzle).Egg(new(0, -0.6f, 1.3f), new(0.95f, 0.72f, 0.65f), segments: 24);
        pen.In(Dark).Egg(new(0, -0.25f, 1.9f), new(0.4f, 0.28f, 0.2f), segments: 20);
        // The mouth is a parabola through nine points, with share from -1 to 1. Its corners are
        // 0.25 higher than its middle, for a smile, and 0.12 further back, to go round the muzzle.
        pen.In(Dark).Tube(0.07f, [.. from i in Enumerable.Range(-4, 9) let share = i / 4f select new Vector3(0.5f * share, -1.05f + 0.25f * share * share, 1.83f - 0.12f * share * share)]);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Egg(new(1.65f, 1.35f, -0.1f), new(0.85f, 0.85f, 0.5f), segments: 20);
            // The inner ear reaches 0.55 forward and the fur only 0.4, or the pink would not show.
            side.In(Pink).Egg(new(1.65f, 1.35f, 0.25f), new(0.52f, 0.52f, 0.3f), segments: 16);
            side.In(Pink).Egg(new(1.42f, -0.4f, 1.08f), new(0.38f, 0.26f, 0.2f), segments: 12);
        });
        // Both eyes get the same direction, which OnBothSides would mirror: he would squint.
        foreach (var x in new[] { -0.82f, 0.82f })
            pen.Along(new(x, 0.35f, 1.3f), new(-0.5f, 0.05f, 1)).Eye(0.52f); // to the light
    }
}
