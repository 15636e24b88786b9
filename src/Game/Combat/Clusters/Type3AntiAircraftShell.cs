using Game.Combat.Projectiles;

namespace Game.Combat.Clusters;

/// <summary>A shell that bursts at the top of its arc, and scatters small bombs.</summary>
public partial class Type3AntiAircraftShell : BaseTankShell
{
    readonly ClusterLoad load = new();

    const float Expand = 0.4f;

    /// <summary>The share of its own damage that each of them does.</summary>
    public float subShellDamageMulti { get; init; } = 1;

    /// <summary>Whether it scatters them wherever it explodes, and not at the top of its arc.</summary>
    public bool manualControlExplosion { get; init; }

    /// <summary>How fast they leave, in metres per second; as fast as the shell flies, unless given.</summary>
    public float? fixedShellSpeed { get; init; }

    /// <summary>Steps by which clients wait when the server says that it has exploded.</summary>
    public int rpcTriggerExploFrame { get; init; }

    public override bool IsIdle => base.IsIdle && load.IsIdle;

    protected override int RpcExplodeDelay => rpcTriggerExploFrame;

    protected override string ExplosionFXPath => cachedCollider == null ? ClusterBurst.Name : base.ExplosionFXPath;

    public override void MFixedUpdate()
    {
        base.MFixedUpdate();
        if (!Exploded && !manualControlExplosion && Object.Forward.Y < 0)
            Burst();
    }

    public override void PerformLocalExplosion()
    {
        if (manualControlExplosion && !Exploded && !waitToActivate)
            Burst();
        else
            base.PerformLocalExplosion();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        load.Find(Object);
    }

    protected override void OnStart() => load.Unhook(Expand);

    void Burst()
    {
        var speed = fixedShellSpeed ?? rigidBody!.Velocity.Length();
        base.PerformLocalExplosion();
        load.Scatter(this, speed, (int)(subShellDamageMulti * damage.damage), (int)(subShellDamageMulti * damage.extraPerDamage));
    }
}
