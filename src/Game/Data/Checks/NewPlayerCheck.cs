using System.Text.Json.Nodes;

namespace Game.Data.Checks;

/// <summary>What a new player starts with, in content/1Data/PLAYER_DATA.json.</summary>
public sealed class NewPlayerCheck : TableCheck
{
    const string File = "1Data/PLAYER_DATA";

    public override IEnumerable<string> Find() => FaultsOf(JsonNode.Parse(Resources.ReadText(File))!.AsObject());

    public static IEnumerable<string> FaultsOf(JsonObject player)
    {
        foreach (var (part, key) in new[] { ("tank", "tank_id"), ("tank_extra", "tank_id"), ("shell", "shell_id"), ("task", "task_id"), ("task_record", "task_record_id") })
            foreach (var (id, row) in player[part]!.AsObject())
                if (row![key]?.ToString() != id)
                    yield return $"{File}.json, {part}, row {id}, {key}: it is not the row's number.";
        var tanks = player["tank"]!.AsObject().Select(tank => int.Parse(tank.Key)).ToArray();
        if (tanks.Length == 0)
            yield return $"{File}.json, tank: a new player needs one.";
        foreach (var tank in tanks)
            if (!TableReader.TankPropertiesTable.ContainsKey(tank))
                yield return $"{File}.json, tank: there is no tank {tank}.";
            else if (Balance.Fighter.OwnShell((TankType)tank) is var shell && !player["shell"]!.AsObject().ContainsKey($"{shell:D}"))
                yield return $"{File}.json, shell: {(TankType)tank} needs {shell} ({shell:D}).";
        foreach (var (id, task) in player["task"]!.AsObject())
            if (!TableReader.TaskTable.ContainsKey((int)task!["task_table_id"]!))
                yield return $"{File}.json, task, row {id}, task_table_id: there is no such task.";
        if (player["e1_levels"]?.ToString().StartsWith('1') != true)
            yield return $"{File}.json, e1_levels: the first level must be open.";
    }
}
