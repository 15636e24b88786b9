namespace Game.Workshop.Blocks;

/// <summary>How a kind of block looks. It lays tiles where one sees something of it.</summary>
public abstract class BlockLook
{
    public abstract void Stamp(BlockStamp stamp, XYZPos cell, Block block);

    public static BlockLook Of(Block block) => block.RawID switch
    {
        Block.Slope => SlopeLook.Instance,
        Block.Brick => BrickLook.Clay,
        Block.Tin => BrickLook.Tin,
        _ => WoodLook.Instance,
    };
}
