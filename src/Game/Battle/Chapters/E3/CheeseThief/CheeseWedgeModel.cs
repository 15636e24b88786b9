/*
 * Draws a wedge of cheese on a plate, all through one stretched pen. The plate stays straight,
 * while cheese, rind and holes share a second pen, turned by -72 degrees, so they keep together.
 */
namespace Game.Battle.Chapters.E3;

/// <summary>A large piece with holes, of which somebody has eaten.</summary>
sealed class CheeseWedgeModel : Model
{
    const float Height = 1.9f;

    static readonly Paint Cheese = new(0xF2C544, 0.15f, glow: 0.08f), Hole = new(0xC48E22, 0.05f), Rind = new(0xC65038, 0.35f), Plate = new(0xFFFAF0, 0.4f, glow: 0.12f), Rim = new(0x6C93A8, 0.4f);

    protected override void Draw(Pen pen)
    {
        // The top of the rind, at 0.08 + 1.92 = 2, comes to 3 metres, the height of the obstacle
        // in CheeseWedge.
        pen = pen.At(Matrix4x4.CreateScale(1.75f, 1.5f, 1.75f)); // one sees at once what they all want, and who is behind it
        pen.In(Plate).Lathe(60, (1.2f, 0), (1.9f, 0.12f), (1.95f, 0.16f), (1.9f, 0.18f), (1.3f, 0.08f), (0, 0.08f));
        // Lies about 0.012 above the slope of the plate, or it would be hidden.
        pen.In(Rim).Lathe(60, (1.87f, 0.187f), (1.77f, 0.17f)); // painted on
        var piece = pen.At(new Vector3(0, 0.08f, 0), turn: new(0, -72, 0));
        piece.In(Cheese).Plate([new(0, -1.5f), new(1.25f, 0.95f), new(0.7f, 1.2f), new(0, 1.3f), new(-0.7f, 1.2f), new(-1.25f, 0.95f)], 0, Height, 0.07f);
        // Five points on each curve give four plates, each between neighbouring points.
        Vector2[] inside = [new(1.28f, 0.95f), new(0.72f, 1.24f), new(0, 1.35f), new(-0.72f, 1.24f), new(-1.28f, 0.95f)],
            outside = [new(1.32f, 1.05f), new(0.76f, 1.36f), new(0, 1.47f), new(-0.76f, 1.36f), new(-1.32f, 1.05f)];
        for (var i = 0; i + 1 < inside.Length; i++)
            piece.In(Rind).Plate([inside[i], inside[i + 1], outside[i + 1], outside[i]], 0, Height + 0.02f, 0);
        foreach (var (x, z, radius) in new[] { (0.1f, -0.7f, 0.17f), (-0.4f, 0.2f, 0.3f), (0.45f, 0.45f, 0.24f), (0.1f, 0.9f, 0.16f), (0.25f, -0.15f, 0.13f) })
            piece.In(Hole).Disc(new(x, Height - 0.005f, z), Vector3.UnitY, radius, 0.015f, segments: 20);
        // Along runs from 0 at the tip to 1 at the back corner: 0.7 gives x 0.875 and z 0.215. The
        // direction is square to that cut face, so the holes lie flat on it.
        foreach (var side in new[] { -1, 1 })
            foreach (var (along, height, radius) in new[] { (0.25f, 0.5f, 0.2f), (0.45f, 1.35f, 0.24f), (0.7f, 0.7f, 0.3f), (0.85f, 1.45f, 0.17f) })
                piece.In(Hole).Disc(new(side * 1.25f * along, height, -1.5f + 2.45f * along), new(side * 0.89f, 0, -0.455f), radius, 0.015f, segments: 18);
    }
}
