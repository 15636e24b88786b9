namespace Game.Data.Tanks;

/// <summary>What stands for the skills of a tank: the icon "skill_T50" for its first, and "skill_T50_2" for its second. Without one, it is a bolt or a star.</summary>
public static class SkillIcon
{
    /// <param name="place">0 is the first.</param>
    public static string Of(TankType tank, int place)
    {
        var own = place == 0 ? $"skill_{tank}" : $"skill_{tank}_{place + 1}";
        return Resources.HasText($"icons/{own}") ? own : place == 0 ? "bolt" : "star";
    }
}
