namespace Game.Combat.Movement;

/// <summary>
/// Server: knows how far a tank can have come that a client drives. Each step gives it a little way, each record takes what it claims; no way leads through
/// a wall, and nobody stays in the air who was not thrown there. What was saved up covers the delays of the network.
/// </summary>
sealed class MovementGuard
{
    /// <summary>A little more than it can drive: clocks differ, and others push it.</summary>
    const float Tolerance = 1.05f, Slack = 0.2f;

    /// <summary>Seconds of driving that can be saved up.</summary>
    const float MostDelay = 2;

    /// <summary>What is left after each step of a throw that is not used, and of a speed that it had before.</summary>
    const float Fading = 0.995f, SlowingDown = 0.98f;

    /// <summary>Metres above its place at which a tank passes no wall.</summary>
    const float Middle = 0.5f;

    /// <summary>Metres below a tank at which the ground may still carry its nose or tail, and above it up to which water does.</summary>
    const float Reach = 1, Depth = 3;

    /// <summary>Metres per second with which ramps, crashes and shots throw a tank up, and with which it falls at least: it may hang over an edge.</summary>
    const float Hop = 8, LeastFall = 0.3f;

    /// <summary>Frames by which records overtake each other.</summary>
    const int MostOvertaken = 10;

    /// <summary>What stops every tank.</summary>
    static readonly Layers Walls = [Layer.Default, Layer.Bound];

    /// <summary>What carries one.</summary>
    static readonly Layers Grounds = [Layer.Default, Layer.Tank, Layer.TankBig];

    /// <summary>Metres: how far it may go, and how far it may rise in the air.</summary>
    float wayLeft, riseLeft;

    float fastest;
    int lastFrame = int.MinValue / 2;

    /// <summary>Where it was when it was last believed.</summary>
    public Vector3 Place { get; private set; }

    /// <summary>It has been put there.</summary>
    public void Reset(Vector3 place) => Place = place;

    /// <summary>A step has passed.</summary>
    /// <param name="speed">Metres per second that it may make now.</param>
    public void Wait(float speed)
    {
        fastest = Math.Max(speed, fastest * SlowingDown); // it may not know yet that it is slower
        var gain = fastest * Tolerance + Slack;
        var most = gain * MostDelay;
        wayLeft = wayLeft > most ? Math.Max(most, wayLeft * Fading) : Math.Min(most, wayLeft + gain * Time.Step);
        riseLeft = Math.Max(Math.Min(riseLeft, HeightOf(Hop)), riseLeft * Fading);
    }

    /// <summary>Something takes it along.</summary>
    /// <param name="way">Metres.</param>
    public void Allow(float way) => wayLeft += way;

    /// <summary>Something throws it with so many metres per second.</summary>
    public void AllowThrow(float speed)
    {
        Allow(1 + 5 * HeightOf(speed));
        riseLeft += 2 * HeightOf(speed);
    }

    /// <summary>Whether it can be there; if so, it is. News that others have overtaken only have to fit in with those.</summary>
    /// <param name="body">Its own, which does not carry it.</param>
    public bool Believes(Vector3 place, int frame, Body? body)
    {
        var way = place - Place;
        var length = (way with { Y = Math.Max(0, way.Y) }).Length(); // all may fall
        if (lastFrame - frame is >= 0 and < MostOvertaken and var steps)
            return length <= (steps + 1) * (fastest + 1) * Time.Step;
        if (length > wayLeft || LeadsThroughWall(way))
            return false;
        var isCarried = IsCarried(place, body);
        var rise = isCarried ? 0 : Math.Max(0, way.Y + LeastFall * Time.Step * Math.Min(frame - lastFrame, MostOvertaken));
        if (rise > riseLeft)
            return false;
        (wayLeft, Place, lastFrame) = (wayLeft - length, place, frame);
        riseLeft = isCarried ? Math.Max(riseLeft, HeightOf(Hop)) : riseLeft - rise;
        return true;
    }

    /// <summary>How high somebody comes who is thrown up, in metres.</summary>
    static float HeightOf(float speed) => speed * speed / (2 * World.Gravity.Length());

    static bool IsCarried(Vector3 place, Body? body) =>
        World.Ray(place + Vector3.UnitY * Middle, -Vector3.UnitY, out _, Grounds, Middle + Reach, triggers: false, body)
        || World.Ray(place + Vector3.UnitY * Depth, -Vector3.UnitY, out _, Layer.Water, Depth + Reach);

    bool LeadsThroughWall(Vector3 way) =>
        World.Ray(Place + Vector3.UnitY * Middle, way, out var hit, Walls, way.Length(), triggers: false) && hit.Body == null;
}
