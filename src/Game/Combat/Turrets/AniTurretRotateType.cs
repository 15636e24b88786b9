namespace Game.Combat.Turrets;

/// <summary>Where an animated turn of a turret ends.</summary>
public enum AniTurretRotateType
{
    /// <summary>At a point in the world, wherever the tank goes meanwhile.</summary>
    AbsuloteTargetPos,

    /// <summary>In a direction of the tank.</summary>
    LocalDir,

    /// <summary>In a direction of the world.</summary>
    WorldDir,
}
