using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Effects;
using Game.Combat.Sounds;
using Game.Presentation.Audio;
using Game.Presentation.Cameras;

namespace Game.Workshop.Online.Shop;

/// <summary>Shows that a tank has come down hard: the floor shakes, and it can hardly keep its eyes open for a while.</summary>
sealed class SeesStars : VComponent
{
    /// <summary>How far round it dust rises, and from how far away one feels it, in metres.</summary>
    const float Quake = 2.4f, Near = 18;

    SceneObject? eyes;

    public required float Seconds { get; init; }

    protected override void OnStart()
    {
        Dust.Ring(Object.Position, Quake);
        HouseSounds.Whump.PlayAt(Object.Position);
        ImpactSounds.Steel.PlayAt(Object.Position, pitch: 0.5f);
        if (BaseCampObject.localCampObject is { } player && Vector3.Distance(player.Object.Position, Object.Position) < Near)
            CameraController.instance.Alive()?.ShakeCamera();
        eyes = Eyes.Over(Object.Get<NetTankBody>(), isBlinking: true);
        After(Seconds, () => Object.Remove(this));
    }

    protected override void OnDestroy() => eyes.Alive()?.Destroy();
}
