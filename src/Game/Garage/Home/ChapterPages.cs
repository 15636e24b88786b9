namespace Game.Garage.Home;

/// <summary>Shows one chapter at a time, at first the one in which the player has something to win.</summary>
sealed class ChapterPages : VComponent
{
    int index;

    /// <summary>As in <see cref="Campaign.Chapters"/>.</summary>
    public required UiObject[] Pages { get; init; }

    /// <summary>Where the chapter's name goes.</summary>
    public required Label Title { get; init; }

    /// <summary>The card that the player should press, on the open page.</summary>
    public UiObject? NextLevel => Campaign.Next is var (chapter, level) && Campaign.Chapters[index] == chapter
        ? Pages[index].Find($"{level}") as UiObject : Pages.ElementAtOrDefault(index)?.Find("0") as UiObject;

    /// <param name="way">1 for the next chapter, -1 for the one before.</param>
    public void Turn(int way) => Open((index + way + Pages.Length) % Pages.Length);

    protected override void OnEnable()
    {
        if (Pages.Length > 0)
            Open(Campaign.Next is var (chapter, _) ? Campaign.Chapters.ToList().IndexOf(chapter) : index);
    }

    void Open(int page)
    {
        index = page;
        for (var i = 0; i < Pages.Length; i++)
            Pages[i].SetActive(i == page);
        var chapter = Campaign.Chapters[page];
        Title.Text = Localization.Get("chapter_title", $"{chapter:D}", Localization.Get($"{chapter}"));
    }
}
