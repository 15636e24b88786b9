using Game.Ai;
using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>One of the computer's tanks blinks for a while, and does nothing else. Most fall at the first good hit then.</summary>
sealed class Dazzled : VComponent
{
    SceneObject? eyes;

    public required float Seconds { get; init; }

    /// <summary>How many times as much a hit does to it.</summary>
    public float Weakness { get; init; } = 4;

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
