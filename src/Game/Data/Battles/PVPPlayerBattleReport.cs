namespace Game.Data.Battles;

/// <summary>How a player has fought. It outlives his tanks.</summary>
public sealed class PVPPlayerBattleReport
{
    public int id { get; set; }
    public string? nickname { get; set; }
    public TankType tank_type { get; set; }
    public ExplosionObjectType shell_type { get; set; }
    public int score { get; set; }
    public int team_id { get; set; }
    public int rank { get; set; }

    /// <summary>1 for a victory, 0 for a draw, -1 for a defeat.</summary>
    public int result { get; set; }
    public bool mvp { get; set; }
    public int honor { get; set; }
    public int today_pvp_times { get; set; }
    public PVPSettle settle { get; set; }
    public BattleStatics battleStatics { get; set; } = new();
    public bool playerEntered { get; set; }

    /// <summary>Whether he came too late to be blamed for a defeat: after half of the time, or to a side that was far behind.</summary>
    public bool hasComeLate { get; set; }

    public PVPPlayerBattleReport Copy()
    {
        var copy = (PVPPlayerBattleReport)MemberwiseClone();
        copy.battleStatics = battleStatics.Copy();
        return copy;
    }
}
