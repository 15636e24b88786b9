using Game.Combat;

namespace Game.Devices.Detectors;

/// <summary>
/// A trigger by which the server knows which tanks are in it. Pickups rest for a while once a tank has used them, and all peers see that they do.
/// Who derives from it says what happens in <see cref="OnTankEnter"/>, which runs on the server alone.
/// </summary>
public abstract partial class NetTankEnterDetector : BaseNetComponent, ITriggerListener
{
    /// <summary>How high a thing comes back that looks for a new place, in metres.</summary>
    const float AboveGround = 0.5f;

    /// <summary>By their network ids, and whether they have been noticed in the last step.</summary>
    readonly Dictionary<uint, bool> tanks = [];

    float startTime;

    /// <summary>Client: whether it was there before the news, and did not arrive with them.</summary>
    bool isShown;

    /// <summary>Those that other things than tanks may use.</summary>
    [field: ThreadStatic] public static List<NetTankEnterDetector> SpecialDetectorsPool => field ??= [];

    /// <summary>Whether it rests after somebody has used it.</summary>
    public bool disableAfterEnter { get; init; } = true;

    /// <summary>How long, in seconds.</summary>
    public float timeDuration { get; init; } = 5;

    /// <summary>Whether it is there again after that time, or never.</summary>
    public bool resetAfterTimeFinished { get; init; } = true;

    /// <summary>Finds the ground on which it lies the next time; the same again, unless given.</summary>
    public Func<Vector3>? FindPlace { get; set; }

    /// <summary>What is seen of it while it does not rest.</summary>
    public SceneObject? render { get; init; }

    public Sound? enterSound { get; init; }

    /// <summary>What bursts when somebody uses it.</summary>
    public Particles? enterEffect { get; init; }

    /// <summary>Whether somebody has used it, so that it rests.</summary>
    [Sync] public partial bool Triggered { get; private set; }
    partial void OnTriggeredChanged(bool old, bool now) => Show(isUsed: now && isShown);

    /// <summary>Where it lies, in the scene.</summary>
    [Sync] public partial Vector3 Place { get; private set; }
    partial void OnPlaceChanged(Vector3 old, Vector3 now) => Object.Position = now;

    public virtual bool CanBeTriggeredByOtherObject => false;

    /// <summary>The middle of the region, in the scene.</summary>
    public Vector3 Middle => Object.Get<Collider>().Bounds.Center;

    public virtual bool CheckTankCanTrigger(NetTankBody tank) => true;

    /// <summary>Server: a tank has come.</summary>
    protected virtual void OnTankEnter(NetTankBody tank) { }

    /// <summary>Server: it has gone, or died; null if nothing is left of it.</summary>
    protected virtual void OnTankExit(NetTankBody? tank) { }

    /// <summary>Server: a tank touches it. Ask <see cref="CheckTankCanTrigger"/> before.</summary>
    public void ProcessOnTankEnter(NetTankBody tank)
    {
        if (!Network.IsServer)
            return;
        var isNew = tanks.TryAdd(tank.Net.Id, true);
        tanks[tank.Net.Id] = true;
        if (!isNew)
            return;
        OnTankEnter(tank);
        if (!disableAfterEnter)
            return; // who stays there does not use it again
        (Triggered, startTime) = (true, 0);
        if (!Network.IsClient)
            Show(isUsed: true);
    }

    protected override void OnCreate()
    {
        BaseLifeObject.onDeadGlobal += OnLifeObjectDead;
        BaseLifeObject.onRemoveFromLifeObjectPool += OnLifeObjectDead;
        if (CanBeTriggeredByOtherObject)
            SpecialDetectorsPool.Add(this);
    }

    protected override void OnDestroy()
    {
        BaseLifeObject.onDeadGlobal -= OnLifeObjectDead;
        BaseLifeObject.onRemoveFromLifeObjectPool -= OnLifeObjectDead;
        SpecialDetectorsPool.Remove(this);
    }

    protected override void OnServerStart() => Place = Object.Position;
    protected override void OnClientStart() => isShown = true;

    /// <summary>Whoever has not been noticed since the last step is gone.</summary>
    protected override void OnFixedUpdate()
    {
        if (tanks.Count == 0)
            return;
        using var _ = VListPool<uint>.Rent(out var ids);
        ids.AddRange(tanks.Keys);
        foreach (var id in ids)
            if (tanks[id])
                tanks[id] = false;
            else
            {
                tanks.Remove(id);
                OnTankExit(Network.Find(id)?.Object.Find<NetTankBody>());
            }
    }

    protected override void OnUpdate()
    {
        if (!Network.IsServer || !Triggered || !resetAfterTimeFinished)
            return;
        startTime += Time.Delta;
        if (startTime <= timeDuration)
            return;
        if (FindPlace is { } find)
            Place = Object.Position = find() + new Vector3(0, AboveGround, 0);
        Triggered = false;
        if (!Network.IsClient)
            Show(isUsed: false);
    }

    /// <summary>Server: a tank is in it already, and has not come by itself.</summary>
    public void CountInside(NetTankBody tank) => tanks[tank.Net.Id] = true;

    /// <summary>On each peer that moves it: something has come that is no tank.</summary>
    protected virtual void OnThingEnter(Body thing) { }

    void ITriggerListener.OnTriggerEnter(Collider other)
    {
        if (other is { IsTrigger: false, Body: { } body } && body.Object.Find<BaseTankBody>() == null)
            OnThingEnter(body);
        Notice(other);
    }

    void ITriggerListener.OnTriggerStay(Collider other) => Notice(other);

    void Notice(Collider other)
    {
        if (Network.IsServer && !(disableAfterEnter && Triggered) && BaseTankBody.Of(other) is NetTankBody { IsEnabled: true, hp: > 0 } tank && CheckTankCanTrigger(tank))
            ProcessOnTankEnter(tank);
    }

    /// <summary>Shows what has become of it on this peer. Who has more to show than <see cref="render"/> adds it.</summary>
    /// <param name="isUsed">Whether somebody has used it just now.</param>
    protected virtual void Show(bool isUsed)
    {
        render?.SetActive(!Triggered);
        if (!isUsed)
            return;
        enterSound?.PlayAt(Object.Position);
        enterEffect?.Play();
    }

    void OnLifeObjectDead(BaseLifeObject life)
    {
        if (tanks.Count > 0 && tanks.Remove(life.Net.Id))
            OnTankExit(life as NetTankBody);
    }
}
