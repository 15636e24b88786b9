/*
 * Turns a line typed by a super manager into a change to one map, and answers with a sentence. The
 * permission is checked in Init alone; the other methods rely on that. Do finds the map by its
 * code and picks a command by first word and number. Feature and Lock change the map's Info, then
 * call Maps.Keep to store it and tell its maker; Refuse leaves that to ReviewDesk.
 */
using System.Globalization;
using GameServer.Stores;

namespace GameServer.Desks;

/// <summary>Does what those who look after all maps type into the field for map codes, and answers with a sentence.</summary>
sealed class MapCommandDesk : Desk
{
    const string Help = "feature CODE 1, lock CODE, unlock CODE, or refuse CODE REASON, with a reason from 10 to 17.";

    MapLibrary Maps => field ??= Object.Get<MapDesk>().Maps;

    public override void Init() => Answer<string>(Msg.CMAP_SUPER_MANAGER_CMD,
        (player, order) => CMapCommon.HasSuperManagerPermission(player) ? Do(player, order ?? "") : "Only who looks after all maps can do that.");

    string Do(Player player, string order)
    {
        var words = order.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length < 2)
            return Help;
        if (Maps.Find(words[1]) is not { } map)
            return $"There is no map {words[1]}.";
        // Null if the third word is missing or no number: "lock CODE now" still locks, but "lock
        // CODE 5" gets Help.
        var number = int.TryParse(words.ElementAtOrDefault(2), CultureInfo.InvariantCulture, out var typed) ? typed : (int?)null;
        return (words[0].ToLowerInvariant(), number) switch
        {
            ("feature", { } rank) => Feature(map, rank),
            ("lock", null) => Lock(map, CMapCommon.MAP_STATE_REVIEW_PASSED_3, CMapCommon.MAP_STATE_PUBLICED_LOCKED_4, "locked"),
            ("unlock", null) => Lock(map, CMapCommon.MAP_STATE_PUBLICED_LOCKED_4, CMapCommon.MAP_STATE_REVIEW_PASSED_3, "no longer locked"),
            ("refuse", { } reason) when CMapCommon.IsReason(reason) => Refuse(player, map, reason),
            _ => Help,
        };
    }

    string Feature(BuiltMap map, int rank)
    {
        // Any number is kept, and its sign picks the sentence: 5 is recommended, -2 in no list.
        map.Info.featured = rank;
        Maps.Keep(map);
        return $"{NameOf(map)} is {(rank > 0 ? "recommended" : rank < 0 ? "in no list any more" : "a map like all others")} now.";
    }

    string Lock(BuiltMap map, int from, int to, string word)
    {
        // MapLibrary.Fill sets the state of the game's own maps anew, so a lock on them would not
        // last.
        if (map.IsOwn || map.Info.open_state != from)
            return $"{NameOf(map)} can't be {word}.";
        map.Info.open_state = to;
        Maps.Keep(map);
        return $"{NameOf(map)} is {word} now.";
    }

    string Refuse(Player player, BuiltMap map, int reason)
    {
        // && binds first: own maps are ruled out, others must be public or in review.
        if (map.IsOwn || !map.IsPublic && map.Info.open_state != CMapCommon.MAP_STATE_IN_REVIEW_1)
            return $"{NameOf(map)} is not public.";
        Object.Get<ReviewDesk>().Refuse(player, map, reason);
        return $"{NameOf(map)} is refused now. Its builder reads why.";
    }

    static string NameOf(BuiltMap map) => $"\"{OwnMaps.WordsOf(map.Info.map_id, map.Info.map_title)}\"";
}
