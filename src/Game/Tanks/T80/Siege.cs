using Game.Combat.Skills;

namespace Game.Tanks.T80;

/// <summary>The Rhino kneels behind its plates, and nobody gets past. But it hardly moves, and cannot turn to who comes round it.</summary>
public sealed class Siege : FormSkill
{
    /// <summary>Its driver sees farther ahead: so many metres from the tank, and after so many seconds.</summary>
    static readonly Vector3 ViewPlace = new(0, 2, 6);
    const float ViewTime = 1.5f;

    DriversView view = null!;

    public required T80Turret Gun { get; init; }

    protected override TankForm Other { get; } = new() { Speed = 0.2f, TurnLimit = 2 };

    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        Gun.skillDamage.damage = ValueAt(level);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        view = Tank.Object.Add(new DriversView());
    }

    /// <summary>It is protected and slow from the first moment on; only its guns need the time.</summary>
    protected override IEnumerator<Wait> Change(bool on)
    {
        base.Stand(on);
        Gun.Level();
        if (on)
            view.GoTo(ViewPlace, ViewTime);
        else
            view.Back(ViewTime);
        return base.Change(on);
    }

    protected override void Stand(bool on)
    {
        base.Stand(on);
        Gun.IsInSiege = on;
    }
}
