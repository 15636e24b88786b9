namespace Game.Combat.Surroundings;

/// <summary>A part of a thing that comes back after it has exploded.</summary>
public interface IReuse : IMortal
{
    /// <summary>The thing is being switched off.</summary>
    void SetReuse();
}
