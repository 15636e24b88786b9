using Game.Ai.Trees;

namespace Game.Ai.Behaviours;

/// <summary>Looks around from time to time, or at once to where something has come from.</summary>
public sealed class BTRotateTurret : BTBehaviour
{
    /// <summary>By how many seconds it may look around earlier or later.</summary>
    const float Whim = 0.5f;

    float intervalTime;

    public RotateTurretType type { get; init; }

    /// <summary>Seconds.</summary>
    public float interval { get; init; } = 3;

    protected override void OnStartBehaviour()
    {
        if (type == RotateTurretType.RandomRotate)
            intervalTime = interval + Chance.Between(-Whim, Whim);
        else
            LookAt((type == RotateTurretType.RotateToDamageSourcePos ? btTankController.damageSourcePos : btTankController.hearFirePos) - btTankController.Object.Position);
    }

    protected override bool UpdateBehaviour()
    {
        if (type != RotateTurretType.RandomRotate || (intervalTime -= Time.Step) >= 0)
            return true;
        intervalTime = interval + Chance.Between(-Whim, Whim);
        var way = VTool_Tank.GetRandomVector2();
        LookAt(new(way.X, 0, way.Y));
        return true;
    }

    void LookAt(Vector3 dir) => btTankController.turret?.SerAIRotateTowards(dir);
}
