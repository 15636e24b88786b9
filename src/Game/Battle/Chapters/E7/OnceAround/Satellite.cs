namespace Game.Battle.Chapters.E7;

/// <summary>Flies round the moon, close above it, and always comes back.</summary>
sealed class Satellite : VComponent
{
    /// <summary>Metres per second: a little faster than tanks.</summary>
    const float Pace = 4.5f;

    Orbit orbit;
    float way;

    /// <summary>It begins where it stands, and flies across the middle.</summary>
    protected override void OnStart()
    {
        orbit = Orbit.Through(Object.Position, -Object.Position);
        way = orbit.Of(Object.Position);
    }

    protected override void OnFixedUpdate()
    {
        way = orbit.After(way, Pace * Time.Step);
        Object.Position = orbit.At(way, height: 0).Place;
    }
}
