namespace Game.Combat.RunningGear;

/// <summary>Road wheels of one size that turn together.</summary>
public sealed class TankWheelsGroup : VComponent
{
    /// <summary>Each turns on its own x.</summary>
    public required SceneObject[] wheelsTrans { get; init; }

    /// <summary>Metres.</summary>
    public float radius { get; init; } = 0.1575f;

    /// <param name="dis">How far they have rolled, in metres.</param>
    public void UpdateRotate(float dis)
    {
        var turn = Space.Turn(float.RadiansToDegrees(dis / radius), 0);
        foreach (var wheel in wheelsTrans)
            wheel.LocalRotation = Quaternion.Normalize(wheel.LocalRotation * turn);
    }
}
