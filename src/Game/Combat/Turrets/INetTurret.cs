using Game.Combat.Damages;

namespace Game.Combat.Turrets;

/// <summary>How a turret talks to the same turret on the other peers: through its tank, or by itself if it stands on the ground.</summary>
public interface INetTurret : IMortal
{
    /// <summary>Whoever drives it wants a shot.</summary>
    void L2S_FireAt(Vector3 targetPos, Payload extraData);

    /// <summary>Server: lets all see that it fires.</summary>
    void S2C_SendTurretFXCommand(TurretCommand turretCommand, Payload extraData, GunShot shot);

    /// <summary>Server: launches a projectile.</summary>
    /// <param name="cmdBytes">Its launch, such as a <see cref="Projectiles.ShellCommand"/>.</param>
    void S2C_SendExploObjectCommand(ExplosionObjectType shellType, Payload cmdBytes, DamageInfo expDamage);

    /// <summary>Server: keeps it aimed at somebody; at nobody any more with null.</summary>
    void S2C_LockTarget(BaseLifeObject? lo);

    /// <summary>Server: turns it.</summary>
    void S2C_TurretRotateTowards(Vector3 dir);

    /// <summary>Whoever drives it wants something that only the turret itself understands.</summary>
    void L2S_TurretSpecialCommand(int frame, int turretID, int msgID, Payload payLoad);

    /// <summary>Server: does that on all peers.</summary>
    void SerTurretSpecialCommand(int frame, int turretID, int msgID, Payload payLoad);

    /// <summary>Turrets have come or gone.</summary>
    void RefreshTurretCache();
}
