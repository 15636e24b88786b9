namespace Game.Data.Records;

/// <summary>A count of the player's week, which begins on Monday: the game server sets it to 0 with each new one.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class WeeklyAttribute : Attribute;
