using Game.Combat.Effects;
using Game.Presentation.Audio;

namespace Game.Combat.RunningGear;

/// <summary>Lets one see and hear a tank go through water: it splashes in, and leaves foam and ripples behind. It lies on the tank.</summary>
public sealed class TankWading : VComponent
{
    /// <summary>Metres per second: the splash of a tank that comes so fast is as loud as can be.</summary>
    const float Quick = 5;

    SceneObject? wake;
    Vector3 last;

    BaseTankBody Tank => field ??= Object.Get<BaseTankBody>();

    protected override void OnStart() => IsEnabled = Config.activateFX;

    protected override void OnFixedUpdate()
    {
        var (place, speed) = (Object.Position, Vector3.Distance(Object.Position, last) / Time.Step);
        last = place;
        if (Tank is not { totallyInWater: false, WaterLevel: { } level })
        {
            wake?.SetActive(false);
            return;
        }
        wake ??= Object.Add(WadingWake.Build());
        wake.Position = place with { Y = level };
        if (wake.IsSwitchedOn)
            return;
        wake.SetActive(true);
        BattlefieldSounds.Splash.PlayAt(wake.Position, Math.Min(1, speed / Quick));
    }
}
