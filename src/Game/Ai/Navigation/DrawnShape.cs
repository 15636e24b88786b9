using Game.Battlefield.Scenery;

namespace Game.Ai.Navigation;

/// <summary>The shape of a ground that designers have drawn.</summary>
public sealed record DrawnShape(BattleMap Map) : IGroundShape
{
    /// <summary>Whether it is for players: they drive through thickets, which the computer's drivers leave to them.</summary>
    public bool HasHideouts { get; init; }

    /// <summary>Metres below the ground from which on all is solid.</summary>
    const float Depth = 5;

    public Vector2 Size => Map.Size;

    /// <summary>Hills are so flat that they do not matter, and loose things give way.</summary>
    public IEnumerable<NavSolid> Solids
    {
        get
        {
            for (var z = 0; z < Map.Depth; z++)
                for (var x = 0; x < Map.Width; x++)
                {
                    var (column, foot) = (Map[x, z], Map.PlaceOn(x, z) with { Y = -Depth });
                    yield return NavSolid.Box(foot, new(BattleMap.CellSize, column.Top + Depth, BattleMap.CellSize), isDrivable: column.Surface is not (Stuff.Water or Stuff.Nothing));
                    if (column.Deck is { } deck)
                        yield return NavSolid.Box(foot with { Y = deck - 0.1f }, new(BattleMap.CellSize, 0.1f, BattleMap.CellSize));
                    if (column.Slope != default)
                        yield return NavSolid.Ramp(Map.PlaceOn(x, z), new(BattleMap.CellSize, BattleMap.BlockHeight, BattleMap.CellSize),
                            yaw: float.RadiansToDegrees(MathF.Atan2(-column.Slope.Y, column.Slope.X)));
                }
            foreach (var plant in Map.Plants)
                if (plant.Kind != PlantKind.Bush && !(HasHideouts && plant.Kind == PlantKind.Thicket))
                    yield return NavSolid.Box(plant.Place, new Vector3(plant.Kind == PlantKind.Boulder ? 1.4f * plant.Size : NavSolid.Least), isDrivable: false);
        }
    }
}
