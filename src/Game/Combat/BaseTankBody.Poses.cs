namespace Game.Combat;

// How it follows whoever drives it on another peer.
public abstract partial class BaseTankBody
{
    /// <summary>Farther than this it is put, and does not drive, in metres.</summary>
    const float Leap = 1;

    Vector2 lastDir;

    /// <summary>
    /// The last place that came from the driver, by how much it moved in that step, and whether it drove: 1 forwards, -1 backwards, 0 not at all.
    /// </summary>
    protected Vector3 lastCachePos { get; private set; }
    protected Quaternion lastCacheRot { get; private set; } = Quaternion.Identity;
    protected Vector3 lastOffset { get; private set; }
    protected short lastGoForward { get; private set; }

    /// <summary>Brings it to where it drove in a step.</summary>
    public void MoveTo(Vector3 pos, Quaternion rot, Vector3 offset, short goforward)
    {
        Remember(pos, rot, offset, goforward);
        if (IsPushing)
            return;
        Glide(pos - Object.Position - offset);
        if (RigidBody is { } body && Vector3.DistanceSquared(pos, Object.Position) < Leap * Leap)
            body.MoveTo(pos, rot);
        else
            (Object.Position, Object.Rotation) = (pos, rot);
        TellPose();
    }

    /// <summary>Lets it fly on from where it flew.</summary>
    public void MoveToPhysics(Vector3 pos, Quaternion rot, Vector3 vel, Vector3 angVel, short goforward)
    {
        Remember(pos, rot, vel * Time.Step, goforward);
        if (Flies)
            pushSteps = 0;
        if (IsPushing)
            return;
        Glide(pos - Object.Position);
        (Object.Position, Object.Rotation) = (pos, rot);
        if (RigidBody is { } body)
            (body.Velocity, body.AngularVelocity) = (vel, angVel);
        TellPose();
    }

    /// <summary>It was not quite where it should be, for others push it on each peer in their own time. Nobody is to see it hop.</summary>
    void Glide(Vector3 way)
    {
        if (Network.IsClient && way.LengthSquared() < Leap * Leap)
            Object.FindBelow<PositionInterpolation>()?.Glide(way);
    }

    /// <summary>Whatever has put the tank where it is now, it stands there.</summary>
    protected void Rest() => Remember(Object.Position, Object.Rotation, default, 0);

    void Remember(Vector3 pos, Quaternion rot, Vector3 offset, short goforward)
    {
        (lastCachePos, lastCacheRot, lastOffset, lastGoForward) = (pos, rot, offset, goforward);
        var forward = Vector3.Transform(Vector3.UnitZ, rot);
        lastDir = new(forward.X, forward.Z);
    }

    void TellPose()
    {
        if (lastGoForward != 0)
            TellMove(lastDir, lastGoForward > 0);
    }
}
