namespace Game.Data;

/// <content>What follows from the series of a tank.</content>
public static partial class Config
{
    /// <summary>How many properties of a tank can be improved, apart from its level. The T series has one skill, skill tanks have two.</summary>
    public static int TankPropertyCount(int tankType) => tankType switch
    {
        <= 1000 => 4,
        <= 2000 => 5,
        _ => 6,
    };
}
