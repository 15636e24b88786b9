using Game.Combat.Frames;

namespace Game.Combat.Projectiles;

/// <summary>
/// What a weapon fires. The server writes down its launch, and every peer launches its own copy in the same frame. A class that derives from it has
/// a synchronised record, and says how it begins: see <see cref="BaseTankShell"/>.
/// </summary>
public abstract partial class CommandAbleExplosionObject : ExplosionObject, ILoseKinetic, IWeaponObject
{
    /// <summary>Frames that a launch may lie ahead of this peer's clock when it hears of it.</summary>
    public const int RANGE_FRAME = 10;

    /// <summary>Frames by which a launch may be late.</summary>
    public const int OUT_COMMAND_LIMIT = 30;

    /// <summary>The last life that has ended, even if this peer has not begun it yet.</summary>
    int? endedLife;

    /// <summary>How it was when this peer came into the battle.</summary>
    Midway? found;

    /// <summary>The life that was over by then.</summary>
    int? missedLife;
    ShellPropertySetter? propertySetter;
    Layer ownLayer;

    /// <summary>A shell, a missile or a bomb has been launched.</summary>
    [field: ThreadStatic] public static event Action<CommandAbleExplosionObject>? onCommandableObjectInit;

    /// <summary>One has exploded.</summary>
    [field: ThreadStatic] public static event Action<CommandAbleExplosionObject>? onCommandableObjectExplod;

    /// <summary>All in this scene, idle ones too.</summary>
    [field: ThreadStatic] public static List<CommandAbleExplosionObject> commandAbleExplosionObjectsPool => field ??= [];

    /// <summary>Who has fired it.</summary>
    [Sync] public partial NetComponent? syncedDamSource { get; set; }

    /// <summary>Whether it is reserved for a launch that is still to come.</summary>
    public bool waitToActivate { get; private set; }

    /// <summary>Whether it falls without any drive.</summary>
    public bool lostedKinetic { get; private set; }

    public override bool IsIdle => Exploded && !waitToActivate;

    /// <summary>Whether it can be launched anew. Online it may have exploded at once, and clients still wait for its last launch.</summary>
    public bool IsRested => IsIdle && (Config.TurretFrameDelay == 0 || NetFrame.CurrentFrame - CommandFrame >= RANGE_FRAME);

    /// <summary>By the name of its template.</summary>
    public ExplosionObjectType MyExplosionObjectType => field == default ? field = Enum.Parse<ExplosionObjectType>(Object.Name) : field;

    public Damages.Damage MyDamage => damage;
    public SceneObject? MyDamageSource { get => damageSource; set => damageSource = value; }

    /// <summary>Server: for how many seconds it has done what it does now, such as to fly or to lie there. Who comes into the battle meanwhile finds it as far as that.</summary>
    protected abstract float Age { get; }

    /// <summary>The frame of its launch, as the record says.</summary>
    protected abstract int CommandFrame { get; }

    protected sealed override int Life => CommandFrame;

    /// <summary>Whether its last flight is over on the server too, as far as this peer knows.</summary>
    protected bool HasEnded => endedLife == CommandFrame;

    /// <summary>Server: reserves it for a launch.</summary>
    /// <param name="bytes">The launch, such as a <see cref="ShellCommand"/>.</param>
    /// <param name="damSource">Who fires it.</param>
    public void InitBytesCommandAndDamSource(Payload bytes, SceneObject? damSource)
    {
        if (!Network.RequireServer())
            return;
        waitToActivate = true;
        damageSource = damSource;
        syncedDamSource = damSource.Alive()?.Find<NetComponent>();
        (propertySetter ??= Object.Find<ShellPropertySetter>())?.Init();
        InitWithBytesCommand(bytes);
    }

    /// <summary>Server: reads the record, and places the object where it will begin.</summary>
    public abstract void InitWithBytesCommand(Payload bytes);

    public override void Init()
    {
        base.Init();
        lostedKinetic = false;
        if (!Network.IsServer)
            damageSource = syncedDamSource?.Object;
        StartLeaving();
    }

