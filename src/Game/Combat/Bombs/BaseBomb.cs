using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Presentation.Effects;

namespace Game.Combat.Bombs;

/// <summary>Is laid somewhere, on all peers in the same frame, and waits there until something touches it or its owner sets it off.</summary>
public partial class BaseBomb : CommandAbleExplosionObject
{
    /// <summary>Metres that the damage of an explosion reaches which looks as it was made.</summary>
    const float UsualRange = 3.5f;

    /// <summary>Where it is laid.</summary>
    [Sync] public partial BombCommand bombCommand { get; set; }
    partial void OnbombCommandChanged(BombCommand old, BombCommand now) => OnCommand();

    protected override int CommandFrame => bombCommand.frame;
    protected override float Age => (NetFrame.CurrentFrame - CommandFrame) * Time.Step;
    protected override bool AvoidHitSelfDetect => false;
    protected override string ExplosionFXPath => ResourcePath.BombExplosionFXName;

    public override void InitWithBytesCommand(Payload bytes)
    {
        if (!bytes.TryRead(out BombCommand command))
            throw new ArgumentException($"{this} is laid by a {nameof(BombCommand)}.");
        bombCommand = command;
        Object.Position = command.position;
    }

    /// <summary>Lays it.</summary>
    public virtual void InitBomb(Vector3 pos, Vector3 forward)
    {
        Init();
        Object.Position = pos;
        Object.Forward = forward;
    }

    /// <summary>The ground on which it lies does not set it off.</summary>
    protected override void OnTrigger(Collider other)
    {
        if (other.Body != null)
            base.OnTrigger(other);
    }

    /// <summary>The explosion looks as large as it is.</summary>
    protected override void PlaceExplosionFX(PooledFX effect)
    {
        base.PlaceExplosionFX(effect);
        effect.Size = Math.Clamp(damage.range / UsualRange, 0.7f, 2);
    }

    protected override void ExecuteCommand() => InitBomb(bombCommand.position, bombCommand.forward);
}
