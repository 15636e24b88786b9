using Game.Combat.Skills;

namespace Game.Tanks.T80;

/// <summary>It kneels behind its plates, and nobody gets past. But it hardly moves, and cannot turn to who comes round it.</summary>
public sealed class Siege : FormSkill
{
    public required T80Turret Gun { get; init; }

    protected override TankForm Other { get; } = new() { Speed = 0.2f, TurnLimit = 2 };

    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        Gun.skillDamage.damage = ValueAt(level);
    }

    /// <summary>It is protected and slow from the first moment on; only its guns need the time.</summary>
    protected override IEnumerator<Wait> Change(bool on)
    {
        base.Stand(on);
        Gun.Level();
        return base.Change(on);
    }

    protected override void Stand(bool on)
    {
        base.Stand(on);
        Gun.IsInSiege = on;
    }
}
