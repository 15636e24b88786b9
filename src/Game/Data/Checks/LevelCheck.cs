namespace Game.Data.Checks;

/// <summary>Whether players can come to each level that is built.</summary>
sealed class LevelCheck : ContentCheck
{
    public override IEnumerable<string> Faults() =>
        from chapter in Campaign.Chapters
        let levels = Campaign.LevelsIn(chapter)
        where levels != LevelSign.PerChapter
        select $"Chapter {chapter} has {levels} levels, not {LevelSign.PerChapter}: a player's account has a sign for each of so many.";
}
