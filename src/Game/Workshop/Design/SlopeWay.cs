using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

/// <summary>Which way a slope goes up that nobody has turned: he thinks of a way up onto something, and of a wide one as one way.</summary>
static class SlopeWay
{
    static readonly XYZPos Up = new(0, 1, 0);

    /// <returns>A wall of <see cref="BlockSide.Walls"/>, or null if nothing around there tells.</returns>
    public static int? Find(CMapDesignSceneModule map, CellAim aim)
    {
        var best = Enumerable.Range(0, 4).MaxBy(Weigh);
        return Weigh(best) > 0 ? best : null;

        // Each reason outweighs all that come after it.
        int Weigh(int way) =>
            (aim.Side == way && IsWall(way) ? 8 : 0)
            + (new[] { 0, 1, 3 }.Any(turn => SlopeAt(Beside(way + turn)) == way) || SlopeAt(Beside(way) + Up) == way ? 4 : 0) // as those beside it, before it, and on from above
            + (IsWall(way) && !map.IsGround(Beside(way) + Up) ? 2 : 0)
            + (SlopeAt(Beside(way + 2) - Up) == way || SlopeAt(aim.Cell - Up) == way ? 1 : 0); // on from below

        XYZPos Beside(int way) => aim.Cell + BlockSide.Walls[way % 4].Beyond;

        // A slope is one from behind.
        bool IsWall(int way) => map.IsGround(Beside(way)) && (SlopeAt(Beside(way)) is not { } other || other == (way + 2) % 4);

        int? SlopeAt(XYZPos cell) => map.targetRoot.Blocks![cell] is { RawID: Block.Slope } slope ? slope.Rotation : null;
    }
}
