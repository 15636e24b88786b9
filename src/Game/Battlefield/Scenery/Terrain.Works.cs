namespace Game.Battlefield.Scenery;

// Bridges, the kerbs of rivers, and the battlements of walls.
public sealed partial class Terrain
{
    const float RailHeight = 0.5f, RailWidth = 0.25f;

    static readonly (int X, int Z)[] Sides = [(1, 0), (-1, 0), (0, 1), (0, -1)];

    void AddBridges()
    {
        var cells = from x in Enumerable.Range(0, Map.Width) from z in Enumerable.Range(0, Map.Depth) select (x, z);
        foreach (var bridge in cells.Where(cell => Map[cell.x, cell.z].Deck != null).GroupBy(cell => Map[cell.x, cell.z].Deck!.Value))
            Object.Add(new SceneObject("bridge", at: new(0, bridge.Key - GroundModel.DeckThickness, 0))
            {
                new BlockTerrain { CellSize = new(Cell, GroundModel.DeckThickness, Cell), Cells = [.. bridge.Select(static cell => new BlockTerrain.Cell(cell.x, 0, cell.z))] },
            });
        var battlements = Object.Add(new SceneObject("battlements", layer: Layer.ShellBound)); // whom a blast has put behind them drives down between two
        foreach (var (x, z) in cells)
            foreach (var side in Sides)
                if (Map.HasRail(x, z, side))
                    AddRail(x, z, side, Map[x, z].Deck!.Value, RailHeight, Object);
                else if (Map.HasKerb(x, z, side))
                    AddRail(x, z, side, Map[x, z].Earth, GroundModel.KerbHeight, Object);
                else if (Map.HasMerlons(x, z, side))
                    AddRail(x, z, side, Map[x, z].Top, GroundModel.MerlonHeight, battlements);
    }

    /// <summary>Shells fly over it, and tanks do not fall down, unless it is on a layer that they pass.</summary>
    void AddRail(int x, int z, (int X, int Z) side, float foot, float height, SceneObject on)
    {
        var outwards = new Vector3(side.X, 0, side.Z);
        var along = new Vector3(Math.Abs(side.Z), 0, Math.Abs(side.X));
        on.Add(new BoxCollider
        {
            Center = new Vector3((x + 0.5f) * Cell, foot + height / 2, (z + 0.5f) * Cell) + outwards * (Cell - RailWidth) / 2,
            Size = Vector3.Abs(outwards) * RailWidth + along * Cell + new Vector3(0, height, 0),
        });
    }
}
