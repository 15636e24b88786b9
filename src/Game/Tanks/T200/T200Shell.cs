using Game.Combat;
using Game.Combat.Projectiles;
using Game.Devices.Detectors;

namespace Game.Tanks.T200;

/// <summary>A lucky clover. What lies about to be taken, it takes for its tank as it flies past.</summary>
public sealed class T200Shell : BaseTankShell
{
    const float TRIGGER_RADIUS = 1.5f;

    /// <summary>Degrees a second.</summary>
    const float Twirl = 900;

    SceneObject? look;

    protected override string TrailFXPath => CloverTrail.Name;

    public override void MFixedUpdate()
    {
        base.MFixedUpdate();
        if (!Exploded && Network.IsServer && damageSource?.Find<NetTankBody>() is { hp: > 0 } tank)
            Collect(tank);
    }

    public override void MUpdate() => (look ??= Object.Part("clover")).LocalRotation *= Space.Turn(0, Twirl * Time.Delta);

    void Collect(NetTankBody tank)
    {
        foreach (var pickup in NetTankEnterDetector.SpecialDetectorsPool)
            if (!pickup.Triggered && Vector3.Distance(pickup.Middle, Object.Position) < TRIGGER_RADIUS && pickup.CheckTankCanTrigger(tank))
                pickup.ProcessOnTankEnter(tank);
    }
}
