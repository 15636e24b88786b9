namespace Game.Combat.Buffs;

public static class BuffLimits
{
    /// <param name="positive">Whether the buff is good for who gets it.</param>
    public static bool Allows(this BuffLimitType limit, bool positive) =>
        limit == BuffLimitType.NoLimit || limit == (positive ? BuffLimitType.OnlyPositive : BuffLimitType.OnlyNegative);
}
