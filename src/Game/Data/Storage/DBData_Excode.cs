namespace Game.Data.Storage;

/// <summary>An exchange code that is bound to the player who used it.</summary>
public sealed class DBData_Excode
{
    public string excode = "";

    /// <summary>Its <see cref="DBData_ExcodeConfig"/>.</summary>
    public int config_id;
    public int player_id;
}
