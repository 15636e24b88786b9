using Game.Ai.Navigation;
using Game.Devices.Springs;

namespace Game.Battle.Lessons;

/// <summary>
/// The way that an arrow shows: as a tank can drive it. To an enemy to whom nobody can drive, such as a guard on a tower, it leads until one can hit him.
/// </summary>
sealed class ShownWay
{
    /// <summary>From how far away one hits somebody on a tower, in metres, and how high above their feet guns and hulls are.</summary>
    const float Range = 8, Gun = 0.8f;

    /// <summary>How far before it an arrow reaches when it hops, in metres.</summary>
    const float Tip = 0.8f;

    /// <summary>Metres from which it leads straight onto what other drivers go round, such as a spring, and how far they keep off its middle.</summary>
    const float Straight = 4.5f, Berth = 0.7f;

    /// <summary>How far it leads through water, which no other driver enters, and how deep below him one still drives, in metres.</summary>
    const float Ford = 8, Deep = 1.5f;

    /// <summary>So near to the end of a way that leads no farther it would only turn to and fro, in metres.</summary>
    const float Arrived = 1;

    readonly List<Vector3> way = [], other = [];

    /// <summary>Whether somebody who is near his goal needs no arrow any more: he can drive on to it, or hit who is there.</summary>
    public bool IsFound(Vector3 here, Vector3 goal) => CanHit(here, goal) || NavGround.ForPlayers?.FindPath(here, goal, other) != false
        || NavGround.instance!.FindPath(here, goal, other); // a trap lies right before him

    /// <summary>Whether one can drive to somebody, or to where one can hit him. To who waits behind a gate one cannot.</summary>
    public bool LeadsTo(Vector3 here, Vector3 goal) => NavGround.ForPlayers is { } ground && (ground.FindPath(here, goal, way) || FindView(ground, here, goal));

    /// <summary>Where one is after so many metres of it, and where it leads there; nowhere if there is none.</summary>
    /// <remarks>Ways have points only where they bend: between them they run through ramps and steps, and an arrow there would be buried.</remarks>
    public (Vector3 Place, Vector3 Ahead) Follow(Vector3 here, Vector3 goal, float metres)
    {
        if (NavGround.ForPlayers is not { } ground)
            return (here, default);
        if ((goal - here) is var line && line.Length() < Straight && Math.Abs(line.Y) < 1 && Vector3.Distance(ground.Nearest(goal), goal) > Berth)
            return Ahead(here, line, metres);
        var isThere = LeadsTo(here, goal);
        if (!isThere && FindShore(ground, here, goal) is { } shore)
            return Ahead(here, shore - here, metres);
        if (!isThere && !FindSpring(ground, here, goal) && !LeadsNear(ground, here, goal))
            return (here, default);
        var (place, ahead) = NavGround.Follow(way, metres);
        place = ground.Nearest(place);
        return (place with { Y = Math.Max(place.Y, ground.Nearest(place + ahead * Tip).Y) }, ahead);
    }

    static (Vector3 Place, Vector3 Ahead) Ahead(Vector3 here, Vector3 line, float metres) =>
        (here + line.Normalised() * Math.Min(metres, line.Length()), line.Normalised());

    /// <summary>To who is behind a gate, or high above: as near as one can get. Who is there needs no arrow.</summary>
    bool LeadsNear(NavGround ground, Vector3 here, Vector3 goal) =>
        ground.FindPath(here, ground.NearestOn(ground.IslandNear(here), goal), way) && NavGround.LengthOf(way) > Arrived;

    /// <summary>Where to leave ground that no way leads away from: through shallow water, or over an edge. It is never below him: the edge would hide the arrow.</summary>
    static Vector3? FindShore(NavGround ground, Vector3 here, Vector3 goal)
    {
        var nearest = ground.NearestOn(ground.IslandNear(goal), here);
        return Ashore(here, nearest) ?? Ashore(here, ground.NearestOn(ground.IslandNear(goal), 2 * here - nearest)); // that is up a wall: away from it
    }

    static Vector3? Ashore(Vector3 here, Vector3 shore)
    {
        const float Near = 0.3f; // metres
        var (line, fall) = ((shore - here) with { Y = 0 }, Math.Max(0, here.Y - shore.Y));
        if (Vector3.Distance(here, shore) < Near || line.Length() > Ford || shore.Y - here.Y > 1 || !CanHit(here, here + line))
            return null;
        for (var share = 0f; share < 1; share += 0.1f)
            if (!World.Ray(here + line * share + new Vector3(0, Gun, 0), -Vector3.UnitY, out _, [Layer.Default], Gun + fall + Deep, triggers: false))
                return null;
        return shore with { Y = Math.Max(here.Y, shore.Y) };
    }

    /// <summary>The way onto a spring that throws one over the wall, to where he is.</summary>
    bool FindSpring(NavGround ground, Vector3 here, Vector3 goal)
    {
        foreach (var spring in Scene.FindAll<NetDirectSpringBox>())
            if (spring.Object is var box && ground.IslandNear(box.Position + box.Right * NetSpringBox.Flight) == ground.IslandNear(goal) && ground.FindPath(here, box.Position, way))
                return true;
        return false;
    }

    /// <summary>The shortest way to a place from which one can hit him: it stays the shortest, however far one has followed it.</summary>
    bool FindView(NavGround ground, Vector3 here, Vector3 enemy)
    {
        var shortest = float.MaxValue;
        for (var yaw = 0; yaw < 360; yaw += 30)
        {
            var place = ground.Nearest((enemy + Vector3.Transform(new(0, 0, Range), Space.Turn(0, yaw))) with { Y = here.Y });
            if (((place - enemy) with { Y = 0 }).Length() > Range + 0.5f || !CanHit(place, enemy) || !ground.FindPath(here, place, other)
                || NavGround.LengthOf(other) is var length && length >= shortest)
                continue;
            shortest = length;
            way.Clear();
            way.AddRange(other);
        }
        return shortest < float.MaxValue;
    }

    /// <summary>Whether nothing solid is between two tanks.</summary>
    static bool CanHit(Vector3 place, Vector3 enemy)
    {
        const float Hull = 1; // metres
        var line = enemy - place;
        return !World.Ray(place + new Vector3(0, Gun, 0), line, out _, [Layer.Default], Math.Max(0, line.Length() - Hull), triggers: false);
    }
}
