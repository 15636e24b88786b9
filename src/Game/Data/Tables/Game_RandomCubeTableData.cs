namespace Game.Data.Tables;

/// <summary>Nobody reads this table: <see cref="GameConfigTableData"/> has the weights of the random cube.</summary>
public sealed class Game_RandomCubeTableData
{
    public int id { get; init; }
    public string? random_action_name { get; init; }
    public float weight { get; init; }
}
