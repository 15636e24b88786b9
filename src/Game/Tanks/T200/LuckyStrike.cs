using Game.Combat.Skills;

namespace Game.Tanks.T200;

/// <summary>Lets its leaves spin like a slot machine. It always wins: the howitzer drops, and fires straight ahead.</summary>
public sealed class LuckyStrike : FormSkill
{
    /// <summary>Seconds in which the gun turns ahead.</summary>
    const float Turn = 0.5f;

    public required T200Turret Gun { get; init; }

    protected override TankForm Other { get; } = new()
    {
        FirePause = TableReader.TankConfigTable.GetValueOrDefault(0)?.t200_td_cd is > 0.5f and var pause ? pause : null,
    };

    /// <summary>It is lucky from the first moment on.</summary>
    protected override IEnumerator<Wait> Change(bool on)
    {
        Tank.Form = on ? Other : TankForm.Usual;
        if (on)
            Begin(Turn);
        yield return Wait.Seconds(Folding.Play(on));
        Stand(on);
    }

    protected override void Stand(bool on)
    {
        base.Stand(on);
        if (on)
            Begin(0);
        else
            End();
    }

    void Begin(float seconds)
    {
        Gun.IsLucky = true;
        Gun.LookAhead(seconds);
    }

    void End()
    {
        Gun.IsLucky = false;
        Gun.LookAbout();
    }
}
