namespace Game.Ai.Navigation;

/// <summary>What a battlefield is made of, for those who look for ways through it.</summary>
public interface IGroundShape
{
    /// <summary>Metres along x and z.</summary>
    Vector2 Size { get; }

    /// <summary>All that does not give way at this moment, seen from the object on which <see cref="NavGround"/> lies.</summary>
    IEnumerable<NavSolid> Solids { get; }

    /// <summary>Gaps through which only slim tanks get, each with a metre of the ground before and behind it.</summary>
    IEnumerable<Bounds> Gaps => [];
}
