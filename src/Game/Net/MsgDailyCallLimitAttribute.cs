namespace Game.Net;

/// <summary>How often a day a player may send this message.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MsgDailyCallLimitAttribute(int dailyCallLimit) : Attribute
{
    public int dailyCallLimit { get; } = dailyCallLimit;
}
