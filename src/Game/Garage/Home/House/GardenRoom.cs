/*
 * Draws the garden room: sun, clouds and hill on the wall, then a tree, a fort and flowers on the
 * floor. It overrides no DrawLiving and so adds no spinner or sleeper of its own.
 */
namespace Game.Garage.Home.House;

/// <summary>A carpet of grass before a painted sky, with a tree and a brick fort.</summary>
sealed class GardenRoom(float middle) : RoomModel(middle)
{
    protected override uint Wall => 0x9CD0EE;
    protected override uint Floor => 0x76B443;
    protected override uint Door => 0x3F8E5A;

    protected override void DrawWall(Pen pen)
    {
        pen.In(new Paint(0xFFD65A, glow: 0.1f)).Disc(new(-0.6f, 1.62f, -0.01f), -Vector3.UnitZ, 0.2f, 0.02f, segments: 20);
        // Overlapping discs make two clouds. They lie at -0.02, before the sun at -0.01, because
        // the first one covers part of it.
        foreach (var (x, y, size) in new[] { (-0.36f, 1.52f, 0.15f), (-0.2f, 1.56f, 0.11f), (0.62f, 1.84f, 0.11f), (0.78f, 1.83f, 0.08f) })
            pen.In(new Paint(0xF7FBFF, 0)).Disc(new(x, y, -0.02f), -Vector3.UnitZ, size, 0.02f, segments: 16);
        pen.In(new Paint(0x5E9E3C, 0)).Blob(new(0.35f, 0.05f, 0), new(0.75f, 0.42f, 0.1f), seed: 2);
    }

    protected override void Furnish(Pen pen)
    {
        pen.In(0x8A5A34).Rod(new(0.76f, 0, 0.85f), new(0.74f, 0.6f, 0.87f), 0.06f);
        pen.In(new Paint(0x4E9A3A, 0, sway: 0.03f)).Blob(new(0.73f, 0.78f, 0.87f), new(0.28f, 0.3f, 0.26f), seed: 3);
        pen.In(new Paint(0x6DB544, 0, sway: 0.03f)).Blob(new(0.64f, 0.66f, 0.74f), new(0.16f), seed: 5);
        for (var i = 0; i < 9; i++) // a fort of bricks, with battlements
        {
            // Four bricks to a row: 0 to 3 and 4 to 7 fill two rows, and 8 alone begins the third,
            // where it is shifted by 0.1 as a battlement.
            var (row, column) = (i / 4, i % 4);
            pen.In(i % 2 == 0 ? 0xC65B43u : 0xD98E4Au).Box(-0.16f + column * 0.17f + (row == 2 ? 0.1f : 0), 0.07f + row * 0.13f, 0.98f, 0.16f, 0.125f, 0.16f, 0.012f);
        }
        // The other battlement, at the height of the third row: 0.07 + 2 * 0.13 = 0.33.
        pen.In(0xC65B43).Box(0.35f, 0.33f, 0.98f, 0.12f, 0.125f, 0.16f, 0.012f);
        // The suffix u makes the colours uint; without it the tuple would hold int, which does not
        // turn into uint by itself.
        foreach (var (x, z, color) in new[] { (-0.3f, 0.78f, 0xF5D04Cu), (0.48f, 0.74f, 0xE9638Bu), (0.94f, 0.62f, 0xF4F0E2u) })
        {
            pen.In(0x3F7E2E).Rod(new(x, 0, z), new(x, 0.12f, z), 0.012f, segments: 5);
            pen.In(color).Ball(new(x, 0.15f, z), 0.045f, segments: 8);
        }
    }
}
