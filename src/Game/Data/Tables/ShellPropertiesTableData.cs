namespace Game.Data.Tables;

/// <summary>A shell, missile, laser or bomb. An array has a value for each shell level from 0 to 4.</summary>
public sealed class ShellPropertiesTableData
{
    /// <summary>An <see cref="ExplosionObjectType"/>.</summary>
    public int id { get; init; }
    public string? shell_name { get; init; }
    /// <summary>A text key.</summary>
    public string? rarity { get; init; }
    /// <summary>The row of <see cref="ShellRarityCostTableData"/>.</summary>
    public int rarity_int { get; init; }

    public int[]? extra_damage_arr { get; init; }
    /// <summary>Percent of the damage.</summary>
    public int[]? extra_per_damage_arr { get; init; }
    /// <summary>Percent.</summary>
    public int[]? crit_rate_arr { get; init; }
    /// <summary>Armour that a hit takes away.</summary>
    public int[]? ap_arr { get; init; }
    /// <summary>Armour that it takes away at full speed, for shells whose speed matters.</summary>
    public int[]? max_ap_arr { get; init; }
    /// <summary>Percent of the damage that heals the shooter.</summary>
    public int[]? suck_rate_arr { get; init; }

    public bool is_area_damage { get; init; }
    /// <summary>Metres.</summary>
    public float range { get; init; }
    /// <summary>How hard the blast pushes.</summary>
    public float range_force { get; init; }
    /// <summary>Armour does not help.</summary>
    public bool is_real_damage { get; init; }
    /// <summary>What is hit directly takes twice the damage.</summary>
    public bool is_hit_crit { get; init; }
    /// <summary>Never bounces off.</summary>
    public bool is_capped { get; init; }
    /// <summary>More damage to thin armour.</summary>
    public bool is_heat { get; init; }
    /// <summary>Only what is left of the armour helps.</summary>
    public bool is_hesh { get; init; }
    public bool is_rocket_assisted { get; init; }
    /// <summary>Nothing diverts it.</summary>
    public bool is_fin_stabilized { get; init; }
    /// <summary>Heals allies by this share of the damage instead of hurting them.</summary>
    public float add_ally_hp_per { get; init; }
}
