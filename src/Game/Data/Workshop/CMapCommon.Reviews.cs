namespace Game.Data.Workshop;

/// <content>What is said about a map: how hard it is, and why it is refused. Such a reason takes the place of its score.</content>
public static partial class CMapCommon
{
    public const int FIRST_REASON = 10;

    /// <summary>How hard a map is, from 0, by the keys of their texts.</summary>
    public static readonly IReadOnlyList<string> Difficulties = ["difficulty_easy", "difficulty_medium", "difficulty_hard", "difficulty_harder", "difficulty_extreme"];

    /// <summary>From <see cref="FIRST_REASON"/> on, by the keys of their texts.</summary>
    public static readonly IReadOnlyList<string> RejectReasons =
    [
        "politically_sensitive_content", "pornographic_or_vulgar_content", "flaming_personal_attacks", "harmful_to_minors",
        "involves_advertising", "plagiarism_or_infringement", "map_mechanics_complex_or_simple", "map_difficult_or_unpassable",
    ];

    public static bool IsReason(int score) => score >= FIRST_REASON && score < FIRST_REASON + RejectReasons.Count;

    /// <summary>In the player's language. Empty if the score is no such reason.</summary>
    public static string RejectReasonOf(int score) => RejectReasons.ElementAtOrDefault(score - FIRST_REASON) is { } key ? Localization.Get(key) : "";
}
