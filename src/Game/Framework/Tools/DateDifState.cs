namespace Game.Framework.Tools;

/// <summary>What has begun since a date.</summary>
public enum DateDifState
{
    None,
    NewDay,
    NewMonth,
}
