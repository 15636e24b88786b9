namespace Game.Data.Battles;

/// <summary>What the battle server knows of a player who has joined.</summary>
public sealed class PVPPlayerData
{
    public int id { get; set; }
    public string? ppw { get; set; }
    public string? nickname { get; set; }
    public int honor { get; set; }
    public int today_pvp_times { get; set; }
    public int tankOrigionLevel { get; set; }
    public bool fullUpgraded { get; set; }
    public int rankIndex { get; set; }
    public TankDataStruct tankData { get; set; }
    public ShellDataStruct shellData { get; set; }
    public ShellDataStruct shellData_second { get; set; }
    public int trackID { get; set; }
    public int paintID { get; set; }
    public int cpntID { get; set; }

    /// <summary>When he last chose a tank in the middle of the battle.</summary>
    public double tankSince { get; set; }

    /// <summary>How far the player has improved a shell; 0 if he has not taken it along.</summary>
    /// <param name="shellName">An <see cref="ExplosionObjectType"/>.</param>
    public int GetShellLevelByShellName(string shellName)
    {
        if (!Enum.TryParse<ExplosionObjectType>(shellName, out var shell))
            return 0;
        return shellData.shell_id == (int)shell ? shellData.shell_level
            : shellData_second.shell_id == (int)shell ? shellData_second.shell_level
            : 0;
    }
}
