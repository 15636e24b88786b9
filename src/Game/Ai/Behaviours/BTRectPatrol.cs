namespace Game.Ai.Behaviours;

/// <summary>Strolls about near its home, by ways that lead around obstacles.</summary>
public class BTRectPatrol : BTPatrolBase
{
    /// <summary>How far from its home, in metres.</summary>
    public float halfSize { get; init; } = 2;

    protected override bool UpdateBehaviour()
    {
        NewRectPatrol();
        return true;
    }

    protected virtual void NewRectPatrol()
    {
        if (WantsToStroll())
            StrollTo(GetNewPos());
        Patrol();
    }

    protected virtual Vector3 GetNewPos() =>
        btTankController.StartPosition + new Vector3(Chance.Between(-halfSize, halfSize), 0, Chance.Between(-halfSize, halfSize));
}
