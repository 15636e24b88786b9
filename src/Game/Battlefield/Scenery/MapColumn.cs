namespace Game.Battlefield.Scenery;

/// <summary>What a battlefield is made of.</summary>
public enum Stuff : byte { Nothing, Grass, Sand, Water, Ice, Brick, Stone, Wood }

/// <summary>What stands on one cell of a map: earth, a wall on it or a ramp. Heights are in metres.</summary>
public sealed class MapColumn
{
    /// <summary>What there is beyond the edge.</summary>
    public static readonly MapColumn Outside = new() { Surface = Stuff.Nothing, Earth = -2 };

    readonly List<Wall> walls = [];

    /// <summary>A part of a wall that is of one kind.</summary>
    public readonly record struct Wall(Stuff Stuff, float From, float To);

    /// <summary>What covers the earth.</summary>
    public Stuff Surface { get; internal set; } = Stuff.Grass;

    /// <summary>How high the earth is; 0 is the open field.</summary>
    public float Earth { get; internal set; }

    public IReadOnlyList<Wall> Walls => walls;

    /// <summary>Where a ramp leads up from the earth by a block, x to the right and y forward; zero if there is none.</summary>
    public Vector2 Slope { get; internal set; }

    /// <summary>How high a bridge leads over the earth; null if there is none.</summary>
    public float? Deck { get; internal set; }

    /// <summary>Which way it leads, x to the right and y forward.</summary>
    public Vector2 DeckWay { get; internal set; }

    /// <summary>Whether the wall has battlements.</summary>
    public bool IsCrowned { get; internal set; }

    /// <summary>Whether the ground is a round hill.</summary>
    public bool IsHill { get; internal set; }

    /// <summary>Up to where nothing gets through.</summary>
    public float Top => walls.Count > 0 ? walls[^1].To : Earth;

    /// <summary>Where a tank stands that is set down there.</summary>
    public float Floor => Deck ?? Top;

    /// <summary>What is there at a height, or nothing.</summary>
    public Stuff At(float height)
    {
        if (height < Earth)
            return Surface;
        foreach (var wall in walls)
            if (height < wall.To)
                return wall.Stuff;
        return Stuff.Nothing;
    }

    internal void Build(Stuff stuff, float height)
    {
        if (walls is [.., var last] && last.Stuff == stuff)
            walls[^1] = last with { To = last.To + height };
        else
            walls.Add(new(stuff, Top, Top + height));
    }
}
