using Game.Ai;
using Game.Combat;

namespace Game.Battle.Chapters.E4;

/// <summary>One of the computer's tanks blinks for a while, does nothing else, and takes every hit twice as hard.</summary>
sealed class Dazzled : VComponent
{
    SceneObject? eyes;

    public required float Seconds { get; init; }

    protected override void OnStart()
    {
        Object.Get<BTTankController>().IsEnabled = false;
        var tank = Object.Get<NetTankBody>();
        tank.SetInjuryFactor(2, Seconds);
        eyes = Eyes.Over(tank, isBlinking: true);
        After(Seconds, () =>
        {
            Object.Get<BTTankController>().IsEnabled = true;
            Object.Remove(this);
        });
    }

    protected override void OnDestroy() => eyes.Alive()?.Destroy();
}
