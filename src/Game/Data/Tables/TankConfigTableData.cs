namespace Game.Data.Tables;

/// <summary>Numbers that belong to single tanks. There is one row.</summary>
public sealed class TankConfigTableData
{
    public int id { get; init; }
    /// <summary>T101. Seconds.</summary>
    public float maus_tank_main_gun_cd { get; init; }
    /// <summary>Seconds.</summary>
    public float maus_tank_force_duration { get; init; }
    /// <summary>The small tank's hit points, as a share of the big one's.</summary>
    public float maus_small_hp_percent { get; init; }
    /// <summary>Seconds between two shots in the lucky state.</summary>
    public float t200_td_cd { get; init; }
    public float t4_drone_reflect_multi { get; init; }

    /// <summary>Seconds.</summary>
    public float t34_x1_shell_dura { get; init; }
    /// <summary>Metres.</summary>
    public float t34_x1_shell_radius { get; init; }
    /// <summary>Metres per second.</summary>
    public float t34_x1_shell_suction { get; init; }
}
