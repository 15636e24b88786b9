namespace Game.Combat.Driving;

/// <summary>
/// Keys cannot steer gently. So whoever drives towards a drop by himself slows down before it and stops at its edge, as at a low rim: he gets over it if he goes on
/// steering there. It holds nobody who is pushed, thrown or carried.
/// </summary>
sealed class Brink(NetTankBody tank)
{
    /// <summary>Seconds after which he means it, and how fast the ground goes that he wants to leave as soon as it arrives, in metres per second.</summary>
    const float Insistence = 1.2f, Ride = 0.1f;

    /// <summary>Seconds before the edge at which a tank begins to slow down; and in metres how near to it its middle comes, and what is no way any more.</summary>
    const float Notice = 0.2f, Margin = 0.25f, There = 0.05f;

    /// <summary>Metres: from so deep one finds no way back; over a gap so wide it drives on; and so far from its middle are the sides of a tank.</summary>
    const float Deep = 5, Gap = 1, Side = 0.6f;

    /// <summary>Metres: how exactly it finds the edge, from one look at the ground beyond it to the next, and how high above the tracks that may rise.</summary>
    const float Exact = 0.04f, Pace = 0.2f, Rise = 1;

    /// <summary>Seconds between two frames after which he has let go meanwhile.</summary>
    const float Pause = 0.15f;

    /// <summary>Metres of water above the ground in which most drown, and how high a rim is that stops a tank: those of rivers are hardly higher.</summary>
    const float Drowning = 0.9f, Rim = 0.4f;

    static readonly Layers Walls = [Layer.Default, Layer.Bound, Layer.TankBigBound];

    double steeredAt;
    float pressed;

    /// <summary>What becomes of the way on which its driver steers it. Ask in each frame in which he does.</summary>
    /// <param name="way">Over the ground, one long: x and z of the scene.</param>
    /// <param name="getsOver">Whether it gets over the edge if it goes on steering there.</param>
    /// <returns>Where the tank goes, and the share of its speed that is left to it.</returns>
    public (Vector2 Way, float Share) Hold(Vector2 way, bool getsOver = true)
    {
        var isNew = Time.Now - steeredAt > Pause;
        steeredAt = Time.Now;
        if (RoomBefore(way) is not { } room)
        {
            pressed = 0;
            return (way, 1);
        }
        var share = room < There ? 0 : Math.Min(1, room / (Notice * Math.Abs(tank.EndSpeed)));
        if (AlongFrom(way) is { } along && tank.CourseFor(along) == along)
        {
            pressed = 0;
            var (glide, rest) = (along * Vector2.Dot(way, along), way - along * Vector2.Dot(way, along));
            return ((glide + rest * share).Normalised(), (glide + rest * share).Length());
        }
        pressed = isNew || tank.GroundSpeed > Ride ? 0 : pressed + Time.Delta;
        return (way, getsOver && pressed > Insistence ? 1 : share);
    }

    /// <summary>How far it can leap and still come down on ground with all of its tracks, as a share of a leap. What it can't get over ends that before.</summary>
    /// <param name="leap">Over the ground, in metres.</param>
    public float ShareOfLeap(Vector3 leap)
    {
        const float Shorter = 0.1f, High = 3;
        var way = leap.Normalised();
        if (Meets(tank.Object.Position + new Vector3(0, High, 0), way, leap.Length(), Walls, out var wall) && Carries(way * Math.Max(0, wall.Distance - Side)))
            return 1;
        var share = 1f;
        while (share > 0 && !(Carries(leap * share) && Carries(leap * share + way * Side) && Carries(leap * share - way * Side)))
            share -= Shorter;
        return Math.Max(0, share);
    }

    /// <summary>Who steers over an edge at a slant means to drive along it: half a right angle to one side there is ground, and to the other there is none.</summary>
    Vector2? AlongFrom(Vector2 way)
    {
        var (left, right) = (new Vector2(way.X - way.Y, way.Y + way.X).Normalised(), new Vector2(way.X + way.Y, way.Y - way.X).Normalised());
        var isFree = RoomBefore(left) == null;
        return isFree == (RoomBefore(right) == null) ? null : isFree ? left : right;
    }

    /// <summary>How far it can go until it stands at a drop, in metres; null if there is none within its notice, or it would not fall there.</summary>
    /// <param name="steered">See <see cref="Hold"/>.</param>
    public float? RoomBefore(Vector2 steered)
    {
        if (!tank.HasCollision || tank.inWater || tank.Clings)
            return null;
        var way = new Vector3(steered.X, 0, steered.Y);
        var notice = Margin + Notice * Math.Abs(tank.EndSpeed);
        if (Meets(tank.Object.Position + new Vector3(0, Rim, 0), way, notice + Side, Walls, out var wall))
            notice = Math.Max(0, wall.Distance - Side); // its middle gets no farther
        if (Carries(way * notice))
            return null;
        var (edge, beyond) = (0f, notice);
        while (beyond - edge > Exact)
            if ((edge + beyond) / 2 is var half && Carries(way * half))
                edge = half;
            else
                beyond = half;
        for (; beyond < edge + Gap; beyond += Pace)
            if (Carries(way * beyond))
                return null;
        return edge - Margin;
    }

    /// <summary>Whether a tank that comes there finds ground, no matter if it is a little lower.</summary>
    bool Carries(Vector3 offset)
    {
        var from = tank.Object.Position + offset + new Vector3(0, Rise, 0);
        var hasGround = Meets(from, -Vector3.UnitY, Rise + Deep, Layer.Default, out var ground);
        return World.Ray(from, -Vector3.UnitY, out var water, Layer.Water, hasGround ? ground.Distance : Rise + Deep)
            ? tank.CanAliveInWater || hasGround && ground.Distance - water.Distance < Drowning : hasGround;
    }

    /// <summary>What is loose neither carries nor stops a tank: a crate, or a duck on the water.</summary>
    static bool Meets(Vector3 from, Vector3 way, float length, Layers layers, out Hit hit) =>
        World.Ray(from, way, out hit, layers, length, triggers: false)
        && (hit.Body is not { IsKinematic: false } loose || World.Ray(from, way, out hit, layers, length, triggers: false, loose));
}
