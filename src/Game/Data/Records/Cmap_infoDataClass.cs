namespace Game.Data.Records;

/// <summary>A workshop map that the player has built.</summary>
public sealed class Cmap_infoDataClass : SubDataFlager
{
    public int map_id { get; set => Keep(ref field, value); }
    public int map_version { get; set => Keep(ref field, value); }
    public string map_title { get; set => Keep(ref field, value); } = "";

    /// <summary>A <see cref="CMapGameMode"/>.</summary>
    public int map_mode { get; set => Keep(ref field, value); }

    /// <summary>A kind of its mode: for a single player, a <see cref="SAMode"/>.</summary>
    public int map_submode { get; set => Keep(ref field, value); }

    /// <summary>The only tank that may play there: a <see cref="TankType"/>, or 0 for any.</summary>
    public int limit_type { get; set => Keep(ref field, value); }

    /// <summary>How often its title, mode or tank was changed.</summary>
    public int modify_count { get; set => Keep(ref field, value); }

    /// <summary><see cref="STool.GetMD5(string)"/> of the map on the server. A copy on the device with another one was changed since.</summary>
    public string map_hash { get; set => Keep(ref field, value); } = "";

    /// <summary>0 never handed in, 1 under review, 2 refused, 3 public, 4 public and locked.</summary>
    public int open_state { get; set => Keep(ref field, value); }
    public DateTime public_date { get; set => Keep(ref field, value); }
    public int review_score { get; set => Keep(ref field, value); }
    public int play_count { get; set => Keep(ref field, value); }
    public int finish_count { get; set => Keep(ref field, value); }
    public int like_count { get; set => Keep(ref field, value); }
    public int favos_count { get; set => Keep(ref field, value); }

    /// <summary>Above 0 when it is recommended, below 0 when something is wrong with it.</summary>
    public int featured { get; set => Keep(ref field, value); }
    public int difficulty { get; set => Keep(ref field, value); }

    /// <summary>Seconds that players need on average.</summary>
    public float ave_compelet_time { get; set => Keep(ref field, value); }
}
