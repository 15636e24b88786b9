using Game.Battle.Levels;
using Game.Combat;

namespace Game.Battle.Chapters.E6;

/// <summary>A <see cref="Bubble"/> takes the player over walls, and bursts where he wants to be. Nobody can hurt him in there, or thinks of it: they gape.</summary>
sealed class Ferry : VComponent
{
    /// <summary>Metres above the ground, and per second.</summary>
    const float High = 3.4f, Pace = 6;

    /// <summary>Seconds.</summary>
    const float Gaping = 5;

    IDisposable? safe;

    public required Bubble Bubble { get; init; }
    public required NetTankBody Rider { get; init; }
    public required Vector3 Goal { get; init; }

    protected override void OnStart()
    {
        safe = Rider.Injure(0);
        Bubble.Take(Rider);
        Dazzled.AllBy(Rider.Object, Gaping);
    }

    protected override void OnFixedUpdate()
    {
        var (place, over) = (Rider.Object.Position, Goal with { Y = High });
        if (Vector3.Distance(place, over) < 0.2f || Rider.hp <= 0)
            Bubble.Burst();
        else
            Bubble.Drift(place.Y < High - 0.3f ? place with { Y = High } : over, Pace);
    }

    protected override void OnDestroy() => safe?.Dispose();
}
