namespace Game.Workshop.Blocks;

/// <summary>
/// What stands of a brick, seen from above. Beside half a brick that is gone, corners are cut off: who comes along the middle of the brick slips in all the same.
/// </summary>
static class BrickPlan
{
    /// <summary>Metres that are cut off, across the way and along it.</summary>
    const float CutAcross = 0.85f, CutAlong = 0.75f;

    /// <summary>Whether half of the brick beyond a side is gone, and only the other half stands.</summary>
    public static bool IsWayBeside(MapBlocks blocks, XYZPos cell, int side) =>
        blocks[cell].IsBreakable && blocks[cell + BlockSide.Walls[side].Beyond] is { IsBreakable: true } next && next.Wear.IsOpen((side + 2) % QuadLife.Length);

    /// <summary>Whether a block is a box that fills its cell.</summary>
    public static bool IsBox(MapBlocks blocks, XYZPos cell)
    {
        var block = blocks[cell];
        if (!block.IsFull || !block.IsBreakable)
            return block.IsFull;
        for (var side = 0; side < BlockSide.Walls.Count; side++)
            if (IsWayBeside(blocks, cell, side))
                return false;
        return true;
    }

    /// <summary>A corner of one of its boxes, or the two points between which that is cut off: the first beside it along x, the second along z.</summary>
    /// <param name="corner">Seen from the middle of the brick.</param>
    /// <param name="x">1 if it is the right end of the box, -1 if it is the left one.</param>
    /// <param name="z">The same for the far and the near end.</param>
    public static (Vector2 First, Vector2 Second) CornerAt(MapBlocks blocks, XYZPos cell, Vector2 corner, int x, int z)
    {
        var (isBesideX, isBesideZ) = (IsBesideWay(x > 0 ? 0 : 2, corner.X), IsBesideWay(z > 0 ? 3 : 1, corner.Y));
        return !isBesideX && !isBesideZ ? (corner, corner)
            : (corner with { X = corner.X - x * (isBesideX ? CutAcross : CutAlong) }, corner with { Y = corner.Y - z * (isBesideX ? CutAlong : CutAcross) });

        bool IsBesideWay(int side, float edge) => edge == 0 ? blocks[cell].Wear.IsOpen(side) : IsWayBeside(blocks, cell, side);
    }
}
