using Game.Workshop.Blocks;

namespace Game.Workshop.Online.Shop;

/// <summary>How the parcels of the toy shop are tied up: ribbons lead to all sides from each toy that is walled in. They fall off when one of the sides has a hole.</summary>
static class Ribbons
{
    /// <summary>The side of a cell over which one leads, if there is one.</summary>
    public static BlockSide? Over(MapBlocks blocks, XYZPos cell) =>
        BlockSide.Walls.FirstOrDefault(side => cell - side.Beyond is var toy && blocks[toy].IsAir && blocks.IsWalledIn(toy));
}
