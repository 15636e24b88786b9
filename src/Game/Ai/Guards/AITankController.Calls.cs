using Game.Combat;
using Game.Combat.Projectiles;

namespace Game.Ai.Guards;

// Shots call it away from its round.
public sealed partial class AITankController
{
    /// <summary>Seconds that it looks around where somebody has fired, and from one look to the next.</summary>
    const float Search = 3.2f, Look = 0.8f;

    /// <summary>How much faster it drives there than on its round.</summary>
    const float Hurry = 1.8f;

    float search;

    /// <summary>How far it hears shots, in metres. It goes to see who that was, and then back to its round.</summary>
    public float Earshot { get; init; }

    /// <summary>Whether a shot has called it away from its round.</summary>
    public bool IsCalled { get; private set; }

    void OnHearFire(FlyerExplosionObject shell)
    {
        if (Earshot > 0 && TankBody is { hp: > 0 } tank && shell.MyDamageSource.Alive()?.Find<BaseLifeObject>() is { } shooter && tank.IsHostile(shooter)
            && Vector3.Distance(shell.initPos, Object.Position) < Earshot && GetNewPath(shooter.Object.Position))
            (IsCalled, search, tank.BuffSpeed.BaseV) = (true, Search, aiSpeed * Hurry);
    }

    /// <summary>Whether it is on such an errand: on its way there, looking around, or on its way back.</summary>
    bool AnswersCall()
    {
        if (Earshot == 0)
            return false;
        if (pointIndex >= 0)
        {
            if (DriveTo(pathPoints[pointIndex]) && ++pointIndex == pathPoints.Count)
                pointIndex = -1;
            return true;
        }
        if (!IsCalled)
            return false;
        if ((search -= Time.Step) > 0)
        {
            randomRotateTurretTime = 0;
            if (search % Look < Time.Step)
                turret!.SerAIRotateTowards(Vector3.Transform(turret.Object.Forward, Space.Turn(0, 100)));
            return true;
        }
        (IsCalled, TankBody!.BuffSpeed.BaseV) = (false, aiSpeed);
        GetNewPath(wayPoints.Count > 0 ? wayPoints[wayIndex].Position : post?.Place ?? Object.Position);
        return true;
    }
}
