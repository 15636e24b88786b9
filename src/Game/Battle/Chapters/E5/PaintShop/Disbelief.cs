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

    IDisposable? idle, weak;
    SceneObject? eyes;
    double staresUntil, until;

    /// <param name="seconds">For how long, from now on.</param>
    public static void Strike(NetTankBody tank, float seconds)
    {
        var one = tank.Object.Find<Disbelief>() ?? tank.Object.Add(new Disbelief());
        (one.staresUntil, one.until) = (Time.Now + Staring, Time.Now + seconds);
        one.idle ??= tank.Object.Get<BTTankController>().Hold();
    }

    protected override void OnCreate()
    {
        var tank = Object.Get<NetTankBody>();
        (weak, eyes) = (tank.Injure(Weakness), Eyes.Over(tank, isBlinking: true));
    }

    protected override void OnFixedUpdate()
    {
        if (Time.Now > staresUntil)
            LookAway();
        if (Time.Now > until)
            Object.Remove(this);
    }

    protected override void OnDestroy()
    {
        LookAway();
        weak?.Dispose();
        eyes.Alive()?.Destroy();
    }

    void LookAway()
    {
        idle?.Dispose();
        idle = null;
    }
}
