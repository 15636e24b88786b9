namespace Game.Data.Storage;

/// <summary>What the reviewers of a workshop map have agreed on.</summary>
public sealed class DBData_cmap_review_finished
{
    public int review_id;
    public int map_id;
    public int score;
    public int difficulty;
}
