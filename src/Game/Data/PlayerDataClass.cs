/*
 * Holds numbers of a player as plain integers, each 0 in a new record until set.
 */
namespace Game.Data;

/// <summary>The player's main record.</summary>
public sealed class PlayerDataClass
{
    public int login_times { get; set; }
    public int exp { get; set; }
    public int coin { get; set; }
    public int cube { get; set; }
    public int diamond { get; set; }
    public int point { get; set; }
}
