/*
 * Provides the tank and the battlefield that other tests load by their resource paths. The tank
 * carries a NotedTurret, which writes shots and special commands to the journal of the peer it
 * lives on, and so lets tests compare peers.
 */
using Game.Combat.Cooldowns;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;

namespace Tests.Combat.Turrets;

/// <summary>Writes down in which frame it fires, and what it is told.</summary>
sealed class NotedTurret : BaseTurret, ITurretSpecialCommandReceiver
{
    public override void TurretFX(Vector3 targetPos)
    {
        base.TurretFX(targetPos);
        Probe.Write($"fires@{NetFrame.CurrentFrame}");
    }

    /// <summary>
    /// Writes whether the payload could be read, so that a bad one leaves a trace instead of an
    /// exception.
    /// </summary>
    public void OnTurretSpecialCommand(int frame, int msgID, Payload payLoad) => Probe.Write($"does {msgID}:{payLoad.TryRead(out ShellCommand _)}");
}

/// <summary>A tank with a gun that fires once a second.</summary>
[Resource("Tests/GunTank")]
sealed class GunTankTemplate : Template
{
    /// <summary>
    /// Tests reckon with these measures: the gun is 0.4 + 0.15 = 0.55 high and the muzzle one metre
    /// before it. The gun must be built before NotedTurret, which takes both variables.
    /// </summary>
    protected override SceneObject Build(string name) => new(name, layer: Layer.Tank)
    {
        new NetObject(),
        new Body { Mass = 10 },
        new("hull", at: new(0, 0.3f, 0)) { new BoxCollider { Size = new(1.2f, 0.6f, 1.6f) } },
        new PlainTank { invincible = false },
        new("turret", at: new(0, 0.4f, 0))
        {
            new("gun", out var gun, at: new(0, 0.15f, 0)) { new("muzzle", out var muzzle, at: new(0, 0, 1)) },
            new NotedTurret { gunRoot = gun, shellOriginRoot = muzzle },
        },
    };
}

/// <summary>Flat ground, and what a battle needs.</summary>
[Resource("Tests/Game_OL_Duel")]
sealed class DuelScene : Template
{
    /// <summary>
    /// The box is 2 thick and centred at -1, so the ground's surface lies at height 0.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new("ground", at: new(0, -1, 0)) { new BoxCollider { Size = new(100, 2, 100) } },
        new("battle") { new NetObject(), new NetFrame(), new NetTankShellManager() },
        new("timers") { new TimeCDController() },
    };
}
