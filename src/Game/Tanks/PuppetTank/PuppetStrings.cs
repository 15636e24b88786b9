using Game.Combat;
using Game.Combat.Deaths;
using Game.Combat.Driving;
using Game.Combat.RunningGear;
using Game.Combat.Turrets;

namespace Game.Tanks.PuppetTank;

/// <summary>
/// Lies on a tank that dances on the strings of another one, on every peer. For as long as it is there, the tank drives and fires as that one does, can hurt its
/// own side, and its driver only looks on. Whatever it takes from him, it gives back in the end, however that comes.
/// </summary>
public sealed class PuppetStrings : Component, IEndsWithTank
{
    /// <summary>Seconds.</summary>
    public const float CONTROL_TIME = 6;

    /// <summary>Seconds from one tug at the hull to the next.</summary>
    const float Beat = 0.4f;

    readonly List<IDisposable> taken = [];
    double nextBeat;
    int beats;
    bool isTaken;
    IDisposable? silent;

    /// <summary>Who holds them.</summary>
    public required PuppetTank Master { get; init; }

    NetTankBody Tank => field ??= Object.Get<NetTankBody>();

    protected override void OnEnable()
    {
        Tank.forceIndieObject = true;
        taken.AddRange(Tank.Skills.Select(static skill => skill.Cooldown.Hold()));
        taken.AddRange(Object.FindAllBelow<BaseTankController>().Select(static driver => driver.Hold()));
        taken.AddRange(Object.FindAllBelow<BaseTurretController>().Select(static gunner => gunner.Hold()));
        silent = Tank.turret?.fireCD.Hold();
        if (!Network.IsServer)
            return;
        Master.onMove += Drive;
        Master.onFireAt += Fire;
        Tank.onSerGetDamageFromSource += Suffer;
        Run(Hold());
    }

    protected override void OnDisable()
    {
        StopRoutines();
        Master.onMove -= Drive;
        Master.onFireAt -= Fire;
        Tank.onSerGetDamageFromSource -= Suffer;
        Tank.forceIndieObject = false;
        foreach (var hold in taken)
            hold.Dispose();
        taken.Clear();
        silent?.Dispose();
        if (isTaken && Network.IsServer)
            Tank.SetLostLocalControlFlag(false);
        isTaken = false;
    }

    /// <summary>He looks where the other one looks, and his hull is tugged to and fro.</summary>
    protected override void OnUpdate()
    {
        if (Master.Alive()?.turret is { } leader)
            Tank.turret?.S2C_AITurnTowards(leader.LockDir);
        if (!Config.activateFX || Time.Now < nextBeat || Tank.DumperBodyTrans?.Find<DamperBody>() is not { } hull)
            return;
        nextBeat = Time.Now + Beat;
        if (beats++ % 2 == 0)
            hull.Left();
        else
            hull.Right();
    }

    /// <summary>Server: the tank is taken out of its driver's hands as soon as all is here that he has told before.</summary>
    IEnumerator<Wait> Hold()
    {
        var end = Time.Now + CONTROL_TIME;
        yield return Wait.Steps(Config.CachedDelayCount + 1);
        isTaken = true;
        Tank.SetLostLocalControlFlag(true);
        Tank.S2C_LockTarget(null);
        yield return Wait.Seconds((float)(end - Time.Now));
        Master.PuppetTarget = null;
    }

    void Drive(Vector2 direction, bool isForward) => Tank.ApplyMoveTowards(Master.Course(isForward), 1);

    /// <summary>He fires just as far beside himself as the other one, if he is loaded: for this shot alone, his gun is free.</summary>
    void Fire(Vector3 place)
    {
        silent?.Dispose();
        Tank.turret?.RequestFireAt(place - Master.Object.Position + Tank.Object.Position);
        silent = Tank.turret?.fireCD.Hold();
    }

    /// <summary>A hit wakes him, unless it comes from his own side.</summary>
    void Suffer(SceneObject? source)
    {
        if (source.Alive()?.Find<BaseLifeObject>() is not { } attacker || attacker.IsRealHostile(Tank))
            Master.PuppetTarget = null;
    }
}
