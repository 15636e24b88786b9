using Game.Battle.Levels;
using Game.Combat;

namespace Game.Battle.Chapters.E7;

/// <summary>Somebody who lies in wait does so in a hole of the moon, and pops out of it when it is time.</summary>
sealed class FromBelow : VComponent
{
    /// <summary>Metres per second, up and ahead.</summary>
    const float Up = 6, Ahead = 2.5f;

    /// <summary>Metres from his hole, towards the middle of the moon, where he comes out if somebody stands on it: or that would keep him in there for good.</summary>
    const float Beside = 3.5f;

    /// <summary>Seconds for which he gapes at the hole in which the giant has burnt, and how many times as much a hit does to him then: he falls at the first.</summary>
    const float Awe = 15, Weakness = 5;

    Vector3 hole;
    IDisposable? hidden;

    NetTankBody Tank => field ??= Object.Get<NetTankBody>();

    protected override void OnStart()
    {
        hidden = Tank.PickUp();
        hole = Object.Position;
        Object.Position += Burrow.Below;
    }

    protected override void OnFixedUpdate()
    {
        if (Object.Find<Lurking>() != null)
            return;
        Object.Position = Burrow.IsClear(hole) ? hole : hole - hole.Normalised() * Beside;
        hidden?.Dispose();
        Tank.ChangeVelocity(Object.Forward * Ahead + new Vector3(0, Up, 0), freezeRotate: true);
        MoonSounds.Pop.PlayAt(hole);
        Template.Make("Props/FlyingCrumbs", at: hole);
        if (Scene.FindAll<Snare>().Find(static snare => snare.HasFelled) is { } snare)
            Object.Add(new Dazzled { Seconds = Awe, Weakness = Weakness, Marvel = snare.Object });
        Object.Remove(this);
    }
}
