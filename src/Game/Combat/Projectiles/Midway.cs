namespace Game.Combat.Projectiles;

/// <summary>How something that has been launched is at the moment in which somebody comes into the battle.</summary>
/// <param name="seconds">Since it has begun to do what it does now, such as to fly or to lie there; below 0 if it has exploded.</param>
/// <param name="falls">Whether the full gravity of the scene pulls it.</param>
[Wire]
public partial record struct Midway(float seconds, Vector3 place, Vector3 forward, Vector3 velocity, bool falls)
{
    public readonly bool IsAtRest => velocity == default && !falls;
}
