namespace Game.Data.Storage;

/// <summary>A player has used a code that every player can use once.</summary>
public sealed class DBData_ExcodeUniOccupy
{
    public string excode = "";
    public int player_id;
}
