using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;

namespace Game.Combat.Skills;

/// <summary>Sends a missile of its own to the place at which its driver points. No armour helps against that.</summary>
public abstract class MissileLaunch : Skill<Place>
{
    /// <summary>How upright some have to stand for it: up to 25 degrees off.</summary>
    const float LeastUpright = 0.9f;

    public DamageInfo missileDamage { get; } = new() { isRealDamage = true };

    protected bool StandsUpright => Tank.Object.Up.Y >= LeastUpright;

    /// <summary>From where it may be no farther to the place in the order than any battlefield is large.</summary>
    protected virtual Vector3 Start => Tank.Object.Position;

    protected override bool GoesOn => IsAtWork;

    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        missileDamage.damage = ValueAt(level);
    }

    protected override Place Aim(Vector2 touch) => Tank.PlaceAt(touch);

    protected sealed override bool Allows(ref Place order)
    {
        order.at = Pointing.Nearer(order.at, Start);
        return CanLeave(order.at);
    }

    protected sealed override void Do(in Place order) => Run(Launch(order.at));

    /// <summary>Whether one can leave for that place.</summary>
    protected virtual bool CanLeave(Vector3 target) => true;

    /// <summary>The launch, step by step, on every peer. It calls <see cref="Send"/> earlier than all see the missile leave, by <see cref="NetFrame.TurretDelay"/>.</summary>
    protected abstract IEnumerator<Wait> Launch(Vector3 target);

    /// <summary>The server's missile is everybody's.</summary>
    /// <param name="way">In which it leaves.</param>
    protected void Send(ExplosionObjectType missile, SceneObject from, Vector3 way, Vector3 target, DamageInfo damage)
    {
        if (Network.IsServer)
            Tank.S2C_SendExploObjectCommand(missile, Payload.Of(new MissileCommand(NetFrame.TurretDelayedFrame, from.Position, way, target)), damage);
    }
}
