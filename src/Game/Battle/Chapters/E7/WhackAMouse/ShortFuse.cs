using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E7;

/// <summary>Somebody has lit this barrel already.</summary>
sealed class ShortFuse : VComponent
{
    public required float Seconds { get; init; }

    protected override void OnStart() => Object.Get<NetExplosionBarrel>().SerLight(Seconds);
}
