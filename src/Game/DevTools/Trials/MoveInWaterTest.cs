using Game.Combat;

namespace Game.DevTools.Trials;

/// <summary>Gives a tank another weight and another speed in water; Space pushes it ahead.</summary>
sealed class MoveInWaterTest : Component
{
    const float Push = 10;

    public required NetTankBody tank { get; init; }
    public float setMass { get; init; } = 1.5f;

    /// <summary>Metres per second squared.</summary>
    public float inWaterSpeed { get; init; } = 5;

    protected override void OnStart() => tank.RigidBody!.Mass = setMass;

    protected override void OnUpdate()
    {
        tank.SpeedVInWater = inWaterSpeed;
        if (InputDevices.WasPressed(Key.Space))
            tank.RigidBody!.AddImpulse(tank.Object.Forward * Push);
    }
}
