namespace Game.Devices.Forces;

/// <summary>Turns its object, or a body that then carries what stands on it.</summary>
public sealed class Spinner : Component
{
    /// <summary>Degrees per second.</summary>
    public float rotateSpeed { get; init; } = 30;

    public Axis axis { get; init; }

    /// <summary>What physics turns; without it, it is the object.</summary>
    public Body? rigidBody { get; init; }

    protected override void OnUpdate()
    {
        if (rigidBody == null)
            Object.Rotation = TurnIn(Time.Delta) * Object.Rotation;
    }

    protected override void OnFixedUpdate() => rigidBody?.MoveTo(rigidBody.Object.Position, TurnIn(Time.Step) * rigidBody.Object.Rotation);

    Quaternion TurnIn(float seconds) => Quaternion.CreateFromAxisAngle(axis switch { Axis.forward => Vector3.UnitZ, Axis.right => Vector3.UnitX, _ => Vector3.UnitY },
        float.DegreesToRadians(rotateSpeed * seconds));
}
