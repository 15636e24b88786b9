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

    public BattleStatics Copy() => (BattleStatics)MemberwiseClone();
}
