namespace Game.Combat;

// What throws it about, and how it gets back on its tracks.
public abstract partial class BaseTankBody
{
    /// <summary>Tilted farther than this it gets up: the cosine of 80 degrees.</summary>
    const float cosMaxInclineRad = 0.17364822f;

    /// <summary>Radians per second, in a second.</summary>
    const float RightingPush = 60;

    /// <summary>Metres per second, and the seconds after which a tank that leans on something lets go of it.</summary>
    const float SlideSpeed = 3, LeanTime = 0.2f;

    int forceUpdatePhysicsFrames, freezeRotationFrames;
    float airTime;
    Vector3 glide;

    /// <summary>Whether it rights itself.</summary>
    public bool KeepBalance { get; set; } = true;

    /// <summary>Whether it has to be told how it flies, and not only where it drives. Whoever has told it clears this.</summary>
    protected bool shouldUpdatePhysicsState { get; set; }

    /// <summary>Whether it cannot be steered just now.</summary>
    protected bool freezeRotationOnSyncPhysicsState { get; private set; }

    /// <summary>Where a spring throws it.</summary>
    public virtual Vector3 SpringJumpForward => Object.Forward;

    /// <summary>The way of a step down from what it leans on.</summary>
    Vector3 SlideOff => (Object.Up with { Y = 0 }) * (SlideSpeed * Time.Step);

    /// <summary>Throws it.</summary>
    /// <param name="velo">Metres per second.</param>
    /// <param name="freezeRotate">Whether it cannot be steered for a moment.</param>
    public void ChangeVelocity(Vector3 velo, bool freezeRotate)
    {
        RigidBody?.Velocity = velo;
        glide = default;
        forceUpdatePhysicsFrames = 2;
        if (freezeRotate)
            freezeRotationFrames = 3;
    }

    /// <summary>A step in the air. Who drove over an edge goes on over it, even if his tail still drags on it.</summary>
    /// <param name="isLeaving">Whether he did so just now.</param>
    protected void Glide(bool isLeaving)
    {
        if (isLeaving && RigidBody is { } body && body.Velocity.LengthSquared() < EndSpeed * EndSpeed) // nothing has thrown it
        {
            glide = lastWay with { Y = 0 };
            body.Velocity += new Vector3(0, lastWay.Y / Time.Step, 0);
        }
        if (glide == default)
            return;
        if (HasCollision || !isLeaving && Vector3.Dot(Object.Position - lastPlace, glide) < StuckShare * glide.LengthSquared())
            glide = default;
        lastPlace = Object.Position;
        Push(glide);
    }

    /// <summary>Whoever drives it feels the shot: on the ground its tracks hold it, unless that is ice or something loose.</summary>
    public void AddRecoilForce(Vector3 fireForward)
    {
        if (!IsHeldObject || currentStandState == TankStandState.OnRoughGround && !StandOnRigidBody || RigidBody is not { IsKinematic: false } body)
            return;
        body.Velocity -= fireForward * (HasCollision ? 1.6f : inWater ? 0.8f : 1.25f);
    }

    /// <summary>Where its roof is to look.</summary>
    protected virtual Vector3 KeepBalanceVec => Vector3.UnitY;

    protected virtual void FixedUpdate_KeepBalance()
    {
        airTime = HasCollision ? 0 : airTime + Time.Step;
        if (!KeepBalance || hitColliders.Count == 0 || RigidBody is not { } body)
            return;
        var up = Object.Up;
        if (Vector3.Dot(up, KeepBalanceVec) < cosMaxInclineRad)
        {
            var axis = Vector3.Cross(up, KeepBalanceVec).Normalised();
            body.AccelerateTurn((axis == default ? Object.Forward : axis) * RightingPush);
        }
        else if (airTime > LeanTime && up.Y < Level && body.Velocity.LengthSquared() < 1)
            Push(SlideOff);
    }

    void CheckPhysicsState()
    {
        if (forceUpdatePhysicsFrames > 0)
        {
            forceUpdatePhysicsFrames--;
            shouldUpdatePhysicsState = true;
        }
        else if (lastStandState != TankStandState.OnRoughGround || currentStandState != TankStandState.OnRoughGround)
            shouldUpdatePhysicsState = true;
        freezeRotationOnSyncPhysicsState = freezeRotationFrames > 0;
        if (freezeRotationFrames > 0)
            freezeRotationFrames--;
    }
}
