using Game.Tanks.E3;

namespace Game.Tanks.T31;

/// <summary>The launcher of the Snow Globe, which never turns: its missiles find their way by themselves.</summary>
public sealed class T31Turret : E3Turret
{
    public override void RotateTurretTowards(Vector3 dir) { }
    public override void RotateGunTowards(Vector3 targetPos) { }

    /// <summary>There is nothing to aim.</summary>
    public override bool IsAimedAt(Vector3 place) => true;
}
