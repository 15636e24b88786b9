using Game.Combat.Projectiles;
using Game.Presentation.Effects;

namespace Game.Combat.Clusters;

/// <summary>
/// One of the small bombs that a <see cref="ClusterBallisticMissile"/> or a <see cref="Type3AntiAircraftShell"/> scatters.
/// It hangs below its carrier in the template and leaves it before the first shot. Each peer flies its own; the server's do the damage.
/// </summary>
public partial class SubExplosionObject : FlyerExplosionObject
{
    /// <summary>Of its explosion, as a share of a shell's: there are many at once.</summary>
    const float BurstSize = 0.6f;

    Vector3 startLocalDir;

    /// <summary>Its place among those of its carrier.</summary>
    public int index { get; private set; }

    /// <summary>The carrier.</summary>
    public SceneObject parentShellTrans { get; private set; } = null!;

    /// <summary>Where it begins, as the carrier sees it.</summary>
    public Vector3 startLocalPos { get; private set; }

    protected override int CommandFrame => 0;

    /// <summary>None: one hears its carrier burst.</summary>
    protected override Sound? LaunchSound => null;
    protected override string LaunchSoundPath => "";
    protected override string TrailFXPath => ResourcePath.TankShellTrailFXName;

    /// <summary>Takes it off its carrier.</summary>
    /// <param name="expand">How far ahead of the carrier they scatter: 0 is to all sides.</param>
    public void ParentShellInitSubShell(int i, float expand)
    {
        (index, parentShellTrans, startLocalPos) = (i, Object.Parent!, Object.LocalPosition);
        startLocalDir = (startLocalPos + Vector3.UnitZ * expand).Normalised();
        Object.Detach();
    }

    /// <summary>Throws it out of where its carrier is now.</summary>
    public void InitSubShell(SceneObject? damSource, float shellSpeed)
    {
        Object.Position = parentShellTrans.PointToWorld(startLocalPos);
        rigidBody!.Velocity = FirstVelocity(shellSpeed);
        if (rigidBody.Velocity != default)
            Object.Forward = rigidBody.Velocity;
        Init();
        damageSource = damSource;
    }

    /// <summary>Nobody else is told: theirs burst by themselves.</summary>
    public override void Detonate() => PerformLocalExplosion();

    /// <inheritdoc cref="Detonate"/>
    public override void SerTellTurned() { }

    public override void InitWithBytesCommand(Payload bytes) => throw new NotSupportedException($"{this} is launched by its carrier.");

    public override void MFixedUpdate()
    {
        base.MFixedUpdate();
        if (!Exploded && rigidBody!.Velocity is var way && way != default)
            Object.Forward = way;
    }

    /// <summary>Where it flies from where it is now, and how fast.</summary>
    protected virtual Vector3 FirstVelocity(float shellSpeed) => parentShellTrans.DirectionToWorld(startLocalDir) * shellSpeed;

    /// <summary>Only for who comes into the battle while it falls.</summary>
    protected override void ExecuteCommand() => Init();

    protected override void PlaceExplosionFX(PooledFX effect)
    {
        base.PlaceExplosionFX(effect);
        effect.Size = BurstSize;
    }
}
