namespace GameServer.Stores;

/// <summary>What a reviewer has said about a map.</summary>
/// <param name="Weight">How much his word counts; 0 if it came too late.</param>
/// <param name="Score">1, 3, 5, 7 or 9 for one to five stars, or from <see cref="CMapCommon.FIRST_REASON"/> on why nobody should play it.</param>
/// <param name="Difficulty">From 0 to <see cref="Hardest"/>.</param>
sealed record Verdict(int Weight, int Score, int Difficulty, string Note)
{
    const int Hardest = 4;

    public bool IsRefusal => CMapCommon.IsReason(Score);

    /// <summary>Whether one can say so at all.</summary>
    public static bool IsPossible(CMapReviewResult said) =>
        (said.score is 1 or 3 or 5 or 7 or 9 || CMapCommon.IsReason(said.score)) && said.difficulty is >= 0 and <= Hardest && (said.extraInfo ?? "").Length <= CMapCommon.REVIEW_MAX_CONTENT;

    /// <summary>What all of them together make of a map.</summary>
    /// <returns>Whether it becomes public, and what it then says of itself: its stars, or why it does not. If nobody has said anything, nothing speaks against it.</returns>
    public static (bool IsPublic, int Score, int Difficulty) Of(IReadOnlyList<Verdict> verdicts)
    {
        var (refusals, praise) = (verdicts.Where(static verdict => verdict.IsRefusal).ToList(), verdicts.Where(static verdict => !verdict.IsRefusal).ToList());
        var difficulty = Mean(verdicts, static verdict => verdict.Difficulty);
        return refusals.Count > 0 && 2 * refusals.Sum(static verdict => verdict.Weight) >= verdicts.Sum(static verdict => verdict.Weight)
            ? (false, refusals.GroupBy(static verdict => verdict.Score).MaxBy(static reason => reason.Sum(static verdict => verdict.Weight))!.Key, difficulty)
            : (true, Mean(praise, static verdict => verdict.Score), difficulty);
    }

    static int Mean(IReadOnlyList<Verdict> verdicts, Func<Verdict, int> number) =>
        verdicts.Count == 0 ? 0 : (int)MathF.Round(verdicts.Sum(verdict => verdict.Weight * number(verdict)) / (float)verdicts.Sum(static verdict => verdict.Weight), MidpointRounding.AwayFromZero);
}
