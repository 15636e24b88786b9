namespace Game.Garage.Home;

/// <summary>Names the level that the player has to win next, on the label beside it. If there is none, it leaves its room to the others of its column.</summary>
sealed class NextLevelText : VComponent
{
    public const float Height = 24;

    protected override void OnEnable()
    {
        var next = Campaign.Next;
        Object.Get<Label>().Text = next is var (chapter, level) ? Campaign.TitleOf(chapter, level) : "";
        ((UiObject)Object).Height = next == null ? 0 : Height;
    }
}
