using Game.Ai;
using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>One of the computer's tanks blinks for a while, or gapes at something, and does nothing else. Most fall at the first good hit then.</summary>
sealed class Dazzled : VComponent
{
    /// <summary>From how far one sees something fly, in metres.</summary>
    const float Sight = 18;

    SceneObject? eyes;
    IDisposable? idle, weak;

    public required float Seconds { get; init; }

    /// <summary>How many times as much a hit does to it.</summary>
    public float Weakness { get; init; } = 4;

    /// <summary>Whether it blinks with eyes that it has anyway: none open above it.</summary>
    public bool HasOwnEyes { get; init; }

    /// <summary>What it gapes at, if it does not blink.</summary>
    public SceneObject? Marvel { get => field.Alive(); init; }

    BTTankController Driver => field ??= Object.Get<BTTankController>();

    /// <summary>Something flies by that nobody has expected: all who are near gape at it. Those are the answer.</summary>
    public static BaseLifeObject[] AllBy(SceneObject marvel, float seconds)
    {
        BaseLifeObject[] near = [.. BaseLifeObject.LifeObjectsPool.Where(enemy => enemy.Object != marvel && IsFoe(enemy)
            && Vector3.DistanceSquared(enemy.Object.Position, marvel.Position) < Sight * Sight)];
        foreach (var enemy in near)
            if (enemy.Object.Find<Dazzled>() == null)
                enemy.Object.Add(new Dazzled { Seconds = seconds, Marvel = marvel });
        return near;
    }

    /// <summary>Whether the computer drives him against the player.</summary>
    static bool IsFoe(BaseLifeObject life) => life.hp > 0 && life.Object.Find<BTTankController>() != null && BaseCampObject.localCampObject?.IsHostile(life) == true;

    /// <summary>The same for one who has had a knock: he blinks, unless he does so already or is nobody's to drive.</summary>
    public static void Blind(NetTankBody tank, float seconds, float weakness = 4)
    {
        if (tank.hp > 0 && tank.Object.Find<BTTankController>() != null && tank.Object.Find<Dazzled>() == null)
            tank.Object.Add(new Dazzled { Seconds = seconds, Weakness = weakness });
    }

    protected override void OnCreate() => idle = Driver.Hold();

    protected override void OnStart()
    {
        var tank = Object.Get<NetTankBody>();
        weak = tank.Injure(Weakness);
        eyes = HasOwnEyes ? null : Eyes.Over(tank, isBlinking: Marvel == null);
        After(Seconds, () => Object.Remove(this));
    }

    protected override void OnFixedUpdate()
    {
        if (Marvel is { } marvel)
            Driver.LookAt(marvel.Position);
    }

    protected override void OnDestroy()
    {
        idle?.Dispose();
        weak?.Dispose();
        eyes.Alive()?.Destroy();
    }
}
