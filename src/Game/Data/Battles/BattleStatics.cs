namespace Game.Data.Battles;

/// <summary>What a player has done in a battle, counted on the server.</summary>
public sealed class BattleStatics
{
    public int destroy_tank_count { get; set; }

    /// <summary>How many of them were driven by players.</summary>
    public int destroy_player_count { get; set; }
    public int destroy_ai_count { get; set; }
    public int be_destroy_count { get; set; }
    public int get_magic_cube_count { get; set; }
    public int get_hp_cube_count { get; set; }

    /// <summary>Hit points that he has taken from others.</summary>
    public int cause_damage { get; set; }
    public int back_flip { get; set; }

    /// <summary>Seconds in which he had a tank, and those of them in which he has driven, aimed or fired.</summary>
    public int ready_seconds { get; set; }
    public int acted_seconds { get; set; }

    /// <summary>Whether he has only sat there: whoever waits for his enemies still does something in every tenth second.</summary>
    public bool IsIdle => acted_seconds < Math.Max(5, ready_seconds / 10);

    public BattleStatics Copy() => (BattleStatics)MemberwiseClone();
}
