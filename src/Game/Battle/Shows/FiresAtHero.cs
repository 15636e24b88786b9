using Game.Combat;

namespace Game.Battle.Shows;

/// <summary>An enemy in a show who fires whenever he can, but drives nowhere.</summary>
sealed class FiresAtHero : Component
{
    float age;

    /// <summary>Seconds that he leaves to who has just come.</summary>
    public float Patience { get; init; } = 4;

    /// <summary>What a hit does, if not the usual.</summary>
    public int? Damage { get; init; }

    protected override void OnUpdate()
    {
        if ((age += Time.Delta) <= Patience || NetTankBody.Player is not { } hero
            || Object.Get<NetTankBody>() is not { hp: > 0, turret: { } turret } || !turret.CanFireAndFinishedCD())
            return;
        turret.shellDamage.damage = Damage ?? turret.shellDamage.damage;
        turret.RequestFireAt(hero.Center);
    }
}
