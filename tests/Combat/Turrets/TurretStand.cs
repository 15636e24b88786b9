using Game.Combat.Damages;
using Game.Combat.Turrets;

namespace Tests.Combat.Turrets;

/// <summary>Puts a turret on its own into the scene, and writes down what it wants of the network.</summary>
sealed class TurretStand : INetTurret
{
    public bool IsDestroyed => false;

    public void L2S_FireAt(Vector3 targetPos, Payload extraData) => Probe.Write("ask");
    public void S2C_SendTurretFXCommand(TurretCommand turretCommand, Payload extraData, GunShot shot) => Probe.Write("show");
    public void S2C_SendExploObjectCommand(ExplosionObjectType shellType, Payload cmdBytes, DamageInfo expDamage) => Probe.Write("launch");
    public void S2C_LockTarget(Game.Combat.BaseLifeObject? lo) { }
    public void S2C_TurretRotateTowards(Vector3 dir) { }
    public void L2S_TurretSpecialCommand(int frame, int turretID, int msgID, Payload payLoad) { }
    public void SerTurretSpecialCommand(int frame, int turretID, int msgID, Payload payLoad) { }
    public void RefreshTurretCache() { }

    /// <summary>With a gun half a metre above the ground, and its muzzle a metre ahead.</summary>
    public static T Put<T>(T turret) where T : BaseTurret
    {
        var stand = new SceneObject("turret")
        {
            new("gun", out var gun, at: new(0, 0.5f, 0)) { new("muzzle", out var muzzle, at: new(0, 0, 1)) },
            turret,
        };
        (turret.gunRoot, turret.shellOriginRoot) = (gun, muzzle);
        Place(stand);
        Frames();
        return turret;
    }
}
