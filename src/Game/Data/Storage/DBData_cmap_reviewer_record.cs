namespace Game.Data.Storage;

/// <summary>What one reviewer says of a workshop map.</summary>
public sealed class DBData_cmap_reviewer_record
{
    public int review_id;
    public int map_id;
    public int review_player_id;

    /// <summary>How much his word counts.</summary>
    public int reviewer_player_weight;
    public int review_score;
    public int review_difficulty;
    public string review_content = "";
    public DateTime review_date;
    [DBIgnore] public bool finished;
}
