namespace Game.Data.Tables;

/// <summary>A daily or weekly task.</summary>
public sealed class TaskTableData
{
    public int id { get; init; }
    /// <summary>The rule that counts.</summary>
    public int logic_id { get; init; }
    /// <summary>A player never has two tasks of one category and period, except category 0.</summary>
    public int category { get; init; }
    public string? description { get; init; }
    /// <summary>A text key: {0} is the needed count, [0] the tank or shell.</summary>
    public string? des_key { get; init; }
    /// <summary>The needed count.</summary>
    public string? parameters { get; init; }
    /// <summary>"tank_has" or "shell_has" if it is about a tank or shell that the player owns.</summary>
    public string? parameter_limit { get; init; }

    public string? bonus1_type { get; init; }
    public int bonus1_count { get; init; }
    public string? bonus2_type { get; init; }
    public int bonus2_count { get; init; }
    /// <summary>A <see cref="TaskType"/>.</summary>
    public int task_type { get; init; }
    /// <summary>Whether players still get it.</summary>
    public bool activate { get; init; }

    /// <summary>What one gets for it: names of currencies, and how much of each.</summary>
    public IEnumerable<(string Type, int Count)> Bonuses =>
        from bonus in new[] { (Type: bonus1_type ?? "", Count: bonus1_count), (Type: bonus2_type ?? "", Count: bonus2_count) }
        where bonus is { Type: not "", Count: > 0 }
        select bonus;
}
