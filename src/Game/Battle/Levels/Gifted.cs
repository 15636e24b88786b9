using Game.Ai;
using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>One of the computer's tanks uses a skill on whom it fights. No mind does that by itself.</summary>
public sealed class Gifted : VComponent
{
    /// <summary>Which skill: 0 is the first.</summary>
    public int Place { get; init; }

    /// <summary>Seconds until the first time.</summary>
    public float First { get; init; } = 2;

    /// <summary>Seconds from one time to the next.</summary>
    public float Pause { get; init; } = 6;

    /// <summary>How near its enemy must be, in metres.</summary>
    public float Far { get; init; } = 18;

    float wait;
    bool wasUsed;

    protected override void OnFixedUpdate()
    {
        if (Object.Get<BTTankController>() is not { IsAwake: true, target: { hp: > 0 } enemy } mind || (wait += Time.Step) < (wasUsed ? Pause : First) || !mind.IsTargetWithin(Far)
            || Object.Get<NetTankBody>().SkillAt(Place) is not { Cooldown: { Enable: true, FinishedCD: true } } skill || Camera.Main is not { } camera)
            return;
        var seen = camera.ToScreen(enemy.Object.Position); // skills aim as players do; in a level both see the same picture
        skill.Use(new(seen.X, seen.Y));
        (wait, wasUsed) = (0, true);
    }
}
