namespace Game.Combat.Movement;

/// <summary>
/// Server: knows how far a tank can have come that a client drives. Time gives it way, and each record takes what it claims; no way leads through a wall,
/// and nobody stays in the air who was not thrown there. What was saved up covers the delays of the network.
/// </summary>
sealed class MovementGuard
{
    /// <summary>A little more than it can drive: clocks differ, and others push it.</summary>
    const float Tolerance = 1.05f, Slack = 0.2f;

    /// <summary>Seconds of driving that can be saved up.</summary>
    const float MostDelay = 2;

    /// <summary>What is left after each step of a throw that is not used, and of a speed that it had before.</summary>
    const float Fading = 0.995f, SlowingDown = 0.98f;

    /// <summary>Metres from the underside of a tank, where its place is, to its middle, which passes no wall; and from there to its sides, at least.</summary>
    const float Middle = 0.5f, Thickness = 0.3f;

    /// <summary>Metres below a tank at which the ground may still carry its nose or tail, and above it up to which water does.</summary>
    const float Reach = 1, Depth = 3;

    /// <summary>Metres per second with which ramps, crashes and shots throw a tank up, and with which it falls at least: it may hang over an edge.</summary>
    const float Hop = 8, LeastFall = 0.3f;

    /// <summary>Metres above the ground up to which a tank still stands on it, and by which it clears a wall at least.</summary>
    const float Lying = 0.35f, Clear = 0.05f;

    /// <summary>How far the ground looks up where a tank drives: what is steeper is a wall.</summary>
    const float Steepest = 0.4f;

    /// <summary>Metres that it may be off when it has just been put somewhere.</summary>
    const float Nearby = 1;

    /// <summary>Frames by which records overtake each other.</summary>
    const int MostOvertaken = 10;

    /// <summary>What stops every tank.</summary>
    static readonly Layers Walls = [Layer.Default, Layer.Bound];

    /// <summary>What carries one.</summary>
    static readonly Layers Grounds = [Layer.Default, Layer.Tank, Layer.TankBig];

    /// <summary>Metres: how far it may go, and how far it may rise in the air.</summary>
    float wayLeft, riseLeft;

    /// <summary>Metres: the height of the ground on which it last stood, and how high it may have been thrown since.</summary>
    float ground, thrown;

    /// <summary>The moment up to which it has been given its way.</summary>
    double watched;

    Vector3 middle;
    float fastest;
    int lastFrame = int.MinValue / 2;

    /// <summary>Where it was when it was last believed.</summary>
    public Vector3 Place { get; private set; }

    /// <summary>It has been put somewhere. Its driver does not know yet, and what he still tells of the place before is no way back.</summary>
    public void Reset(SceneObject tank)
    {
        (Place, middle, ground) = (tank.Position, tank.Position + tank.Up * Middle, tank.Position.Y);
        (wayLeft, watched) = (Math.Min(wayLeft, Nearby), Time.RealNow);
    }

    /// <summary>A step has passed.</summary>
    /// <param name="speed">Metres per second that it may make now.</param>
    /// <param name="isSliding">Whether it stays as fast as it has been.</param>
    public void Wait(float speed, bool isSliding)
    {
        fastest = Math.Max(speed, isSliding ? fastest : fastest * SlowingDown); // it may not know yet that it is slower
        var time = (float)(Time.RealNow - watched); // a server that is too slow leaves out steps, and its drivers do not
        watched = Time.RealNow;
        var gain = fastest * Tolerance + Slack;
        var most = gain * MostDelay;
        wayLeft = wayLeft > most ? Math.Max(most, wayLeft * Fading) : Math.Min(most, wayLeft + gain * time);
        riseLeft = Math.Max(Math.Min(riseLeft, HeightOf(Hop)), riseLeft * Fading);
        thrown *= Fading;
    }

    /// <summary>Something takes it along.</summary>
    /// <param name="way">Metres.</param>
    public void Allow(float way) => wayLeft += way;

    /// <summary>Something throws it with so many metres per second.</summary>
    public void AllowThrow(float speed)
    {
        Allow(1 + 5 * HeightOf(speed));
        riseLeft += 2 * HeightOf(speed);
        thrown += 2 * HeightOf(speed);
    }

    /// <summary>Whether it can be there; if so, it is. News that others have overtaken only have to fit in with those.</summary>
    /// <param name="body">Its own, which does not carry it.</param>
    /// <param name="clings">Whether walls carry it too.</param>
    public bool Believes(Vector3 place, Quaternion rotation, int frame, Body? body, bool clings = false)
    {
        var up = Vector3.Transform(Vector3.UnitY, rotation);
        var hull = place + up * Middle;
        var way = place - Place;
        var length = (way with { Y = Math.Max(0, way.Y) }).Length(); // all may fall
        if (lastFrame - frame is >= 0 and < MostOvertaken and var steps)
            return length <= (steps + 1) * (fastest + 1) * Time.Step;
        if (length > wayLeft || LeadsThroughWall(hull - middle) || LeadsOverWall(hull - middle))
            return false;
        var isCarried = clings && HoldsOn(hull, up, body) || IsCarried(hull, body);
        var rise = isCarried ? 0 : Math.Max(0, way.Y + LeastFall * Time.Step * Math.Clamp(frame - lastFrame, 0, MostOvertaken));
        if (rise > riseLeft)
            return false;
        (wayLeft, Place, middle, lastFrame) = (wayLeft - length, place, hull, frame);
        riseLeft = isCarried ? Math.Max(riseLeft, HeightOf(Hop)) : riseLeft - rise;
        return true;
    }

    /// <summary>How high somebody comes who is thrown up, in metres.</summary>
    static float HeightOf(float speed) => speed * speed / (2 * World.Gravity.Length());

    /// <summary>Whether ground or water is below it. It may hang over an edge: then it stood on the ground before that.</summary>
    bool IsCarried(Vector3 hull, Body? body)
    {
        if (World.Ray(hull, -Vector3.UnitY, out var hit, Grounds, Middle + Reach, triggers: false, body))
            ground = hit.Distance < Middle + Lying ? hit.Point.Y : ground;
        else if (World.Ray(hull + Vector3.UnitY * Depth, -Vector3.UnitY, out _, Layer.Water, Depth + Middle + Reach))
            ground = hull.Y - Middle;
        else
            return false;
        return true;
    }

    /// <summary>Whether it clings to something. Then it can go on from this height.</summary>
    bool HoldsOn(Vector3 hull, Vector3 up, Body? body)
    {
        if (!World.Ray(hull, -up, out _, Grounds, Middle + Reach, triggers: false, body))
            return false;
        ground = hull.Y - Middle;
        return true;
    }

    /// <summary>Whether there is a wall in the way that is higher than it can hop from where it last stood. What hangs above its roof is none.</summary>
    bool LeadsOverWall(Vector3 way)
    {
        var underside = middle.Y + Math.Max(0, way.Y) - Middle;
        var from = middle with { Y = Math.Min(ground + thrown, underside) + HeightOf(Hop) + Clear };
        return underside + Middle > from.Y && Meets(from, way with { Y = 0 }, out var hit) && hit.Normal.Y < Steepest;
    }

    bool LeadsThroughWall(Vector3 way) => Meets(middle, way, out var hit) && (hit.Normal.Y < Steepest || hit.Distance < way.Length());

    /// <summary>The middle of a tank never comes close to a wall, and a ray that begins in one meets nothing.</summary>
    static bool Meets(Vector3 from, Vector3 way, out Hit hit) =>
        World.Ray(from, way, out hit, Walls, way.Length() + Thickness, triggers: false) && hit.Body == null;
}
