using Game.Ai;
using Game.Battle.Levels;
using Game.Combat.Melee;
using Game.Tanks.T101;

namespace Game.Battle.Chapters.E7;

/// <summary>The giant charges at the player again and again, and shells hardly scratch him, until he has burnt: his mouse is in no mood for that.</summary>
sealed class Bull : VComponent
{
    /// <summary>Seconds from one charge to the next, and for which one lasts at most.</summary>
    const float Pause = 3.5f, Longest = 2.2f;

    /// <summary>Seconds from the beginning of the fight to the first charge: until then he stands there, and one sees how large he is.</summary>
    const float First = 4.5f;

    /// <summary>The share of the damage that gets through.</summary>
    const float Skin = 0.3f;

    /// <summary>What it costs whoever is run down by him.</summary>
    const int Trample = 600;

    protected override void OnStart()
    {
        Object.FindBelow<RollOverController>()!.rollOverDamage.damage = Trample;
        Run(Rage(Object.Get<T101Tank>(), Object.Get<BTTankController>()));
    }

    IEnumerator<Wait> Rage(T101Tank giant, BTTankController driver)
    {
        var thick = giant.Injure(Skin);
        giant.onSetToMausMode += thick.Dispose;
        yield return NetGameController.Beginning;
        using (driver.Hold())
            yield return Wait.Seconds(First);
        for (var pause = 0f; ; pause = Pause)
        {
            yield return Wait.Seconds(pause);
            yield return Wait.Until(() => driver is { IsAwake: true, target: not null });
            if (giant.IsMouse || giant.hp <= 0)
                yield break;
            using var idle = driver.Hold();
            Notice.Over(giant);
            using var charge = new Charge(giant) { Longest = Longest }.Run();
            while (giant is { hp: > 0, IsMouse: false } && !driver.IsContested && charge.MoveNext())
                yield return charge.Current;
        }
    }
}
