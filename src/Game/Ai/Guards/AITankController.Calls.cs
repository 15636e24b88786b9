using Game.Combat;
using Game.Combat.Projectiles;

namespace Game.Ai.Guards;

// Shots call it away from its round.
public sealed partial class AITankController
{
    /// <summary>Seconds that it looks around where somebody has fired, and from one look to the next.</summary>
    const float Search = 3.2f, Look = 0.8f;

    /// <summary>Seconds that it stands and looks there before it sets out, and how much faster it then drives than on its round.</summary>
    const float Surprise = 1.5f, Hurry = 1.3f;

    /// <summary>Seconds that it pushes against others who have come, too, before it takes another way, or looks around where it is.</summary>
    const float Patience = 2;

    float surprise, search;

    /// <summary>How far it hears shots, in metres. It goes to see who that was, and then back to its round.</summary>
    public float Earshot { get; init; }

    /// <summary>Whether a shot has called it away from its round.</summary>
    public bool IsCalled { get; private set; }

    void OnHearFire(Bang bang)
    {
        if (Earshot > 0 && TankBody is { hp: > 0 } tank && bang.Source.Alive()?.Find<BaseLifeObject>() is { } shooter && tank.IsHostile(shooter)
            && Vector3.Distance(bang.Place, Object.Position) < Earshot && GetNewPath(shooter.Object.Position))
        {
            surprise = IsCalled ? surprise : Surprise;
            (IsCalled, search, tank.BuffSpeed.BaseV) = (true, Search, aiSpeed * Hurry);
            (lastLocationTime, lastTimeLocation) = (Patience, Object.Position);
            if (aiState == AIState.Patrol)
                turret?.SerAIRotateTowards(bang.Place - Object.Position);
        }
    }

    /// <summary>Whether it is on such an errand: on its way there, looking around, or on its way back.</summary>
    bool AnswersCall()
    {
        if (Earshot == 0)
            return false;
        if ((surprise -= Time.Step) > 0)
        {
            randomRotateTurretTime = 0;
            return true;
        }
        if (pointIndex >= 0)
        {
            if (DriveTo(pathPoints[pointIndex]) && ++pointIndex == pathPoints.Count)
                pointIndex = -1;
            else if (IsStuck(Patience))
                GiveWay();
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
        GoBack();
        return true;
    }

    void GiveWay()
    {
        if (IsCalled)
            pointIndex = -1;
        else
            GoBack();
    }

    void GoBack() => GetNewPath(wayPoints.Count > 0 ? wayPoints[wayIndex].Position : post?.Place ?? Object.Position);
}
