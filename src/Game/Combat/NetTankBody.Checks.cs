using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Combat.Movement;
using Game.Data.Battles;

namespace Game.Combat;

// What the server believes of a client that drives.
public partial class NetTankBody
{
    /// <summary>The most that any tank can claim for a step: metres, metres per second, and radians per second.</summary>
    const float LongestStep = 1, FastestFlight = 100, FastestSpin = 100;

    /// <summary>Steps for which a client is refused before it is told where its tank is: it may be on its way there already.</summary>
    const int Patience = 50;

    readonly MovementGuard guard = new();
    int refusedSteps;

    /// <summary>Server: a skill takes the tank farther than it drives, by so many metres. Else its player would be taken for a cheat.</summary>
    public void SerAllowWay(float way) => guard.Allow(way);

    /// <summary>A skill throws it, on all peers in the same frame: whoever drives it flies, and the server believes him.</summary>
    /// <param name="velocity">Metres per second.</param>
    /// <param name="freezeRotate">Whether it cannot be steered for a moment.</param>
    public void ThrowBySkill(Vector3 velocity, bool freezeRotate = false)
    {
        if (IsHeldObject)
            ChangeVelocity(velocity, freezeRotate);
        else if (Network.IsServer)
            guard.AllowThrow(velocity.Length());
    }

    protected override void OnAreaExplosionFx(Vector3 position, float range, float force)
    {
        base.OnAreaExplosionFx(position, range, force);
        if (Vector3.DistanceSquared(Center, position) < range * range)
            guard.AllowThrow(force);
    }

    /// <summary>Whether a record says something that the tank can have done.</summary>
    bool IsHonest(in FrameMovementElement record)
    {
        if (!NetFrame.IsNear(record.frame))
            return false;
        if (record.movetype == Stop)
            return record.bytes.IsEmpty;
        if (!IsPossible(record) || !ReadPlace(record, out var place))
            return false;
        if (guard.Believes(place.position, place.rotation, record.frame, RigidBody, Clings))
        {
            refusedSteps = 0;
            return true;
        }
        refusedSteps = Math.Max(refusedSteps, 1);
        return false;
    }

    /// <summary>A step of the server, for a tank that a client drives.</summary>
    void WatchDriver()
    {
        var pace = !BaseTankController.tankControllerTrigger ? 0 // the battle has not begun, or is over
            : currentStandState == TankStandState.OnSmoothGround ? MostIceSpeed * Math.Max(Math.Abs(speed), BuffSpeed.BaseV) // slowed down, it slides on
            : Math.Abs(speed);
        guard.Wait(pace * Math.Abs(InternalSpeedMulti) + Math.Max(GroundSpeed, PushSpeed), currentStandState == TankStandState.OnSmoothGround);
        if (refusedSteps == 0 || ++refusedSteps <= Patience)
            return;
        refusedSteps = 0;
        ChangePosition(guard.Place);
    }

    static bool IsPossible(in FrameMovementElement record) => record.movetype switch
    {
        Drives => record.bytes.TryRead(out SnapShootMovement drive) && IsTurn(drive.rotation) && IsSign(drive.goForward) && drive.offsetVec.Length() <= LongestStep,
        Flies => record.bytes.TryRead(out PhysicMovement flight) && IsTurn(flight.rotation) && IsSign(flight.goForward)
            && flight.velocity.Length() <= FastestFlight && flight.angularVelocity.Length() <= FastestSpin,
        _ => false,
    };

    /// <summary>Whether its driver wants to go somewhere, and is not only carried along.</summary>
    static bool IsSteered(in FrameMovementElement record) => record.movetype switch
    {
        Drives => record.bytes.TryRead(out SnapShootMovement drive) && drive.goForward != 0,
        Flies => record.bytes.TryRead(out PhysicMovement flight) && flight.goForward != 0,
        _ => false,
    };

    static bool IsTurn(Quaternion rotation) => Math.Abs(rotation.LengthSquared() - 1) < 0.01f;
    static bool IsSign(short number) => number is >= -1 and <= 1;
}
