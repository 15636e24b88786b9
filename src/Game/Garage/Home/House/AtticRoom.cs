/*
 * Draws the attic, its fixed things apart from the one that moves. The ball is a piece named
 * spinner, which DollsRoom finds by that name and turns about its upright axis. Its thread is
 * drawn in Furnish and stays still, so both need the same x and z.
 */
namespace Game.Garage.Home.House;

/// <summary>Boxes under the beams, a ball of mirrors, and the moon on the wall.</summary>
sealed class AtticRoom(float middle) : RoomModel(middle)
{
    protected override uint Wall => 0x6573B4;
    protected override uint Floor => 0x7E5B3E;
    protected override uint Door => 0x6E5238;

    protected override void DrawWall(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
            pen.In(0x6E4B31).Box(side * 0.96f, 1.02f, -0.04f, 0.09f, 2.04f, 0.08f, 0.01f);
        foreach (var side in new[] { -1, 1 })
            pen.At(new(side * 0.78f, 1.83f, -0.04f), turn: new(0, 0, side * 45)).In(0x6E4B31).Box(0, 0, 0, 0.08f, 0.62f, 0.08f, 0.01f);
        pen.In(new Paint(0xF4ECC4, glow: 0.6f)).Disc(new(-0.5f, 1.55f, -0.01f), -Vector3.UnitZ, 0.15f, 0.02f, segments: 20);
    }

    protected override void Furnish(Pen pen)
    {
        // The second box starts at y = 0.36, the size of the first, and so stands on it.
        foreach (var (x, y, z, size, turn) in new[] { (0.76f, 0f, 1f, 0.36f, 8f), (0.74f, 0.36f, 1.02f, 0.26f, -12f), (0.36f, 0f, 1.04f, 0.3f, -6f) })
        {
            var box = pen.At(new(x, y, z), new(0, turn, 0));
            box.In(new Paint(0xC99A62, 0)).Box(0, size / 2, 0, size, size, size, 0.012f);
            box.In(new Paint(0xE6CD9A, 0)).Box(0, size / 2, 0, size * 0.18f, size + 0.006f, size + 0.006f, 0.01f);
        }
        pen.At(0, 0, 1).In(0xA54B6B).Lathe(24, (0.17f, 0), (0.17f, 0.17f), (0.19f, 0.17f), (0.19f, 0.24f), (0, 0.25f)); // a hat box
        // The thread ends at 0.88, just inside the ball, whose top is at 0.76 + 0.15 = 0.91.
        pen.In(0xF1E4C8).Rod(new(0.42f, Height, 0.78f), new(0.42f, 0.88f, 0.78f), 0.008f, segments: 5);
    }

    /// <summary>
    /// Angle times 3 and height times 24, rounded down, give facets a third of a radian wide and
    /// about 0.04 high; all points of a facet share one pick and so one brightness.
    /// </summary>
    protected override void DrawLiving(Pen pen) => pen.Piece("spinner", At(new(0.42f, 0.76f, 0.78f))).In(new Paint(0xDDE6F5, 0.95f)).Shaded(static (at, color) =>
        color * (0.5f + 0.75f * Noise.Pick((int)MathF.Floor(MathF.Atan2(at.X, at.Z) * 3), (int)MathF.Floor(at.Y * 24)))).Ball(default, 0.15f, segments: 24);
}
