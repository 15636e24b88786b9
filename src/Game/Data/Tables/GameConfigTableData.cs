namespace Game.Data.Tables;

/// <summary>Pick-ups of the battlefield, and numbers of some weapons. There is one row.</summary>
public sealed class GameConfigTableData
{
    public int id { get; init; }
    /// <summary>Metres.</summary>
    public float space_tank_exchange_range { get; init; }
    /// <summary>Metres per second squared.</summary>
    public float rocket_assisted_acceleration { get; init; }
    /// <summary>Seconds.</summary>
    public float net_random_cube_refresh_interval { get; init; }

    /// <summary>Hit points.</summary>
    public int buff_add_blood { get; init; }
    public int buff_reduce_blood { get; init; }
    /// <summary>Seconds, as all that follow.</summary>
    public float buff_invincible { get; init; }
    public float buff_speed_up { get; init; }
    public float buff_speed_down { get; init; }
    public float buff_all_reverse_move_duration { get; init; }
    public float buff_reverse_move_duration { get; init; }
    public float buff_all_reverse_fire_duration { get; init; }
    public float buff_reverse_fire_duration { get; init; }

    /// <summary>How often the random cube does each of its tricks, compared with the others.</summary>
    public float add_blood_weight { get; init; }
    public float reduce_blood_weight { get; init; }
    public float spring_weight { get; init; }
    public float invincible_weight { get; init; }
    public float spring_all_weight { get; init; }
    public float speed_up_weight { get; init; }
    public float speed_down_weight { get; init; }
    public float stop_weight { get; init; }
    public float reverse_move_weight { get; init; }
    public float all_reverse_move_weight { get; init; }
    public float reverse_fire_weight { get; init; }
    public float all_reverse_fire_weight { get; init; }
    public float rotate_limit_weight { get; init; }
}
