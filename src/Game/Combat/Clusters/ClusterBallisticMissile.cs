using Game.Combat.Missiles;

namespace Game.Combat.Clusters;

/// <summary>A ballistic missile that bursts high above its target, and scatters small bombs over it.</summary>
public sealed class ClusterBallisticMissile : BallisticMissile
{
    /// <summary>In the order in which they are thrown out.</summary>
    readonly List<SubExplosionObject> subShells = [];

    /// <summary>How steeply its nose must point down when it bursts: as a height for each metre ahead.</summary>
    const float Steep = -0.99f;

    /// <summary>Metres per second.</summary>
    public float subShellSpeed { get; init; } = 2;

    /// <summary>See <see cref="SubExplosionObject.ParentShellInitSubShell"/>.</summary>
    public float subShellExpand { get; init; } = 0.3f;

    /// <summary>The share of its own damage that each of them does.</summary>
    public float subShellDamagePercent { get; init; } = 0.5f;

    public override bool IsIdle => base.IsIdle && subShells.TrueForAll(static shell => shell.IsIdle);

    protected override string ExplosionFXPath => IsOpening ? ClusterBurst.Name : base.ExplosionFXPath;

    bool IsOpening => Object.Forward.Y <= Steep;

    public override void MFixedUpdate()
    {
        base.MFixedUpdate();
        if (Exploded || !IsOpening)
            return;
        PerformLocalExplosion();
        foreach (var shell in subShells)
        {
            (shell.damage.damage, shell.damage.extraPerDamage) = ((int)(subShellDamagePercent * damage.damage), damage.extraPerDamage);
            shell.InitSubShell(damageSource, subShellSpeed);
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Object.FindAllBelow(inactive: true, into: subShells);
    }

    protected override void OnStart()
    {
        for (var i = 0; i < subShells.Count; i++)
            subShells[i].ParentShellInitSubShell(i, subShellExpand);
    }
}
