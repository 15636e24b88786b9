namespace Game.Data;

/// <summary>
/// How far a player is with a level. <see cref="PlayerDataClass.e1_levels"/> and its like have one for each level of a chapter: a higher one has all that
/// lower ones have.
/// </summary>
public static class LevelSign
{
    public const char Locked = '0', Open = '1', Won = '2', WonWithCube = '3';

    /// <summary>How many there are of a chapter, in every account. A level without one would stay locked.</summary>
    public const int PerChapter = 5;

    /// <summary>Where the player's record has those of a chapter.</summary>
    public static string ColumnOf(TankType chapter) => $"e{chapter:D}_levels";
}
