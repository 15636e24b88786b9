using Game.Ai;
using Game.Battle.Levels;
using Game.Combat;

namespace Game.Battle.Chapters.E5;

/// <summary>One of the computer's tanks rubs its eyes. Then it fights on, but not with its whole heart: a hit does much more to it.</summary>
sealed class Disbelief : VComponent
{
    /// <summary>How many times as much.</summary>
    const float Weakness = 5;

    /// <summary>Seconds for which it only stares.</summary>
    const float Staring = 2.5f;

    IDisposable? weak;
    SceneObject? eyes;
    double staresUntil, until;

    BTTankController Driver => field ??= Object.Get<BTTankController>();

    /// <param name="seconds">For how long, from now on.</param>
    public static void Strike(NetTankBody tank, float seconds)
    {
        var one = tank.Object.Find<Disbelief>() ?? tank.Object.Add(new Disbelief());
        (one.staresUntil, one.until) = (Time.Now + Staring, Time.Now + seconds);
        (one.Driver.IsEnabled, one.Driver.ShotIn) = (false, null);
    }

    protected override void OnCreate()
    {
        var tank = Object.Get<NetTankBody>();
        (weak, eyes) = (tank.Injure(Weakness), Eyes.Over(tank, isBlinking: true));
    }

    protected override void OnFixedUpdate()
    {
        Driver.IsEnabled = Time.Now > staresUntil;
        if (Time.Now > until)
            Object.Remove(this);
    }

    protected override void OnDestroy()
    {
        Driver.IsEnabled = true;
        weak?.Dispose();
        eyes.Alive()?.Destroy();
    }
}
