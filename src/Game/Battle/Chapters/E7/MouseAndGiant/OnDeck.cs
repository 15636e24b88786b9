using Game.Battle.Levels;
using Game.Tanks.T101;

namespace Game.Battle.Chapters.E7;

/// <summary>The hidden cube rides on the giant, above his mouse: one has to come from above. When he has burnt, the mouse carries it off on its head.</summary>
sealed class OnDeck : VComponent
{
    /// <summary>Metres above the mouse's feet, on the giant and on the ground.</summary>
    const float High = 0, Low = 0.2f;

    /// <summary>Metres behind its ears, on the giant: they hide most of it from whoever stands before him.</summary>
    const float Behind = 2;

    CubeBonus? cube;
    T101Tank giant = null!;

    protected override void OnStart() => (giant, cube) = (Object.Get<T101Tank>(), Scene.Find<CubeBonus>());

    protected override void OnFixedUpdate()
    {
        if (giant.hp > 0 && cube.Alive() is { } load)
            load.Object.Position = giant.turret!.Object.Position + (giant.IsMouse ? new(0, Low, 0) : new Vector3(0, High, 0) - (giant.Object.Forward with { Y = 0 }).Normalised() * Behind);
    }
}
