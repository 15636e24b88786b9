using Game.Combat;
using Game.Combat.Projectiles;

namespace Game.Battlefield.Props;

/// <summary>Breaks after so many hits: shells that burst on it, and explosions near it. Each peer sees that for itself.</summary>
public sealed class Fragile : Component
{
    /// <summary>How far beside it a shell may burst and still hit it, in metres.</summary>
    const float Skin = 0.4f;

    /// <summary>The share of an explosion's range in which it counts.</summary>
    const float NearShare = 0.7f;

    Collider? body;
    int left;

    public int Hits { get; init; } = 1;

    public event Action? Broken;

    /// <summary>It is whole again.</summary>
    public void Restore() => left = Hits;

    protected override void OnCreate()
    {
        body = Object.FindBelow<Collider>();
        Restore();
    }

    protected override void OnEnable()
    {
        CommandAbleExplosionObject.onCommandableObjectExplod += FeelShell;
        NetGameControllerBase.onAreaExplosionFx += FeelExplosion;
    }

    protected override void OnDisable()
    {
        CommandAbleExplosionObject.onCommandableObjectExplod -= FeelShell;
        NetGameControllerBase.onAreaExplosionFx -= FeelExplosion;
    }

    void FeelShell(CommandAbleExplosionObject shell)
    {
        if (WayFrom(shell.Object.Position) < Skin)
            Suffer();
    }

    void FeelExplosion(Vector3 position, float range, float force)
    {
        if (WayFrom(position) < range * NearShare)
            Suffer();
    }

    /// <summary>To its nearest side, in metres.</summary>
    float WayFrom(Vector3 place) =>
        body is { IsActive: true, Bounds: var bounds } ? Vector3.Distance(Vector3.Clamp(place, bounds.Min, bounds.Max), place) : float.MaxValue;

    void Suffer()
    {
        if (left > 0 && --left == 0)
            Broken.Tell();
    }
}
