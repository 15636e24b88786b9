namespace Game.Workshop.Blocks;

/// <summary>What fills a whole cell of a built map: wood, a slope or a brick. There are thousands of them, so they are no objects of their own.</summary>
/// <param name="RawID">Its number in the table of things, or 0 for air.</param>
/// <param name="Rotation">Quarter turns to the right.</param>
public readonly record struct Block(int RawID, int Rotation = 0)
{
    public const int Cube = CMapCommon.CUBE, Slope = CMapCommon.SLOPE, Brick = 53, Tin = 54;

    /// <summary>What fire has done to it.</summary>
    public QuadLife Wear { get; init; }

    public bool IsAir => RawID == 0 || Wear.IsGone;
    public bool IsBreakable => RawID is Brick or Tin;

    /// <summary>Whether it fills its cell from side to side, so that nobody sees what lies behind.</summary>
    public bool IsFull => RawID is not (0 or Slope) && Wear.IsWhole;

    /// <summary>Whether such a thing is a block and nothing else.</summary>
    public static bool Has(int rawID) => rawID is Cube or Slope or Brick or Tin;
}
