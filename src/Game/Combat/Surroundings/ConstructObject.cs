namespace Game.Combat.Surroundings;

/// <summary>A block of a map that players have built.</summary>
public class ConstructObject : VComponent
{
    /// <summary>Whether fire destroys it.</summary>
    public bool breakable { get; init; }
}
