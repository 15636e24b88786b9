using Game.Combat;

namespace Game.Battle.Shows;

/// <summary>An enemy in a show who fires whenever he can, but drives nowhere.</summary>
sealed class FiresAtHero : Component
{
    /// <summary>Seconds that he leaves to who has just come.</summary>
    const float Patience = 3;

    float age;

    protected override void OnUpdate()
    {
        if ((age += Time.Delta) > Patience && BaseCampObject.localCampObject is NetTankBody { hp: > 0 } hero
            && Object.Get<NetTankBody>() is { hp: > 0, turret: { } turret } && turret.CanFireAndFinishedCD())
            turret.RequestFireAt(hero.Center);
    }
}
