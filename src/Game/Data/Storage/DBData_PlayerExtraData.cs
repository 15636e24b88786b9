namespace Game.Data.Storage;

/// <summary>How much stronger than his tanks a player counts when opponents are chosen.</summary>
public sealed class DBData_PlayerExtraData
{
    public int id { get; set; }
    public int pvp_extra_power { get; set; }
}
