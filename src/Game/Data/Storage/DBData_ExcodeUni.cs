namespace Game.Data.Storage;

/// <summary>An exchange code that every player can use once.</summary>
public sealed class DBData_ExcodeUni
{
    public string excode = "";

    /// <summary>Its <see cref="DBData_ExcodeConfig"/>.</summary>
    public int config_id;
}
