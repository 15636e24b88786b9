using Jitter2.LinearMath;

namespace Engine.Physics;

// Forces work from the next step on. To change the speed at once, whatever the mass, write Velocity += … and AngularVelocity += …
public sealed partial class Body
{
    /// <summary>Changes the velocity, whatever the mass, by a step's share of an acceleration in metres per second squared.</summary>
    public void Accelerate(Vector3 acceleration) => Velocity += acceleration * Time.Step;

    /// <summary>Changes the angular velocity, whatever the mass, by a step's share of an acceleration in radians per second squared.</summary>
    public void AccelerateTurn(Vector3 acceleration) => AngularVelocity += acceleration * Time.Step;

    /// <summary>Pushes for the length of a step.</summary>
    public void AddForce(Vector3 force) => AddImpulse(force * Time.Step);

    /// <summary>Turns for the length of a step.</summary>
    public void AddTorque(Vector3 torque) => AddTurningImpulse(torque * Time.Step);

    /// <summary>Pushes the centre of mass once.</summary>
    public void AddImpulse(Vector3 impulse) => Velocity += impulse / Mass;

    /// <summary>Pushes once at a point in the world, which also turns the body.</summary>
    public void AddImpulse(Vector3 impulse, Vector3 point)
    {
        AddImpulse(impulse);
        AddTurningImpulse(Vector3.Cross(point - WorldCenterOfMass, impulse));
    }

    public void AddTurningImpulse(Vector3 impulse)
    {
        if (host == null)
            return;
        simulation.Settle();
        AngularVelocity += JVector.Transform(impulse, host.Data.InverseInertiaWorld);
    }

    /// <summary>Throws the body away from an explosion: by the full speed at its centre, by nothing at its radius.</summary>
    /// <param name="lift">How far below the centre the push comes from, in metres, so that it throws upwards.</param>
    public void AddExplosion(Vector3 center, float radius, float speed, float lift = 0)
    {
        var way = WorldCenterOfMass - center;
        var share = 1 - way.Length() / radius;
        if (share > 0 && !IsKinematic)
            Velocity += (way + Vector3.UnitY * lift).Normalised() * (speed * share);
    }
}
