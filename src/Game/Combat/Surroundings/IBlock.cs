namespace Game.Combat.Surroundings;

/// <summary>A block of a map that players have built, for those who aim at it.</summary>
public interface IBlock : IMortal
{
    /// <summary>Whether fire destroys it.</summary>
    bool breakable { get; }

    /// <summary>Whether only what goes through armour does, or explodes.</summary>
    bool IsTin => false;

    /// <summary>Where a shot that strikes it has to go for a way to open soonest.</summary>
    /// <param name="way">Of the shot.</param>
    Vector3 WeakSpot(Vector3 struck, Vector3 way) => struck;
}
