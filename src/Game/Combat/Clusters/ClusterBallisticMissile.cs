using Game.Combat.Missiles;

namespace Game.Combat.Clusters;

/// <summary>A ballistic missile that bursts high above its target, and scatters small bombs over it.</summary>
public sealed class ClusterBallisticMissile : BallisticMissile
{
    readonly ClusterLoad load = new();

    /// <summary>How steeply its nose must point down when it bursts: as a height for each metre ahead.</summary>
    const float Steep = -0.99f;

    /// <summary>Metres per second.</summary>
    public float subShellSpeed { get; init; } = 2;

    /// <summary>See <see cref="SubExplosionObject.ParentShellInitSubShell"/>.</summary>
    public float subShellExpand { get; init; } = 0.3f;

    /// <summary>The share of its own damage that each of them does.</summary>
    public float subShellDamagePercent { get; init; } = 0.5f;

    public override bool IsIdle => base.IsIdle && load.IsIdle;

    protected override string ExplosionFXPath => IsOpening ? ClusterBurst.Name : base.ExplosionFXPath;

    bool IsOpening => Object.Forward.Y <= Steep;

    public override void MFixedUpdate()
    {
        base.MFixedUpdate();
        if (Exploded || !IsOpening)
            return;
        PerformLocalExplosion();
        load.Scatter(this, subShellSpeed, (int)(subShellDamagePercent * damage.damage), damage.extraPerDamage);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        load.Find(Object);
    }

    protected override void OnStart() => load.Unhook(subShellExpand);
}
