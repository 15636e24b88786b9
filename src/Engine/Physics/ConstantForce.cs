namespace Engine.Physics;

/// <summary>Pushes and turns the body of its object in every step, as an engine or as water does.</summary>
public sealed class ConstantForce : Component
{
    /// <summary>In the directions of the world.</summary>
    public Vector3 Force { get; set; }

    /// <summary>In the directions of the object.</summary>
    public Vector3 RelativeForce { get; set; }

    /// <summary>Around the axes of the world.</summary>
    public Vector3 Torque { get; set; }

    /// <summary>Around the axes of the object.</summary>
    public Vector3 RelativeTorque { get; set; }

    protected override void OnFixedUpdate()
    {
        if (Object.Find<Body>() is not { IsActive: true } body)
            return;
        body.AddForce(Force + Object.DirectionToWorld(RelativeForce));
        body.AddTorque(Torque + Object.DirectionToWorld(RelativeTorque));
    }
}
