/*
 * Lays the floor cell by cell with small square tiles that follow the height of Tub.FloorAt.
 * DrawFloor drops tiles behind the wall, GlazeAt chooses a colour by the place in the tub, and
 * DrawTile draws both the tile and its joint.
 */
namespace Game.Battle.Arenas.Bathtub;

// The mosaic.
sealed partial class TubModel
{
    /// <summary>From one tile to the next, and the joint between them, in metres.</summary>
    const float Tile = 0.75f, Gap = 0.07f;

    static readonly Color Pale = Color.Hex(0x6FDCE0), Light = Color.Hex(0x55CEDA), Sea = Color.Hex(0x3CBDD2), Deep = Color.Hex(0x1B87B0),
        Cream = Color.Hex(0xFBEBCB);

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        const int Row = (int)(Cell / Tile);
        var (left, low) = (x * Cell - Map.Size.X / 2, z * Cell - Map.Size.Y / 2);
        // Moves the pen from the middle of the cell back to that of the tub, since heights and
        // glazes go by places in the tub.
        var floor = pen.At(-left - Cell / 2, 0, -low - Cell / 2);
        for (var i = 0; i < Row * Row; i++)
        {
            var (aside, ahead) = (left + (i % Row + 0.5f) * Tile, low + (i / Row + 0.5f) * Tile);
            // Tiles up to 0.3 m behind the wall stay, so no gap shows under the rim.
            if (Tub.WayToWall(aside, ahead) < -0.3f)
                continue;
            var glaze = GlazeAt(aside, ahead) * (0.94f + 0.1f * Noise.Pick((int)(aside * 4), (int)(ahead * 4), 5));
            DrawTile(floor.In(new Paint(glaze, 0.1f)), aside, ahead, (Tile - Gap) / 2, 0);
            DrawTile(floor.In(Joint), aside, ahead, Tile / 2, -0.025f); // after the tile, which hides most of it
        }
    }

    static void DrawTile(Pen pen, float x, float z, float half, float above)
    {
        pen.Quad(At(-half, -half), At(half, -half), At(half, half), At(-half, half));

        int At(float aside, float ahead) => pen.Corner(new(x + aside, Tub.FloorAt(x + aside) + above, z + ahead), Vector3.UnitY);
    }

    static Color GlazeAt(float x, float z)
    {
        // The border goes before the ring at the drain, and both before the waves: 1.2 m from the
        // wall is cream, 2 m is deep.
        if (Tub.WayToWall(x, z) is var way and < 2.4f)
            return way is > 0.8f and < 1.6f ? Cream : Deep;
        if (new Vector2(x, z).Length() is var toDrain and < 4.2f)
            return toDrain is > 2.4f and < 3.4f ? Cream : Deep;
        var waves = MathF.Sin(z * 0.9f + 1.3f * MathF.Sin(x * 0.42f));
        return waves > 0.72f ? Sea : waves > 0.1f ? Light : Pale;
    }
}
