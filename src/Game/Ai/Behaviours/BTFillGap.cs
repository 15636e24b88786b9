using Game.Ai.Trees;

namespace Game.Ai.Behaviours;

/// <summary>Stays where it is, and turns as slowly as a cork in a bottle: to its enemy, and back to where it looked at first when he is gone.</summary>
public sealed class BTFillGap : BTBehaviour
{
    Vector2? home;

    /// <summary>Seconds that it takes to look behind itself.</summary>
    public float HalfTurn { get; init; } = 3;

    protected override void OnStartBehaviour()
    {
        home ??= btTankController.Object.Forward.XZ_To_Vector2();
        btTankController.TankBody!.RotateThreshold = 180 / HalfTurn * Time.Step;
    }

    protected override bool UpdateBehaviour()
    {
        if (btTankController.target != null)
            btTankController.StandAndAim();
        else
            btTankController.AIRotateTowrads(home!.Value);
        return true;
    }
}
