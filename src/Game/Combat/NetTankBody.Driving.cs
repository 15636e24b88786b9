using Game.Combat.Movement;
using Game.Data.Battles;

namespace Game.Combat;

// Whoever drives it, and what he tells the others.
public partial class NetTankBody
{
    /// <summary>Kinds of records; where two are of one frame, the higher counts.</summary>
    const char Stop = '0', Drives = '1', Flies = '2';

    /// <summary>How far it may be pushed about, in metres, before the others are told where it stands now.</summary>
    const float Unnoticed = 0.02f;

    /// <summary>On ice: the speeds between which it pushes harder and harder, in metres per second, and how hard, in metres per second in a second.</summary>
    const float LeastIceSpeed = 1.6f, SlowOnIce = 2.4f, FastOnIce = 6, LeastIcePush = 10, MostIcePush = 16;

    /// <summary>On ice it becomes so many times as fast as on the ground.</summary>
    const float MostIceSpeed = 1.5f;

    /// <summary>Who turns less than 3 degrees in a step is steady: the cosine of that.</summary>
    const float Steady = 0.9986f;

    Vector3 before, lastTold;
    Vector3? toldPlace;
    short travel;
    bool isDriving;

    /// <summary>Steps for which the others have been told that it points where it does, more or less.</summary>
    public int SteadySteps { get; private set; }

    /// <summary>How hard a tank that can swim pushes forward in water, in metres per second in a second.</summary>
    public float SpeedVInWater { get; set; } = 1;

    float SpeedVForOnSmoothGround => Math.Abs(EndSpeed) is var pace && pace < LeastIceSpeed ? 0
        : float.Lerp(LeastIcePush, MostIcePush, Math.Clamp((pace - SlowOnIce) / (FastOnIce - SlowOnIce), 0, 1)) * (HolderGoingForward ? 1 : -1);

    /// <summary>A step of whoever drives it.</summary>
    void Drive()
    {
        var now = Steer(TakeInput());
        (before, travel, isDriving) = (Object.Position, 0, false);
        if (shouldUpdatePhysicsState)
        {
            shouldUpdatePhysicsState = false;
            Fly(now);
        }
        else if (now.IsSet)
        {
            isDriving = true; // told when physics have shown how far it comes
            Push(now.Carried);
            if (now.Direction != default)
            {
                MoveTowards(now.Direction, now.Share);
                travel = Travel(now);
            }
        }
        else if (lastInput.IsSet)
            Send(new(LocalFrame, Stop, default), isReliable: true);
        else if (toldPlace is not { } told || Vector3.DistanceSquared(Object.Position, told) > Unnoticed * Unnoticed)
            TellFlight(isLast: true);
        GoWithOthers();
        IsMoving = now.Share > 0;
        lastInput = now;
    }

    /// <summary>A step in the air, in water or on ice: physics move it, and it can only push a little.</summary>
    void Fly(in MoveInput now)
    {
        if (RigidBody is not { } body)
            return;
        var isActing = false;
        if (now.IsSet)
        {
            Push(now.Carried);
            travel = Travel(now);
            if (now.Direction != default && !freezeRotationOnSyncPhysicsState)
            {
                isActing = true;
                if (currentStandState == TankStandState.OnRoughGround)
                    MoveTowards(now.Direction, now.Share);
                else
                    RotateTowards(now.Direction, ignoreThresholdLimit: false);
            }
            isActing |= Accelerate(body, now);
        }
        Glide(isLeaving: lastInput.Share > 0 && lastStandState == TankStandState.OnRoughGround && currentStandState == TankStandState.InAir);
        if (isActing || !body.IsAsleep)
            TellFlight(isLast: false);
        else if (toldPlace == null)
            TellFlight(isLast: true);
    }

    bool Accelerate(Body body, in MoveInput now)
    {
        var forward = Object.Forward;
        if (currentStandState == TankStandState.OnSmoothGround && now.Share > 0)
        {
            var most = Math.Max(body.Velocity.Length(), MostIceSpeed * Math.Abs(EndSpeed));
            body.Accelerate(forward * SpeedVForOnSmoothGround);
            if (body.Velocity.Length() is var pace && pace > most) // who turns gets no faster by that
                body.Velocity *= most / pace;
        }
        else if (inWater && CanMoveInWater && !HasCollision)
            body.Accelerate(forward with { Y = 0 } * (HolderGoingForward ? SpeedVInWater : -SpeedVInWater));
        else
            return false;
        TellMove(now.Direction, HolderGoingForward);
        return true;
    }

    short Travel(in MoveInput now) => (short)(now.Share <= 0 ? 0 : HolderGoingForward ? 1 : -1);

    void NoteTurn()
    {
        SteadySteps = Vector3.Dot(lastTold, Object.Forward) > Steady ? SteadySteps + 1 : 0;
        lastTold = Object.Forward;
    }

    /// <param name="isLast">Whether it lies still, and nothing more is told.</param>
    void TellFlight(bool isLast)
    {
        toldPlace = isLast ? Object.Position : null;
        NoteTurn();
        Send(new(LocalFrame, Flies, Payload.Of(new PhysicMovement(Object.Position, Object.Rotation, Motion, RigidBody?.AngularVelocity ?? default, travel))), isLast);
    }

    void TellDrive()
    {
        if (!isDriving)
            return;
        isDriving = false;
        NoteTurn();
        toldPlace = null; // others may not hear of this, so they are told again where it stops
        Send(new(LocalFrame, Drives, Payload.Of(new SnapShootMovement(Object.Position, Object.Rotation, Object.Position - before, travel).Rounded())),
            isReliable: false);
    }

    /// <summary>Tells how far it has come, once physics have shown that. A component of its own: who stops the routines of a tank doesn't mean this.</summary>
    sealed class Reporter : Component
    {
        protected override void OnStart() => Run(Report());

        IEnumerator<Wait> Report()
        {
            var tank = Object.Get<NetTankBody>();
            while (tank.hp > 0)
            {
                yield return Wait.Step;
                tank.TellDrive();
            }
        }
    }
}
