using Game.Combat.Projectiles;

namespace Game.Combat.Missiles;

/// <summary>
/// Turns to its target as it flies, ever faster. It goes for a place, not for a tank: who drives on gets away, and behind the place it falls to the ground.
/// </summary>
public class HomingMissile : BaseMissile
{
    /// <summary>How near it must have come to its target to have passed it, in metres.</summary>
    const float AIR_BOMB_EXPLO_RANGE = 2;

    /// <summary>The share of the way ahead that counts when it chooses its turn: it turns before it must.</summary>
    const float AheadShare = 0.3f;

    const float UsualAcceleration = 4;

    /// <summary>Where it flew to when this peer came into the battle: somebody may have sent it elsewhere.</summary>
    Vector3 foundTarget;
    float targetMaxDisSqr;
    bool inBombPosition;

    /// <summary>Metres per second squared.</summary>
    public float acceleratForce { get; init; } = UsualAcceleration;

    /// <summary>Whether it bursts as soon as it has passed its target.</summary>
    public bool isAirBomb { get; init; }

    public RCMissileControllerType rcControllable { get; init; }

    public Vector3 targetPosition { get; private set; }
    public override Vector3 Target => targetPosition;

    /// <summary>Whether it turns to its target at all.</summary>
    protected virtual bool IfMissileTowardsTarget => true;

    /// <summary>Degrees that it turns in a step, for each metre per second.</summary>
    protected virtual float MissileRotationFactor => 0.4f;

    /// <summary>Seconds that a usual one takes to a place so many metres away.</summary>
    /// <param name="speed">With which it leaves, in metres per second.</param>
    public static float SecondsOver(float distance, float speed) => (MathF.Sqrt(speed * speed + 2 * UsualAcceleration * distance) - speed) / UsualAcceleration;

    public override void InitMissile(Vector3 originP, Vector3 velo, Vector3 targetP)
    {
        Object.Position = originP;
        Object.Forward = velo;
        (rigidBody!.Velocity, rigidBody.AngularVelocity) = (velo, default);
        Aim(targetP);
        ifLuanched = true;
        Init();
    }

    /// <summary>Whoever turns it away sends it back to who has fired it.</summary>
    public override void ChangeDirction(Vector3 dir, float velocityMultiply)
    {
        base.ChangeDirction(dir, velocityMultiply);
        Aim((syncedDamSource.Alive() as BaseLifeObject)?.Center ?? initPos);
    }

    protected override void WriteInitial(PacketWriter writer)
    {
        base.WriteInitial(writer);
        writer.Write(targetPosition);
    }

    protected override void ReadInitial(ref PacketReader reader)
    {
        base.ReadInitial(ref reader);
        reader.Read(out foundTarget);
    }

    protected override void Settle(in Midway now)
    {
        base.Settle(now);
        Aim(foundTarget);
    }

    protected override void InFixedUpdateControl()
    {
        if (HasPassedTarget())
        {
            if (isAirBomb)
                Detonate();
            else if (IfMissileTowardsTarget && rcControllable == RCMissileControllerType.None)
                (ifLuanched, rigidBody!.HasGravity) = (false, true);
            if (!ifLuanched)
                return;
        }
        var speed = rigidBody!.Velocity.Length();
        if (IfMissileTowardsTarget)
        {
            var turn = (Object.PointToLocal(targetPosition) * new Vector3(1, 1, AheadShare)).Normalised() * (speed * MissileRotationFactor);
            Object.Rotation *= Space.Turn(-turn.Y, turn.X);
        }
        rigidBody.Velocity = Object.Forward * (speed + acceleratForce * Time.Step);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        RCMissileTriggerManager.OnMissileControlCommand += OnMissileControlCommand;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        RCMissileTriggerManager.OnMissileControlCommand -= OnMissileControlCommand;
    }

    /// <summary>Somebody sends missiles elsewhere; this one too, if he may.</summary>
    protected virtual void OnMissileControlCommand(RemoteMissileControlCommand cmd)
    {
        if (ifLuanched && IsControlledBy(cmd.tankBody))
            Aim(cmd.targetPos);
    }

    void Aim(Vector3 at) => (targetPosition, targetMaxDisSqr, inBombPosition) = (at, Vector3.DistanceSquared(Object.Position, at), false);

    bool HasPassedTarget()
    {
        var distance = Vector3.DistanceSquared(Object.Position, targetPosition);
        if (distance >= targetMaxDisSqr)
            return inBombPosition;
        targetMaxDisSqr = distance;
        inBombPosition |= distance <= AIR_BOMB_EXPLO_RANGE * AIR_BOMB_EXPLO_RANGE;
        return false;
    }

    bool IsControlledBy(NetTankBody tank) => rcControllable switch
    {
        RCMissileControllerType.All => true,
        RCMissileControllerType.Ally => tank.teamID != 0 && damage.By.Team == tank.teamID,
        RCMissileControllerType.OnlySelf => damageSource == tank.Object,
        _ => false,
    };
}
