namespace Game.Battlefield.Scenery;

// What grows. Where exactly, how large and which way round is left to chance, but the same each time.
public sealed partial class BattleMap
{
    /// <summary>How many cells along the edge are wild: nobody drives there.</summary>
    internal const int WildEdge = 2;

    void Add(PlantKind kind, int x, int z, float size, float stray = 0.06f)
    {
        var (place, seed, side) = (PlaceOn(x, z), plants.Count * 7 + x * 3 + z, 1);
        var luck = seed;
        if (isWhole && z >= Depth / 2) // two teams find the same in their ways
            (x, z, side) = (Width - 1 - x, Depth - 1 - z, -1);
        if (isWhole)
            luck = x * 3 + z;
        var aside = new Vector3(Noise.Pick(x, z, luck) - 0.5f, 0, Noise.Pick(z, x, luck + 1) - 0.5f) * 2 * stray * CellSize * side;
        plants.Add(new(kind, place + aside, size * float.Lerp(0.85f, 1.15f, Noise.Pick(x, luck, z)), seed));
    }

    /// <summary>Lets trees grow on the heights along the edge.</summary>
    void PlantWood()
    {
        for (var i = 0; i < plants.Count; i++) // pictures may have raised the ground below them since
            plants[i] = plants[i] with { Place = plants[i].Place with { Y = this[plants[i].Place].Earth } };
        for (var z = 0; z < Depth; z++)
            for (var x = 0; x < Width; x++)
            {
                var isWild = Math.Min(Math.Min(x, Width - 1 - x), Math.Min(z, Depth - 1 - z)) < WildEdge;
                if (!isWild || columns[x, z] is not { Earth: > 0, Walls.Count: 0 } || columns[x, z].Slope != default)
                    continue;
                var pick = Noise.Pick(x * 5 + 1, z * 3 + 2, 9);
                if (pick < 0.55f)
                    Add(pick < 0.22f ? PlantKind.Pine : pick < 0.42f ? PlantKind.Tree : PlantKind.Bush, x, z, 1, stray: 0.28f);
            }
    }
}
