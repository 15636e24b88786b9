namespace Game.Combat.Projectiles;

/// <summary>The shell of a gun: it leaves with the speed it was given, follows its nose, and bounces off mirrors.</summary>
public partial class BaseTankShell : FlyerExplosionObject
{
    /// <summary>What turns shells back instead of stopping them has this tag.</summary>
    public const string Reflector = "ShellReflector";

    /// <summary>How fast it has left, in metres per second.</summary>
    public float shellSpeed { get; private set; } = Config.ShellSpeed;

    /// <summary>Its launch: with which velocity, and from where.</summary>
    [Sync] public partial ShellCommand shellCommand { get; set; }
    partial void OnshellCommandChanged(ShellCommand old, ShellCommand now) => OnCommand();

    /// <summary>Whether it turns its nose to where it flies.</summary>
    protected virtual bool FollowsNose => true;

    protected override int CommandFrame => shellCommand.frame;
    protected override string LaunchSoundPath => ResourcePath.fire;
    protected override string TrailFXPath => ResourcePath.TankShellTrailFXName;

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
            rigidBody.Accelerate(Object.Forward * TableReader.GameConfigTable[0].rocket_assisted_acceleration);
    }

    protected override void ExcuteCommand() => InitTankShell(shellCommand.origin, shellCommand.velocityOrTargetPos);

    protected override void OnCollision(in Contact collision)
    {
        if (collision.Other.Object.Tag == Reflector)
            Reflect(collision);
        else
            base.OnCollision(collision);
    }

    void Reflect(in Contact collision)
    {
        var velocity = -collision.RelativeVelocity;
        rigidBody!.Velocity = Vector3.Reflect(velocity, collision.Normal);
        Object.Forward = rigidBody.Velocity;
    }

    void Place(Vector3 pos, Vector3 velo)
    {
        Object.Position = pos;
        Object.Forward = velo;
    }
}
