using Game.Combat.Turrets;
using Game.Presentation.Effects;

namespace Game.Combat.Projectiles;

/// <summary>The shell of a gun: it leaves with the speed it was given, follows its nose, and bounces off mirrors.</summary>
public partial class BaseTankShell : FlyerExplosionObject
{
    /// <summary>What turns shells back instead of stopping them has this tag.</summary>
    public const string Reflector = "ShellReflector";

    /// <summary>How fast it was before the last step: a hit stops it.</summary>
    Vector3 cachedVelocity;

    /// <summary>How fast it has left, in metres per second.</summary>
    public float shellSpeed { get; private set; } = Config.ShellSpeed;

    /// <summary>Its launch: with which velocity, and from where.</summary>
    [Sync] public partial ShellCommand shellCommand { get; set; }
    partial void OnshellCommandChanged(ShellCommand old, ShellCommand now) => OnCommand();

    /// <summary>Whether it turns its nose to where it flies.</summary>
    protected virtual bool FollowsNose => true;

    protected override int CommandFrame => shellCommand.frame;
    protected override string LaunchSoundPath => ResourcePath.fire;

    /// <summary>What is heard when it leaves, if it is not the gun that one knows it by: a tank may have several.</summary>
    public Sound? Report { get; set; }

    /// <summary>Each gun has a sound of its own.</summary>
    protected override Sound? LaunchSound => Report ?? Gun?.launchSound ?? base.LaunchSound;

    protected override string TrailFXPath => ResourcePath.TankShellTrailFXName;

    protected override (Color Color, float Radius)? LightNow => TrailLight is { } light && Gun is { } gun
        ? (Object.Name == nameof(ExplosionObjectType.SS) ? gun.shotLight ?? light.Color : light.Color, light.Radius * gun.shotBreadth) : TrailLight;

    BaseTurret? Gun => damageSource?.FindBelow<BaseTurret>()?.GunOf(MyExplosionObjectType);

    public override void InitWithBytesCommand(Payload bytes)
    {
        if (!bytes.TryRead(out ShellCommand command))
            throw new ArgumentException($"{this} is launched by a {nameof(ShellCommand)}.");
        shellCommand = command;
        Place(command.origin, command.velocityOrTargetPos);
    }

    /// <summary>Launches it.</summary>
    public virtual void InitTankShell(Vector3 pos, Vector3 velo)
    {
        Place(pos, velo);
        shellSpeed = velo.Length();
        if (rigidBody != null)
            (rigidBody.Velocity, rigidBody.AngularVelocity) = (velo, default);
        Init();
    }

    public override void MFixedUpdate()
    {
        base.MFixedUpdate();
        if (Exploded || rigidBody == null)
            return;
        if (FollowsNose && rigidBody.Velocity != default)
            Object.Forward = rigidBody.Velocity;
        if (damage.isRocketAssisted && !lostedKinetic)
            rigidBody.Accelerate(Object.Forward * TableReader.DefaultGameConfig.rocket_assisted_acceleration);
        cachedVelocity = rigidBody.Velocity;
    }

    protected override void ExecuteCommand() => InitTankShell(shellCommand.origin, shellCommand.velocityOrTargetPos);

    protected override void OnCollision(in Contact collision)
    {
        if (collision.Other.Object.Tag == Reflector)
        {
            Reflect(collision);
            return;
        }
        Shove(collision);
        base.OnCollision(collision);
    }

    void Reflect(in Contact collision)
    {
        rigidBody!.Velocity = Vector3.Reflect(cachedVelocity, collision.Normal);
        Object.Forward = rigidBody.Velocity;
        if (!Config.activateFX || FXPoolController.instance.Alive()?.FetchFX(ResourcePath.ShellHitFXName) is not { } sparks)
            return;
        (sparks.Object.Position, sparks.Object.Rotation) = (collision.Point, Space.Look(collision.Normal));
        sparks.PlayPooledFX(ifAutoRecycle: true);
    }

    void Place(Vector3 pos, Vector3 velo)
    {
        Object.Position = pos;
        Object.Forward = velo;
    }
}
