namespace Game.Data.Tables;

/// <summary>A tank. Each of its properties has a value at level 0 and grows by the same step (<c>_d</c>) up to level 25.</summary>
public sealed class TankPropertiesTableData
{
    /// <summary>A <see cref="TankType"/>.</summary>
    public int id { get; init; }
    public string? tank_name { get; init; }
    /// <summary>The icon of its role.</summary>
    public string? tank_class { get; init; }
    /// <summary>The shell it comes with, an <see cref="ExplosionObjectType"/>.</summary>
    public string? weapon_type { get; init; }
    /// <summary>The standard shell of its second weapon, or nothing.</summary>
    public string? second_weapon_type { get; init; }
    public int pvp_weight { get; init; }
    /// <summary>An address, or nothing.</summary>
    public string? video_intro { get; init; }
    /// <summary>How a player gets it; see content/Tables/README.md.</summary>
    public string? unlock_type { get; init; }
    /// <summary>Its price, or the number of the condition.</summary>
    public int unlock_amount { get; init; }
    /// <summary>Parts that lead from tank level 0, 1, 2 and 3 to the next.</summary>
    public int[]? upgrade_cost { get; init; }

    public int base_hp { get; init; }
    public int base_hp_d { get; init; }
    /// <summary>100 points halve the damage.</summary>
    public int base_armor { get; init; }
    public int base_armor_d { get; init; }
    /// <summary>Of one hit.</summary>
    public int base_damage { get; init; }
    public int base_damage_d { get; init; }
    /// <summary>Armour-piercing that it takes before ammunition may blow up.</summary>
    public int base_inner_defence { get; init; }
    public int base_inner_defence_d { get; init; }

    /// <summary>Decimetres per second.</summary>
    public int speed { get; init; }
    /// <summary>Seconds between two shots.</summary>
    public float cd { get; init; }
    /// <summary>Hits that one shot makes if it is well aimed: more than 1 for several guns, and for lasers. The balance is judged by it, and players see it at home.</summary>
    public float usual_hits { get; init; }
    /// <summary>Percent of the hits that do nothing.</summary>
    public int bouncing_rate { get; init; }

    /// <summary>Seconds at level 0.</summary>
    public float skill1_max_cd { get; init; }
    /// <summary>Seconds at level 25.</summary>
    public float skill1_cd { get; init; }
    /// <summary>Damage at level 0.</summary>
    public float skill1_value { get; init; }
    public float skill1_value_d { get; init; }
    public float skill2_max_cd { get; init; }
    public float skill2_cd { get; init; }
    public float skill2_value { get; init; }
    public float skill2_value_d { get; init; }

    /// <summary>What a property is worth before its first step, and what each step adds. Of a skill, the steps themselves count.</summary>
    public (int AtFirst, int Step) GrowthOf(TankProperty property) => property switch
    {
        TankProperty.Health => (base_hp, base_hp_d),
        TankProperty.Armor => (base_armor, base_armor_d),
        TankProperty.Damage => (base_damage, base_damage_d),
        TankProperty.InnerDefence => (base_inner_defence, base_inner_defence_d),
        _ => (0, 1),
    };
}
