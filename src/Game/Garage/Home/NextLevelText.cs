namespace Game.Garage.Home;

/// <summary>Names the level that the player has to win next, on the label beside it.</summary>
sealed class NextLevelText : VComponent
{
    protected override void OnEnable() => Object.Get<Label>().Text =
        Campaign.Next is var (chapter, level) ? Campaign.TitleOf(chapter, level) : "";
}
