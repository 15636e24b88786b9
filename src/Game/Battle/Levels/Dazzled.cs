using Game.Ai;
using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>One of the computer's tanks blinks for a while, does nothing else, and falls at the first good hit.</summary>
sealed class Dazzled : VComponent
{
    /// <summary>How many times as much a hit does to it.</summary>
    const float Weakness = 4;

    SceneObject? eyes;

    public required float Seconds { get; init; }

    protected override void OnStart()
    {
        Object.Get<BTTankController>().IsEnabled = false;
        var tank = Object.Get<NetTankBody>();
        tank.SetInjuryFactor(Weakness, Seconds);
        eyes = Eyes.Over(tank, isBlinking: true);
        After(Seconds, () =>
        {
            Object.Get<BTTankController>().IsEnabled = true;
            Object.Remove(this);
        });
    }

    protected override void OnDestroy() => eyes.Alive()?.Destroy();
}
