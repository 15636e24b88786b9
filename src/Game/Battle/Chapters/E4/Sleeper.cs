using Game.Ai;
using Game.Battle.Levels;
using Game.Combat;

namespace Game.Battle.Chapters.E4;

/// <summary>One of the computer's tanks sleeps where it stands. Whoever wakes it has some seconds while it blinks.</summary>
sealed class Sleeper : VComponent
{
    /// <summary>Seconds for which it blinks if light has woken it, and if a shell has.</summary>
    const float Dazzling = 5, Shock = 3;

    NetTankBody tank = null!;
    IDisposable? idle;
    SceneObject? snore;

    public void Wake(float seconds = Dazzling)
    {
        Object.Add(new Dazzled { Seconds = seconds });
        Object.Remove(this);
    }

    protected override void OnStart()
    {
        tank = Object.Get<NetTankBody>();
        tank.onSerGetDamageFromSource += OnGetDamage;
        idle = Object.Get<BTTankController>().Hold();
        snore = Scene.Active.Add(new SceneObject("snore") { Model.Of<SnoreModel>().Stand(), new Snore { Sleeper = Object } });
    }

    protected override void OnDestroy()
    {
        idle?.Dispose();
        tank?.onSerGetDamageFromSource -= OnGetDamage;
        snore.Alive()?.Destroy();
    }

    void OnGetDamage(SceneObject? source) => Wake(Shock);
}
