namespace Game.Data.Tanks;

/// <summary>
/// What stands for the skills of a tank: the icon "skill_T50" for its first, and "skill_T50_2" for its second, each with a text of the same name that says
/// what it does in a word. Without an icon, it is a bolt or a star.
/// </summary>
public static class SkillIcon
{
    /// <param name="place">0 is the first.</param>
    public static string Of(TankType tank, int place) =>
        Resources.HasText($"icons/{KeyOf(tank, place)}") ? KeyOf(tank, place) : place == 0 ? "bolt" : "star";

    /// <summary>The key of its word.</summary>
    /// <inheritdoc cref="Of"/>
    public static string KeyOf(TankType tank, int place) => place == 0 ? $"skill_{tank}" : $"skill_{tank}_{place + 1}";
}
