using Game.Workshop.Blocks;

namespace Game.Workshop.Online;

/// <summary>A broad beam of light that lies on a map, and leads from one place to another.</summary>
/// <param name="Breadth">Metres from its middle to where it begins to end.</param>
readonly record struct LitWay(Vector3 From, Vector3 To, float Breadth)
{
    /// <summary>Metres in which it ends.</summary>
    const float Soft = 2.4f;

    /// <summary>From where each team begins to a place of the map.</summary>
    /// <param name="goal">In cells, between two if it is there.</param>
    public static Func<Vector3, float> FromStarts(CMapData map, Vector2 goal, float breadth)
    {
        var to = new Vector3(goal.X, 0, goal.Y) * CMapCommon.RECT_WIDTH;
        LitWay[] ways = [.. from thing in map.Things()
                            where CMapCommon.IsStart(thing.RawID)
                            group MapBlocks.PlaceOf(thing.Cell) by (thing.RawID - CMapCommon.TEAM_A1_ID) / Config.teamSize into team
                            select new LitWay(team.Aggregate(Vector3.Add) / team.Count(), to, breadth)];
        return place =>
        {
            var light = 0f;
            foreach (var way in ways) // it is asked for each corner of whatever is shot at
                light = Math.Max(light, way.At(place));
            return light;
        };
    }

    /// <summary>How much of it falls on a place, from 0 to 1.</summary>
    public float At(Vector3 place)
    {
        var (along, way) = (new Vector2(To.X - From.X, To.Z - From.Z), new Vector2(place.X - From.X, place.Z - From.Z));
        var share = along == default ? 0 : Math.Clamp(Vector2.Dot(way, along) / along.LengthSquared(), 0, 1);
        var light = Math.Clamp(1 - (Vector2.Distance(way, along * share) - Breadth) / Soft, 0, 1);
        return light * light * (3 - 2 * light);
    }
}
