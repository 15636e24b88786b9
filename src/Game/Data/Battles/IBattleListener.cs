namespace Game.Data.Battles;

/// <summary>Whoever has ordered a battle hears how it goes, on the battle's thread.</summary>
public interface IBattleListener
{
    /// <summary>It can be joined.</summary>
    void OnOpen(IBattleRoom room, int port);

    /// <summary>Somebody has come to his place, for the first time or again.</summary>
    void OnCame(IBattleRoom room, int player);

    /// <summary>Somebody has gone before the end.</summary>
    /// <param name="isWanted">Whether he has left. If not, his line has broken: he may come back.</param>
    void OnGone(IBattleRoom room, int player, bool isWanted);

    /// <summary>
    /// It is over. The players wait for their pay, though not for long, before they see the results. Who has gone before has no line in the report: the
    /// computer that drove on has it, with a negative number.
    /// </summary>
    /// <param name="pay">To be called once, from any thread.</param>
    void OnOver(IBattleRoom room, PVPBattleReport report, Action<IReadOnlyList<PVPSettle>> pay);

    /// <summary>It has ended for good, and nothing of it is left.</summary>
    /// <param name="why">What went wrong; null after the results.</param>
    void OnClosed(IBattleRoom room, string? why);
}
