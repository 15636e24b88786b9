namespace Game.Workshop.Blocks;

/// <summary>What fills a whole cell of a built map: wood, a slope or a brick. There are thousands of them, so they are no objects of their own.</summary>
/// <param name="RawID">Its number in the table of things, or 0 for air.</param>
/// <param name="Rotation">Quarter turns to the right.</param>
public readonly record struct Block(int RawID, int Rotation = 0)
{
    public const int Cube = CMapCommon.CUBE, Slope = CMapCommon.SLOPE, Brick = 53, Tin = 54, Belt = 55, RisingBelt = 56;

    /// <summary>What fire has done to it. Wood that has lost its hold and fallen down is gone, too.</summary>
    public QuadLife Wear { get; init; }

    /// <summary>As a map begins with it. What that knows of a brick is how worn it is.</summary>
    public static Block Of(MapThing thing) => new(thing.RawID, thing.Rotation) { Wear = thing.RawID is Brick or Tin ? QuadLife.Read(thing.Info) : default };

    /// <summary>As maps write it, such as "52_3".</summary>
    public string TypeID => Rotation == 0 ? $"{RawID}" : $"{RawID}_{Rotation}";

    public bool IsAir => RawID == 0 || Wear.IsGone;
    public bool IsBreakable => RawID is Brick or Tin;

    /// <summary>Whether it goes up to its right.</summary>
    public bool IsSlope => RawID is Slope or RisingBelt;

    /// <summary>Whether it fills its cell from side to side, so that nobody sees what lies behind.</summary>
    public bool IsFull => RawID != 0 && !IsSlope && !Wear.HasHole;

    /// <summary>Whether it hangs where it is, whatever becomes of the blocks around it: what is more than a block, such as an exit.</summary>
    public bool IsFixed => RawID != 0 && !Has(RawID);

    /// <summary>Whether such a thing is a block and nothing else.</summary>
    public static bool Has(int rawID) => rawID is Cube or Slope or Brick or Tin;
}
