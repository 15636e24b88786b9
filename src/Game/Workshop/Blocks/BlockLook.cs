namespace Game.Workshop.Blocks;

/// <summary>How a kind of block looks. It lays tiles where one sees something of it.</summary>
public abstract class BlockLook
{
    public abstract void Stamp(BlockStamp stamp, XYZPos cell, Block block);

    public static BlockLook Of(Block block, BlockDress dress) => block.RawID switch
    {
        Block.Slope or Block.RisingBelt => SlopeLook.Instance,
        Block.Brick => dress.HasParcels ? ParcelLook.Instance : ClayLook.Instance,
        Block.Tin => TinLook.Instance,
        _ => WoodLook.Instance,
    };
}
