using Game.Combat.Frames;
using Game.Combat.Skills;

namespace Game.Tanks.T200;

/// <summary>The Clover lets its leaves spin like a slot machine. It always wins: the howitzer drops, and fires straight ahead.</summary>
public sealed class LuckyStrike : FormSkill
{
    /// <summary>Seconds in which the gun turns ahead.</summary>
    const float Turn = 0.5f;

    public required T200Turret Gun { get; init; }

    protected override TankForm Other { get; } = new()
    {
        FirePause = TableReader.TankConfigTable.GetValueOrDefault(0)?.t200_td_cd is > 0.5f and var pause ? pause : null,
    };

    /// <summary>No shot goes with it: it need not wait for the frame of one.</summary>
    protected override int DueFrame => NetFrame.CurrentFrame;

    /// <summary>It is lucky from the first moment on; only its gun needs the time.</summary>
    protected override IEnumerator<Wait> Change(bool on)
    {
        base.Stand(on);
        if (on)
            Gun.SetLucky(true, Turn);
        return base.Change(on);
    }

    protected override void Stand(bool on)
    {
        base.Stand(on);
        Gun.SetLucky(on);
    }
}
