namespace Game.Data.Records;

/// <summary>What the player has done today or this week. Tasks count on it.</summary>
public sealed class Task_recordDataClass : SubDataFlager
{
    /// <summary>A <see cref="TaskType"/>.</summary>
    public int task_record_id { get; set => Keep(ref field, value); }

    /// <summary>Loot boxes opened.</summary>
    public int normal_gift_box { get; set => Keep(ref field, value); }
    public int battle_gift_box { get; set => Keep(ref field, value); }
    public int royal_gift_box { get; set => Keep(ref field, value); }
    public int upgrade_tank_property { get; set => Keep(ref field, value); }

    /// <summary>Online battles won.</summary>
    public int win_pvp { get; set => Keep(ref field, value); }

    /// <summary>Cubes gathered in battle.</summary>
    public int get_magic_cube { get; set => Keep(ref field, value); }
    public int get_hp_cube { get; set => Keep(ref field, value); }
}
