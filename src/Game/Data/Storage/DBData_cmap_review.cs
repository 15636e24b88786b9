namespace Game.Data.Storage;

/// <summary>A workshop map that waits for its reviewers.</summary>
public sealed class DBData_cmap_review
{
    public int review_id;
    public int map_id;
}
