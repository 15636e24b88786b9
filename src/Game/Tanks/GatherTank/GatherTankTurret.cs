using Game.Combat.Turrets;

namespace Game.Tanks.GatherTank;

/// <summary>The small horn in the front of the Gramophone. It never turns: the whole tank does, a step before the shot.</summary>
public sealed class GatherTankTurret : BaseTurret
{
    public override bool Separable => false;
    public override bool AimsWithHull => true;
    public override bool TurnsToFire => true;
    public override float TurretHeight => 0.5f;

    public override void RotateTurretTowards(Vector3 dir) { }
    public override void RotateGunTowards(Vector3 targetPos) { }

    public override void RequestFireAt(Vector3 targetPos)
    {
        if (!IsReady(0) || TankBody is not { } tank)
            return;
        tank.TurnTo(targetPos);
        Run(FireNextStep(targetPos));
    }

    /// <summary>Its driver has turned the hull before he asked for this, but that may not have been heard yet.</summary>
    public override void FireAt(Vector3 targetPos)
    {
        if (TankBody is not { } tank)
            return;
        var heard = tank.Object.Rotation;
        if (tank.CanMove)
            tank.RotateTowards((targetPos - tank.Object.Position).XZ_To_Vector2(), ignoreThresholdLimit: false);
        base.FireAt(targetPos);
        tank.Object.Rotation = heard;
    }

    IEnumerator<Wait> FireNextStep(Vector3 targetPos)
    {
        yield return Wait.Step;
        base.RequestFireAt(targetPos);
    }
}
