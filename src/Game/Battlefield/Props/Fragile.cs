using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Projectiles;

namespace Game.Battlefield.Props;

/// <summary>Breaks after so many hits: shells that burst on it, and explosions near it. Each peer sees that for itself.</summary>
public sealed class Fragile : Component
{
    /// <summary>How far beside it a shell may burst and still hit it, in metres.</summary>
    const float Skin = 0.4f;

    /// <summary>The share of an explosion's range in which it counts.</summary>
    const float NearShare = 0.7f;

    /// <summary>The height of a direction from which on it leads down, and metres above it: what comes down on a tank that stands there hits it as well.</summary>
    const float Steep = -0.7f, Rider = 2.5f;

    Collider? body;
    int left;

    public int Hits { get; init; } = 1;

    /// <summary>Whether only shells of players count: no stray shot of the computer's, and no explosion.</summary>
    public bool HeedsPlayersOnly { get; init; }

    public bool IsBroken => left <= 0;

    /// <summary>How many it has felt since it was whole.</summary>
    public int Felt => Hits - left;

    /// <summary>Which way the last hit went over the ground: that of the shell, or away from the explosion. A metre long.</summary>
    public Vector3 Blow { get; private set; }

    /// <summary>Whose shell hit it last; nobody's after an explosion.</summary>
    public Shooter By { get; private set; }

    /// <summary>It has been hit, and stands.</summary>
    public event Action? Struck;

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
        Strike.Felt += FeelStrike;
        NetGameControllerBase.onAreaExplosionFx += FeelExplosion;
    }

    protected override void OnDisable()
    {
        Strike.Felt -= FeelStrike;
        NetGameControllerBase.onAreaExplosionFx -= FeelExplosion;
    }

    void FeelStrike(Strike strike)
    {
        var (place, way, source) = (strike.Place, strike.Way, strike.Source.Alive());
        if (way.Y < Steep && body != null)
        {
            place.Y = Math.Clamp(body.Bounds.Max.Y, place.Y - Rider, place.Y);
            way = source == null ? way : Object.Position - source.Position; // away from who has fired
        }
        if (WayFrom(place) < Skin && (!HeedsPlayersOnly || source?.Find<BaseLifeObject>() is { controledByPlayer: true }))
            Suffer(way, new(strike.Source));
    }

    void FeelExplosion(Vector3 position, float range, float force)
    {
        if (!HeedsPlayersOnly && WayFrom(position) < range * NearShare)
            Suffer(Object.Position - position, default);
    }

    /// <summary>To its nearest side, in metres.</summary>
    float WayFrom(Vector3 place) =>
        body is { IsActive: true, Bounds: var bounds } ? Vector3.Distance(Vector3.Clamp(place, bounds.Min, bounds.Max), place) : float.MaxValue;

    void Suffer(Vector3 way, Shooter by)
    {
        if (left <= 0)
            return;
        (Blow, By) = ((way with { Y = 0 }).Normalised(), by);
        (--left == 0 ? Broken : Struck).Tell();
    }
}
