namespace Game.Workshop.Blocks;

/// <summary>A wooden wedge that goes up to its right.</summary>
sealed class SlopeLook : BlockLook
{
    public static readonly SlopeLook Instance = new();

    const float Half = CMapCommon.RECT_WIDTH / 2f;

    public override void Stamp(BlockStamp stamp, XYZPos cell, Block block)
    {
        var turn = Space.Turn(0, block.Rotation * 90);
        Vector3 At(float x, float y, float z) => MapBlocks.PlaceOf(cell) + Vector3.Transform(new(x * Half, y * CMapCommon.RECT_HEIGHT, z * Half), turn);
        Vector3 a = At(-1, 0, -1), b = At(1, 1, -1), c = At(1, 1, 1), d = At(-1, 0, 1), e = At(1, 0, -1), f = At(1, 0, 1);
        stamp.Face(WoodLook.Wood * 1.1f, 0.05f, a, b, c, d);
        stamp.Face(WoodLook.Wood, 0.05f, a, e, b);
        stamp.Face(WoodLook.Wood, 0.05f, d, c, f);
        stamp.Face(WoodLook.Wood, 0.05f, e, f, c, b);
    }
}
