using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Devices.Platforms;

/// <summary>Swings and rings before something leaves.</summary>
public sealed class Bell : VComponent
{
    /// <summary>Seconds until it hangs still again, swings in a second, and how far it swings at first, in degrees.</summary>
    const float Calm = 1.4f, Pace = 2.2f, Widest = 50;

    /// <summary>From how near one hears it, in metres. A ferry that never waits would ring all through the battle for those who do not need it.</summary>
    const float Earshot = 10;

    double rungAt = double.NegativeInfinity;

    public void Ring()
    {
        rungAt = Time.Now;
        if (BaseCampObject.localCampObject is { } player && Vector3.Distance(player.Object.Position, Object.Position) < Earshot)
            BattlefieldSounds.Ferry.PlayAt(Object.Position);
    }

    protected override void OnUpdate()
    {
        var age = (float)(Time.Now - rungAt);
        Object.LocalRotation = age < Calm ? Space.Turn(0, 0, MathF.Sin(age * Pace * MathF.Tau) * Widest * (1 - age / Calm)) : Quaternion.Identity;
    }
}
