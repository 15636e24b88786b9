/*
 * Draws a round rug with a lion's head from flat sheets, whose order is only their height, counted
 * in steps of Layer. Draw lays three grounds and gives DrawLion the fourth level; DrawLion stacks
 * mane, crown and face on it, with DrawCrown and Spot for the smaller shapes. Whoever adds a shape
 * has to give it a level of its own wherever it overlaps another colour, or the two share one
 * plane.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>Round, with a golden edge, and on it the lion of a coat of arms, who has blushed under his crown.</summary>
sealed class LionRugModel : Model
{
    const float Radius = 4.1f, Layer = 0.015f;

    static readonly Paint Blue = new(0x2C62D6, 0, glow: 0.12f), Cream = new(0xFFF3D6, 0, glow: 0.15f), Gold = new(0xFFBE32, 0, glow: 0.15f), Mane = new(0xF07F22, 0, glow: 0.15f),
        Shade = new(0xC85C18, 0, glow: 0.1f), Dark = new(0x3A2430, 0), Blush = new(0xFF9A7A, 0, glow: 0.15f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.1f, 0);
        // The absolute sine has 28 arcs in a full turn, so 168 points give each scallop 6. Change
        // the one number with the other, or the scallops become uneven.
        pen.In(Gold).Patch(static angle => Radius + 0.3f * MathF.Abs(MathF.Sin(angle * 14)), square: 3, around: 168);
        pen.At(0, Layer, 0).In(Cream).Patch(static _ => Radius - 0.15f, square: 3, around: 64);
        pen.At(0, 2 * Layer, 0).In(Blue).Patch(static _ => Radius - 0.5f, square: 3, around: 64);
        // The scale shrinks the steps of height within the lion, too: 0.88 * 0.015 is about 0.013.
        DrawLion(pen.At(new(0, 3 * Layer, -0.5f), scale: 0.88f));
    }

    static void DrawLion(Pen pen)
    {
        // The same waves as the mane's, but 0.3 wider, so a dark rim of even breadth shows around
        // it.
        pen.In(Shade).Patch(static angle => 2.95f + 0.4f * MathF.Abs(MathF.Sin(angle * 6)), square: 3, around: 144);
        pen.At(0, Layer, 0).In(Mane).Patch(static angle => 2.65f + 0.4f * MathF.Abs(MathF.Sin(angle * 6)), square: 3, around: 144);
        DrawCrown(pen.At(0, 2 * Layer, 2.45f));
        var face = pen.At(0, 3 * Layer, -0.2f);
        face.OnBothSides(static side =>
        {
            Spot(side.In(Gold), 1.65f, 1.6f, 0.72f);
            Spot(side.At(0, Layer, 0).In(Blush), 1.65f, 1.6f, 0.4f);
        });
        face.At(0, 2 * Layer, 0).In(Gold).Patch(static angle => 2.2f + 0.12f * MathF.Cos(2 * angle), square: 3, around: 48);
        face.At(0, 3 * Layer, 0).OnBothSides(static side =>
        {
            Spot(side.In(Blush), 1.45f, -0.35f, 0.42f);
            Spot(side.At(0, Layer, 0).In(Cream), 0.5f, -0.75f, 0.68f);
            Spot(side.In(Dark), 0.9f, 0.5f, 0.42f);
        });
        // The glints are not mirrored: both are shifted by -0.13, to -1.03 and 0.77, as if one
        // light fell on both eyes.
        foreach (var side in new[] { -1, 1 })
            Spot(face.At(0, 4 * Layer, 0).In(Cream), side * 0.9f - 0.13f, 0.66f, 0.15f);
        face.At(0, 5 * Layer, -0.3f).In(Dark).Patch(static angle => 0.4f + 0.1f * MathF.Sin(3 * angle), square: 3, around: 30);
        // Turned by 90 degrees, the line's y becomes the rug's z, so negative values lie below the
        // nose.
        var mouth = face.At(new(0, 5 * Layer, 0), turn: new(90, 0, 0)).In(Dark);
        mouth.Line(0.13f, new(-0.8f, -0.95f), new(-0.5f, -1.15f), new(-0.15f, -1.05f), new(0, -0.75f), new(0.15f, -1.05f), new(0.5f, -1.15f), new(0.8f, -0.95f));
    }

    static void DrawCrown(Pen pen)
    {
        // Each spike is 1.3 wide but only 0.85 from the next, so their feet overlap into one band,
        // and lean moves just the outer tips apart.
        foreach (var (x, lean) in new[] { (-0.85f, -0.35f), (0, 0), (0.85f, 0.35f) })
        {
            int Corner(float across, float up) => pen.In(Gold).Corner(new(across, 0, up), Vector3.UnitY);
            pen.Triangle(Corner(x - 0.65f, 0), Corner(x + 0.65f, 0), Corner(x + lean, 1.5f));
            Spot(pen.At(0, Layer, 0).In(Cream), x + lean, 1.5f, 0.2f);
        }
    }

    /// <summary>
    /// A circle is a patch of constant radius. It moves the pen only along x and z, so the caller's
    /// pen decides the level.
    /// </summary>
    static void Spot(Pen pen, float x, float z, float radius) => pen.At(x, 0, z).Patch(_ => radius, square: 3, around: 24);
}
