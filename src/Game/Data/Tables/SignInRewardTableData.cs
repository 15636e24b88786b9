namespace Game.Data.Tables;

/// <summary>The gift for signing in, by day of the month from 0.</summary>
public sealed class SignInRewardTableData
{
    public int id { get; init; }
    /// <summary>"currency", "tank", "shell" or "gift_box".</summary>
    public string? get_type { get; init; }
    /// <summary>What it is, by the name of its <see cref="CurrencyType"/>, <see cref="TankType"/> and so on.</summary>
    public string? content { get; init; }
    public int count { get; init; }
}
