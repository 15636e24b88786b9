using Game.Combat.Projectiles;
using Game.Presentation.Effects;

namespace Game.Combat.Missiles;

/// <summary>A projectile that steers itself. What it does on its way is in the two controls, which run as long as its motor does.</summary>
public abstract partial class BaseMissile : FlyerExplosionObject
{
    /// <summary>Metres that the damage of an explosion reaches which looks as it was made.</summary>
    const float UsualRange = 2.5f;

    /// <summary>Of an explosion that hurts only whom it meets.</summary>
    const float LeastSize = 0.65f;

    /// <summary>Its launch: from where, how fast, and to what place.</summary>
    [Sync] public partial MissileCommand missileCommand { get; set; }
    partial void OnmissileCommandChanged(MissileCommand old, MissileCommand now) => OnCommand();

    /// <summary>Whether it steers itself now.</summary>
    public bool ifLuanched { get; protected set; }

    /// <summary>The place that it flies to.</summary>
    public abstract Vector3 Target { get; }

    /// <summary>Its trail begins at its motor.</summary>
    public override SceneObject FXTrans => field ??= Object.FindPart("tail") ?? base.FXTrans;

    protected override int CommandFrame => missileCommand.frame;
    protected override string LaunchSoundPath => ResourcePath.missileLuanch;
    protected override string TrailFXPath => ResourcePath.MissileTrailFXName;
    protected override string ExplosionFXPath => ResourcePath.MissileExplosionFXName;

    bool IsSteering => ifLuanched && !Exploded && !lostedKinetic;

    public override void InitWithBytesCommand(Payload bytes)
    {
        if (!bytes.TryRead(out MissileCommand command))
            throw new ArgumentException($"{this} is launched by a {nameof(MissileCommand)}.");
        missileCommand = command;
        Object.Position = command.origin;
        Object.Forward = command.velocity;
    }

    /// <summary>Launches it.</summary>
    public abstract void InitMissile(Vector3 originP, Vector3 velo, Vector3 targetP);

    public override void MFixedUpdate()
    {
        base.MFixedUpdate();
        if (IsSteering)
            InFixedUpdateControl();
        else if (!Exploded && rigidBody!.Velocity is var falling && falling != default)
            Object.Rotation = Space.Look(falling, Object.Up);
    }

    public override void MUpdate()
    {
        base.MUpdate();
        if (IsSteering)
            InUpdateControl();
    }

    /// <summary>No force field pushes it off its way.</summary>
    public override void AddForce(Vector3 vec) { }

    public override void DisableAfterExplosion()
    {
        base.DisableAfterExplosion();
        ifLuanched = false;
    }

    /// <summary>The explosion looks as large as it is.</summary>
    protected override void PlaceExplosionFX(PooledFX effect)
    {
        base.PlaceExplosionFX(effect);
        effect.Size = damage.HasAreaDamage ? Math.Clamp(damage.range / UsualRange, LeastSize, 1.5f) : LeastSize;
    }

    protected override void ExecuteCommand() => InitMissile(missileCommand.origin, missileCommand.velocity, missileCommand.targetPos);

    protected override void Settle(in Midway now)
    {
        base.Settle(now);
        ifLuanched &= !now.falls;
    }

    /// <summary>Steers it, every step.</summary>
    protected virtual void InFixedUpdateControl() { }

    /// <summary>What it does besides, every frame.</summary>
    protected virtual void InUpdateControl() { }
}
