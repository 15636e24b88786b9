/*
 * Checks the record that a new player starts with in two passes over the same JSON. SlipsIn
 * compares names and row numbers with the data classes by reflection; LacksOf then looks for what
 * play needs from the start. The results are lazy and come in that order, so slips are already
 * told when LacksOf meets something it cannot read and throws.
 */
using System.Text.Json.Nodes;

namespace Game.Data.Checks;

/// <summary>What a new player starts with, in content/1Data/PLAYER_DATA.json.</summary>
public sealed class NewPlayerCheck : TableCheck
{
    const string File = "1Data/PLAYER_DATA";

    public override IEnumerable<string> Find() => FaultsOf(Resources.Read(File, static text => JsonNode.Parse(text)!.AsObject()));

    public static IEnumerable<string> FaultsOf(JsonObject player) => SlipsIn(player).Concat(LacksOf(player)).Select(fault => $"{File}.json, {fault}");

    /// <summary>Columns that no record has, and records under a wrong number.</summary>
    static IEnumerable<string> SlipsIn(JsonObject player)
    {
        // A value that is an object is a set of records by number; anything else, null included,
        // is a plain column of the player.
        foreach (var (name, value) in player)
            if (value is not JsonObject records)
            {
                if (typeof(PlayerDataClass).GetProperty(name) == null)
                    yield return $"{name}: players have no such column.";
            }
            else if (RecordOf(name) is not { } type)
                yield return $"{name}: players have no such records.";
            else
                foreach (var (id, record) in records)
                {
                    foreach (var (column, _) in record!.AsObject().Where(cell => type.GetProperty(cell.Key) == null))
                        yield return $"{name}, row {id}, {column}: there is no such column.";
                    // The number is the first property, whatever its name, so the order within a
                    // record counts. An empty record has none and is reported.
                    if (record.AsObject().FirstOrDefault().Value?.ToString() != id)
                        yield return $"{name}, row {id}: it must begin with its number.";
                }
    }

    /// <summary>What the first battle takes, and is not there.</summary>
    static IEnumerable<string> LacksOf(JsonObject player)
    {
        // The sections tank, shell and task must be there, and each tank's key must be one that
        // Enum.Parse accepts; otherwise this throws instead of yielding a fault.
        var tanks = player["tank"]!.AsObject().Select(tank => Enum.Parse<TankType>(tank.Key)).ToArray();
        if (tanks.Length == 0)
            yield return "tank: a new player needs one.";
        // Shells are keyed by their number in decimal digits, hence the format D for the lookup.
        foreach (var tank in tanks)
            if (CommonTool.OwnShell(tank) is var shell && !player["shell"]!.AsObject().ContainsKey($"{shell:D}"))
                yield return $"shell: {tank} needs {shell} ({shell:D}).";
        foreach (var (id, task) in player["task"]!.AsObject())
            if (!TableReader.TaskTable.ContainsKey((int)task!["task_table_id"]!))
                yield return $"task, row {id}, task_table_id: there is no such task.";
        // Comparing with true makes a missing column a fault too, as null is not true. Only the
        // first sign is looked at.
        if (player["e1_levels"]?.ToString().StartsWith(LevelSign.Open) != true)
            yield return "e1_levels: the first level must be open.";
    }

    /// <summary>The class of records by their name: "tank_extra" are <see cref="Tank_extraDataClass"/>.</summary>
    static Type? RecordOf(string name) =>
        typeof(PlayerDataClass).Assembly.GetType($"{typeof(PlayerDataClass).Namespace}.{char.ToUpperInvariant(name[0])}{name[1..]}DataClass");
}