    public override void PerformLocalExplosion()
    {
        if (waitToActivate)
        {
            endedLife = CommandFrame; // it will explode as soon as it is launched
            return;
        }
        if (Exploded)
            return;
        base.PerformLocalExplosion();
        onCommandableObjectExplod.Tell(this);
        new Strike(Object.Position, Object.Forward, MyDamageSource).Tell();
    }

    /// <summary>Takes its drive: from now on it only falls.</summary>
    public virtual void LoseKinetic()
    {
        if (Exploded)
            return;
        lostedKinetic = true;
        if (rigidBody != null)
            (rigidBody.Velocity, rigidBody.HasGravity) = (default, true);
    }

    /// <summary>Pushes it, by metres per second squared, unless its fins keep it on its way.</summary>
    public virtual void AddForce(Vector3 vec)
    {
        if (!Exploded && !damage.isFinStabilized)
            rigidBody?.Accelerate(vec);
    }

    public override void MFixedUpdate()
    {
        CheckAndExecuteCommand();
        CheckLeaving();
    }

    /// <summary>A collider that came and went with every shot would make garbage. So it stays, and while it is idle nothing touches or sees it.</summary>
    protected override void Show(bool isThere)
    {
        if (rigidBody == null)
        {
            base.Show(isThere);
            return;
        }
        EndLeaving();
        render?.SetActive(isThere);
        rigidBody.IsSolid = isThere;
        Object.Layer = isThere ? ownLayer : Layer.IgnoreRays;
    }

    /// <summary>Launches it, as its record says.</summary>
    protected abstract void ExecuteCommand();

    /// <summary>Client: a record has come from the server. Call it from the hook of the synchronised record.</summary>
    protected void OnCommand() => waitToActivate = NetFrame.CurrentFrame + RANGE_FRAME >= CommandFrame;

    protected override void OnCreate()
    {
        rigidBody ??= Object.Find<Body>();
        colider ??= Object.Find<Collider>();
        render ??= Object.FindBelow<SmoothMotion>()?.Object;
        ownLayer = AvoidHitSelfDetect ? Layer.TankShellInit : Object.Layer;
        Exploded = true;
        DisableAfterExplosion();
        commandAbleExplosionObjectsPool.Add(this);
    }

    protected override void OnDestroy() => commandAbleExplosionObjectsPool.Remove(this);

    protected override void ExplodeAsTold(int life)
    {
        endedLife = life;
        if (life == CommandFrame)
            PerformLocalExplosion();
    }

    protected override void WriteInitial(PacketWriter writer)
    {
        base.WriteInitial(writer);
        writer.Write(waitToActivate);
        writer.Write(new Midway(Exploded ? -1 : Age, Object.Position, Object.Forward, rigidBody?.Velocity ?? default, rigidBody is { HasGravity: true }));
    }

    protected override void ReadInitial(ref PacketReader reader)
    {
        base.ReadInitial(ref reader);
        reader.Read(out bool isToCome);
        reader.Read(out Midway now);
        found = now.seconds >= 0 ? now : null;
        missedLife = found == null && !isToCome ? CommandFrame : null;
    }

    /// <summary>Begins where it is already.</summary>
    protected virtual void Settle(in Midway now)
    {
        ExecuteCommand();
        (Object.Position, Object.Forward) = (now.place, now.forward);
    }

    void CheckAndExecuteCommand()
    {
        var late = NetFrame.CurrentFrame - CommandFrame;
        if (found == null && (!waitToActivate || late < 0))
            return;
        waitToActivate = false;
        if (found == null && (late > OUT_COMMAND_LIMIT || missedLife == CommandFrame))
            return; // whatever it has done is over
        if (found is { } now)
            using (Time.GoBack(now.seconds))
                Settle(now);
        else
            ExecuteCommand();
        found = null;
        onCommandableObjectInit.Tell(this);
        if (HasEnded)
            PerformLocalExplosion();
    }
}
