namespace Game.Data.Storage;

/// <summary>A player who is shut out for a while.</summary>
public sealed class DBData_ForbiddenTemp
{
    public int id;
    public DateTime unblock_date;
}
