using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>The attic with a dance floor in it: an old chessboard, where the map has marked the cells with a colon.</summary>
sealed class BallroomModel(BattleMap map) : AtticModel(map)
{
    static readonly Paint Light = new(0xC07CC0, 0.12f), Dark = new(0x96509C, 0.12f), Frame = new(0x6A3478, 0.1f);

    readonly HashSet<(int X, int Z)> board = [.. map.CellsOf(':')];

    protected override bool HasBoards(int x, int z) => !board.Contains((x, z));

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        const float Joint = 0.05f;
        if (HasBoards(x, z))
        {
            base.DrawFloor(pen, x, z);
            return;
        }
        pen.At(0, -0.02f, 0).In(Frame).Sheet(Cell, Cell, Cell);
        pen.In((x + z) % 2 == 0 ? Light : Dark).Shaded((place, wood) => wood * (0.95f + 0.08f * Noise.Smooth(new(place.X * 0.8f + x * 7, z, place.Z * 6)))).Sheet(Cell - Joint, Cell - Joint, 0.5f);
    }
}
