using Game.Battle.Lessons;
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.Projectiles;

namespace Game.Battle.Chapters.E3.Eggs;

/// <summary>
/// Runs while the player holds out, and stands still while he is away. His shots turn it on: then less is left to hold out for, but who would have come later
/// comes at once. When it rings, all who came jump out of their tracks, and see nothing for a moment.
/// </summary>
sealed class EggClock : Component
{
    /// <summary>Seconds by which a hit turns it on, and until the next one counts.</summary>
    const float Turn = 5, Rest = 1;

    /// <summary>How high it makes them jump, in metres per second, and for how many seconds they are dazed.</summary>
    const float Fright = 5, Daze = 3.5f;

    HoldOut? hold;
    double turnedAt = double.MinValue;

    /// <summary>Somebody has turned it on.</summary>
    public event Action? Turned;

    /// <summary>The time is over.</summary>
    public event Action? Rung;

    /// <summary>Seconds that are left; null before it has been wound up, and when it has rung.</summary>
    public float? Left => hold.Alive()?.Left;

    /// <summary>Seconds that it has shown so far, and has stood since it rang.</summary>
    public float Passed { get; private set; }

    /// <summary>Whether it runs just now.</summary>
    public bool IsRunning => hold.Alive() is { IsRunning: true };

    public bool HasRung { get; private set; }

    protected override void OnEnable() => Strike.Felt += Feel;
    protected override void OnDisable() => Strike.Felt -= Feel;

    protected override void OnFixedUpdate()
    {
        if (HasRung)
            Passed += Time.Delta;
        else if (TeachStep.currentTeachStep?.Object.Find<HoldOut>() is { } now)
            (hold, Passed) = (now, now.Seconds - now.Left);
        else if (hold != null)
        {
            HasRung = true;
            Startle();
            Rung.Tell();
        }
    }

    static void Startle()
    {
        foreach (var enemy in GameOverDetector.Instance!.Enemies.OfType<NetTankBody>().Where(static enemy => enemy.Object.IsActive))
        {
            enemy.AddAbsoluteVelocity(new(0, Fright, 0));
            enemy.Object.Add(new Dazzled { Seconds = Daze });
        }
    }

    void Feel(Strike strike)
    {
        if (!IsRunning || Time.Now - turnedAt < Rest || !Hatching.IsHitByPlayer(Object.Get<Obstacle>(), strike))
            return;
        turnedAt = Time.Now;
        hold!.Skip(Turn);
        Turned.Tell();
        if (Scene.FindAll<Hatching>().Where(static egg => !egg.IsKnocking).GroupBy(static egg => egg.Due).MinBy(static wave => wave.Key) is { } next)
            foreach (var egg in next)
                egg.Knock();
    }
}
