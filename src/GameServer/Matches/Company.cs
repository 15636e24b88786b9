namespace GameServer.Matches;

/// <summary>A <see cref="MatchParty"/> that waits for a battle, or is in one.</summary>
/// <param name="Since">When it has asked, in seconds of real time.</param>
sealed record Company(MatchParty Party, IReadOnlyList<Fighter> Fighters, BattleKind Kind, double Since)
{
    /// <summary>Whether they have been told where their battle is.</summary>
    public bool IsAnswered { get; set; }

    public bool IsTeam => Fighters.Count > 1;

    /// <summary>The lowest that one of them has set; 0 for none.</summary>
    public int LevelLimit => LowestOf(Fighters.Select(static fighter => fighter.LevelLimit));

    public double Experience => Fighters.Average(static fighter => fighter.Experience);

    /// <summary>0 is no limit.</summary>
    public static int LowestOf(IEnumerable<int> limits) => limits.Where(static limit => limit > 0).DefaultIfEmpty().Min();
}
