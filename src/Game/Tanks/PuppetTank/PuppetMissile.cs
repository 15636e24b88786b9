using Game.Combat.Frames;
using Game.Combat.Missiles;
using Game.Combat.Projectiles;

namespace Game.Tanks.PuppetTank;

/// <summary>
/// Finds the height of its target by itself. To the sides it turns to where its tank drives: with its tracks, the player steers it round corners. Without that it
/// flies straight on.
/// </summary>
public sealed partial class PuppetMissile : BaseMissile
{
    /// <summary>Metres per second squared: ahead; up or down, if the target were right above or below.</summary>
    const float Thrust = 4, Lift = 20;

    /// <summary>Radians per second, if its tank drives at right angles to its way.</summary>
    const float Turning = 0.5f;

    /// <summary>Frames from one order to the next.</summary>
    const int Pause = 10;

    Vector3 targetPosition;
    PuppetTank? puppetTankBody;
    Vector2 course, nextCourse, foundCourse;
    int puppetControlFrame;

    public override Vector3 Target => targetPosition;

    public override void InitMissile(Vector3 originP, Vector3 velo, Vector3 targetP)
    {
        (Object.Position, Object.Rotation) = (originP, Space.Look(velo));
        (rigidBody!.Velocity, rigidBody.AngularVelocity) = (velo, default);
        (targetPosition, course, nextCourse, puppetControlFrame, ifLuanched) = (targetP, default, default, NetFrame.CurrentFrame - Pause, true);
        Init();
        Obey(Network.IsServer ? damageSource?.Find<PuppetTank>() : null);
    }

    public override void DisableAfterExplosion()
    {
        base.DisableAfterExplosion();
        Obey(null);
    }

    /// <summary>Server to all others: from that frame on, its tank drives there. It must arrive, or they would see it fly elsewhere.</summary>
    [ClientCall(SkipHost = true)] public partial void RpcSyncPuppetControl(Vector2 way, int frame);
    void OnRpcSyncPuppetControl(Vector2 way, int frame) => (nextCourse, puppetControlFrame) = (way, frame);

    protected override void WriteInitial(PacketWriter writer)
    {
        base.WriteInitial(writer);
        writer.Write(nextCourse);
    }

    protected override void ReadInitial(ref PacketReader reader)
    {
        base.ReadInitial(ref reader);
        reader.Read(out foundCourse);
    }

    protected override void Settle(in Midway now)
    {
        base.Settle(now);
        nextCourse = foundCourse;
    }

    protected override void InFixedUpdateControl()
    {
        if (NetFrame.CurrentFrame >= puppetControlFrame)
            course = nextCourse;
        var (body, velocity) = (rigidBody!, rigidBody!.Velocity);
        Object.Rotation = Space.Look(velocity, Object.Up);
        var (forward, up, right) = (Object.Forward, Object.Up, Object.Right);
        body.Accelerate(forward * Thrust
            + up * (Lift * Vector3.Dot((targetPosition - Object.Position).Normalised(), up))
            + right * (Turning * velocity.Length() * Vector3.Dot(new(course.X, 0, course.Y), right)));
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Obey(null);
    }

    void Obey(PuppetTank? tank)
    {
        puppetTankBody?.onMove -= OnPuppetTankBodyMove;
        puppetTankBody = tank;
        puppetTankBody?.onMove += OnPuppetTankBodyMove;
    }

    /// <summary>Server: all peers turn it in the same frame.</summary>
    void OnPuppetTankBodyMove(Vector2 direction, bool isForward)
    {
        if (NetFrame.CurrentFrame < puppetControlFrame + Pause)
            return;
        (nextCourse, puppetControlFrame) = (puppetTankBody!.Course(isForward), NetFrame.TurretDelayedFrame);
        RpcSyncPuppetControl(nextCourse, puppetControlFrame);
    }
}
