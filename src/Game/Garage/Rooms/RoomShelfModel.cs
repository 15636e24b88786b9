/*
 * Draws the shelf together with the piece of nursery wall behind it. Draw works from back to
 * front: wallpaper with dots, boards below the rail, the rail, then the wooden shelf with its red
 * edge and two brackets. Grain tints the wood.
 */
namespace Game.Garage.Rooms;

/// <summary>A shelf on the wall of a nursery. The middle of its board is the origin, and its front looks back.</summary>
sealed class RoomShelfModel : Model
{
    /// <summary>Metres.</summary>
    const float Length = 4.6f, Depth = 0.86f, Thickness = 0.09f, WallWidth = 9, Above = 3.4f, Below = 3, Rail = -0.95f, Spot = 0.42f;

    static readonly Paint Paper = new(0x7FC4D6, 0.02f), Dots = new(0xA7DCE6, 0.02f), Boards = new(0xF6EBD6, 0.08f), Wood = new(0xC98F56, 0.08f),
        Red = new(0xE5482F, 0.12f), Brass = new(0xE8B45A, 0.5f);

    protected override Baking Baking => Baking.Scenery;

    protected override void Draw(Pen pen)
    {
        // The wallpaper's front face lies exactly here, so dots and boards are placed by this
        // depth.
        var wall = Depth / 2 + 0.02f;
        pen.In(Paper).Box(0, (Above + Rail) / 2, wall + 0.02f, WallWidth, Above - Rail, 0.04f, 0);
        // Rows 0 to 9 fit (9 * 0.42 = 3.78, below 4.15). Odd rows begin half a step further right,
        // which staggers the dots.
        for (var row = 0; row * Spot < Above - Rail - 0.2f; row++)
            for (var x = -WallWidth / 2 + (row % 2 + 1) * Spot / 2; x < WallWidth / 2; x += Spot)
                pen.In(Dots).Disc(new(x, Rail + 0.25f + row * Spot, wall), -Vector3.UnitZ, 0.05f, 0.003f, segments: row % 2 == 0 ? 5 : 14);
        for (var x = -WallWidth / 2; x < WallWidth / 2; x += 0.3f)
            pen.In(Boards).Box(x + 0.15f, (Rail - Below) / 2, wall, 0.29f, Rail + Below, 0.05f, 0.012f);
        pen.In(Boards).Box(0, Rail, wall - 0.03f, WallWidth, 0.09f, 0.1f, 0.02f);

        // Lowered by half its thickness, so that its top is y = 0, where the seats stand.
        pen.In(Wood).Shaded(Grain).Box(0, -Thickness / 2, 0, Length, Thickness, Depth, 0.02f);
        pen.In(Red).Box(0, -Thickness / 2, -Depth / 2 - 0.006f, Length - 0.02f, 0.035f, 0.02f, 0.006f);
        foreach (var x in new[] { -Length / 2 + 0.3f, Length / 2 - 0.3f })
        {
            // The outline is given as depth and height; the query below turns each pair into z and
            // y.
            Vector2[] corners = [new(-Depth / 2 + 0.12f, -Thickness), new(wall - 0.02f, -Thickness), new(wall - 0.02f, -0.62f), new(wall - 0.1f, -0.62f)];
            pen.In(Wood).Shaded(Grain)
                .Convex(0.01f, from side in new[] { -0.03f, 0.03f } from point in corners select new Vector3(x + side, point.Y, point.X));
            pen.In(Brass).Disc(new(x, -Thickness / 2, -Depth / 2 - 0.014f), -Vector3.UnitZ, 0.026f, 0.012f);
        }
    }

    /// <summary>
    /// The noise changes slowly along x and fast along y and z, so the streaks run lengthwise.
    /// </summary>
    static Color Grain(Vector3 at, Color wood) => wood * (0.86f + 0.22f * Noise.Rough(new(at.X * 1.1f, at.Y * 9, at.Z * 14)));
}
