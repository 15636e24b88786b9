using Game.Combat.Projectiles;
using Game.Combat.Surroundings;
using static Game.Combat.Missiles.BallisticMissileState;

namespace Game.Combat.Missiles;

/// <summary>
/// Flies up, over and down on the place that was its target at the launch. It can be driven away from: its way is long, and all see where it will come down.
/// </summary>
public class BallisticMissile : BaseMissile, IWaterFloatObject
{
    const float UsualSpeed = 14;

    /// <summary>Seconds for which a usual one goes up and down.</summary>
    const float Climb = 1.2f;

    BallisticPath path;
    float flown;
    Vector3 currentVelocity;

    /// <summary>Metres per second.</summary>
    public float speed { get; init; } = UsualSpeed;

    /// <summary>Metres above its launch at which it flies over to its target.</summary>
    public float relatieveFlyHeight { get; init; } = 8;

    /// <summary>Metres per second squared, until it has its speed.</summary>
    public float a { get; init; } = 40;

    /// <summary>Of its turns, in metres.</summary>
    public float r { get; init; } = 1;

    /// <summary>Where it comes down.</summary>
    public Vector3 targetPos { get; private set; }

    protected override float Age => flown;

    public override Vector3 Target => targetPos;
    public BallisticMissileState CurrentState { get; private set; }
    public Vector3 CurrentVelocity => CurrentState == State6_FreeDown ? rigidBody!.Velocity : currentVelocity;

    /// <summary>Until it reaches its target, if nothing is in its way.</summary>
    public float SecondsLeft
    {
        get
        {
            var (fall, gravity) = (path.Summit.Y - targetPos.Y, -World.Gravity.Y);
            return path.Seconds - flown + (MathF.Sqrt(speed * speed + 2 * gravity * Math.Max(0, fall)) - speed) / gravity;
        }
    }

    /// <summary>Seconds that a usual one takes to a place so many metres away.</summary>
    public static float SecondsOver(float distance) => Climb + distance / UsualSpeed;

    public override void InitMissile(Vector3 originP, Vector3 velo, Vector3 targetP)
    {
        CurrentState = State0_Idle;
        Object.Position = originP;
        path = new(originP, targetP, speed, relatieveFlyHeight, a, r, velo);
        Object.Rotation = Space.Look(Vector3.UnitY, -path.Direction); // so its belly is below when it flies over
        targetPos = path.Summit with { Y = targetP.Y };
        (flown, currentVelocity, ifLuanched) = (Time.Late, default, true);
        rigidBody!.Velocity = default;
        Init();
    }

    /// <summary>Whoever turns it away has it fly on as anything that is thrown.</summary>
    public override void ChangeDirction(Vector3 dir, float velocityMultiply)
    {
        if (CurrentState != State6_FreeDown)
            Drop();
        base.ChangeDirction(dir, velocityMultiply);
    }

    public virtual void OnGetInWater()
    {
        if (CurrentState is State1_AccelateUp or State2_GoUp or State3_RotateToHorizontal || ifLuanched && CurrentState == State0_Idle)
            Drop();
    }

    public virtual void OnGetOutWater() { }

    public virtual void OnTotallyInWater() => Drop();

    public virtual void OnFloatOutWater() { }

    /// <summary>It is so small that any water covers it.</summary>
    protected override void OnTrigger(Collider other)
    {
        base.OnTrigger(other);
        if (other.Object.Layer == Layer.Water)
            OnTotallyInWater();
    }

    /// <summary>A new part of its flight begins.</summary>
    protected virtual void OnMissileAtState(BallisticMissileState state) { }

    protected override void Settle(in Midway now)
    {
        base.Settle(now);
        if (!ifLuanched)
            Enter(State6_FreeDown);
    }

    protected override void InFixedUpdateControl()
    {
        var state = path.StateAt(flown);
        if (state == State6_FreeDown)
        {
            currentVelocity = Vector3.UnitY * -speed;
            Drop();
            return;
        }
        if (state != CurrentState)
            Enter(state);
        var way = -path.At(flown, out _);
        flown += Time.Step;
        way += path.At(flown, out currentVelocity);
        rigidBody!.Velocity = way / Time.Step; // so it meets what is in its way, and goes on from where a portal has put it
        Object.Rotation = Space.Look(currentVelocity, Object.Up);
    }

    /// <summary>Its motor ends, and it falls.</summary>
    void Drop()
    {
        if (Exploded)
            return;
        (rigidBody!.HasGravity, rigidBody.Velocity, ifLuanched) = (true, CurrentVelocity, false);
        Enter(State6_FreeDown);
    }

    void Enter(BallisticMissileState state)
    {
        CurrentState = state;
        OnMissileAtState(state);
    }
}
