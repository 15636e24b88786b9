namespace Game.Combat.Missiles;

/// <summary>A homing missile that turns more quickly.</summary>
public sealed class AgileHomingMissile : HomingMissile
{
    public float agileFactor { get; init; } = 0.5f;

    protected override float MissileRotationFactor => agileFactor;
}
