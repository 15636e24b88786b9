namespace Game.Data.Tables;

/// <summary>What there is for finishing the tasks of a day or a week.</summary>
public sealed class TaskConfigTableData
{
    /// <summary>A <see cref="TaskType"/>.</summary>
    public int id { get; init; }
    public int finish_need_count { get; init; }

    public string? bonus1_type { get; init; }
    public int bonus1_count { get; init; }
    public string? bonus2_type { get; init; }
    public int bonus2_count { get; init; }
    public string? bonus3_type { get; init; }
    public int bonus3_count { get; init; }
    public string? bonus4_type { get; init; }
    public int bonus4_count { get; init; }
}
