using Game.Ai;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Deaths;

namespace Game.Battle.Levels;

/// <summary>
/// Makes one of the great tanks an event: it loses its temper bit by bit. Once a third of its hit points is gone, it charges at the player now and then; in
/// the last third it also fires all around. It does what is new at once. In the end it blows up twice.
/// </summary>
public sealed class Temper : VComponent
{
    /// <summary>Seconds between two tricks, and from its death to the second explosion.</summary>
    const float Pause = 6, Fuse = 0.9f;

    /// <summary>So many shots go round it, so many seconds apart; before that it stands still for as long as it takes to run, and after that it does not know where it is.</summary>
    const int Shots = 8;
    const float Beat = 0.34f, Breath = 1, Daze = 1.6f;

    NetTankBody tank = null!;
    BTTankController? driver;

    /// <summary>How many thirds of its hit points are gone.</summary>
    int Anger => tank.hp > 0 ? 2 - (tank.hp * 3 - 1) / tank.maxHp : 0;

    protected override void OnStart()
    {
        (tank, driver) = (Object.Get<NetTankBody>(), Object.Find<BTTankController>());
        tank.onDead += OnDead;
        if (driver != null)
            Run(Rage(driver));
    }

    protected override void OnDestroy() => tank?.onDead -= OnDead;

    void OnDead(DeadType type)
    {
        if (type != DeadType.DrownDead)
            After(Fuse, () => Object.Find<DeadController>()?.PlayDeadFX("DeadFX"));
    }

    IEnumerator<Wait> Rage(BTTankController driver)
    {
        for (var (anger, wasRing) = (0, false); tank.hp > 0;)
        {
            var calmUntil = Time.Now + Pause;
            yield return Wait.Until(() => Anger > 0 && (Anger > anger || Time.Now > calmUntil) && driver is { IsAwake: true, target: not null });
            wasRing = Anger > 1 && driver.turret is { IsFireAllowed: true } && (Anger > anger || !wasRing); // who has no gun charges
            anger = Anger;
            using var idle = driver.Hold();
            Notice.Over(tank);
            using var trick = wasRing ? FireAround(driver) : new Charge(tank).Run();
            while (tank.hp > 0 && !driver.IsContested && trick.MoveNext())
                yield return trick.Current;
        }
    }

    /// <summary>Its turret goes round once like the hand of a clock, and fires at each hour. One gets out of its way, or behind something.</summary>
    IEnumerator<Wait> FireAround(BTTankController driver)
    {
        for (var end = Time.Now + Breath; Time.Now < end;)
        {
            driver.ShotIn = (float)(end - Time.Now);
            yield return Wait.Step;
        }
        driver.ShotIn = null;
        var (turret, start) = (driver.turret, Object.Forward);
        for (var shot = 0; shot < Shots && turret != null; shot++)
        {
            turret.fireCD.FinishCDImmediately();
            turret.RequestFireAt(tank.Center + Vector3.Transform(start * 9, Space.Turn(0, 360f / Shots * shot)));
            yield return Wait.Seconds(Beat);
        }
        yield return Wait.Seconds(Daze);
    }
}
