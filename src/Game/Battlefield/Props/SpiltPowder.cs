using Game.Combat;
using Game.Combat.Projectiles;

namespace Game.Battlefield.Props;

/// <summary>Powder on the floor between barrels. Wherever a shell of a player bursts in it, the barrels go up: also on somebody who flew into the line.</summary>
sealed class SpiltPowder : Component
{
    /// <summary>How far it lies about, in metres.</summary>
    public const float Reach = 3.2f;

    /// <summary>Seconds that the first barrel fizzes, and how much later each other one goes up.</summary>
    const float First = 0.3f, Next = 0.07f;

    protected override void OnEnable() => Strike.Felt += Kindle;
    protected override void OnDisable() => Strike.Felt -= Kindle;

    void Kindle(Strike strike)
    {
        var way = (strike.Place - Object.Position) with { Y = 0 };
        if (way.Length() > Reach || strike.Source.Alive()?.Find<BaseLifeObject>() is not { controledByPlayer: true })
            return;
        var seconds = First;
        foreach (var barrel in Object.FindAllBelow<NetExplosionBarrel>())
            barrel.SerLight(seconds += Next);
    }
}
