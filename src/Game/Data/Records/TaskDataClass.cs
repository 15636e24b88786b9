namespace Game.Data.Records;

/// <summary>A task that the player has.</summary>
public sealed class TaskDataClass : SubDataFlager
{
    public int task_id { get; set => Keep(ref field, value); }

    /// <summary>A row of <see cref="TableReader.TaskTable"/>.</summary>
    public int task_table_id { get; set => Keep(ref field, value); }

    /// <summary>The tank or shell that it is about: a <see cref="TankType"/> or an <see cref="ExplosionObjectType"/>.</summary>
    public int task_param_limit { get; set => Keep(ref field, value); }

    /// <summary>The reward is claimed.</summary>
    public bool bonus_got { get; set => Keep(ref field, value); }
}
