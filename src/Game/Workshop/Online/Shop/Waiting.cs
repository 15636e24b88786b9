using Game.Ai;
using Game.Combat;

namespace Game.Workshop.Online.Shop;

/// <summary>Server: a toy that waits until its time has come. Who opens its parcel before finds it half asleep, and each hit counts more.</summary>
sealed class Waiting : VComponent
{
    /// <summary>How many times as much, and the seconds that it takes to wake up then.</summary>
    const float Weakness = 3, Yawn = 1.2f;

    IDisposable? idle, injury;
    NetTankBody tank = null!;

    /// <summary>Whether nothing hurts it where it waits.</summary>
    public bool IsSafe { get; init; }

    public void Wake()
    {
        Object.Get<BTTankController>().Rouse();
        Object.Remove(this);
    }

    protected override void OnCreate()
    {
        tank = Object.Get<NetTankBody>();
        idle = Object.Get<BTTankController>().Hold();
        injury = tank.Injure(IsSafe ? 0 : Weakness);
        tank.onSerGetDamageFromSource += OnHurt;
    }

    protected override void OnDestroy()
    {
        idle?.Dispose();
        injury?.Dispose();
        tank.onSerGetDamageFromSource -= OnHurt;
    }

    void OnHurt(SceneObject? source)
    {
        if (IsSafe)
            return;
        tank.onSerGetDamageFromSource -= OnHurt;
        After(Yawn, Wake);
    }
}
