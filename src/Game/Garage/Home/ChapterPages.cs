using Game.Data.Scenes;
using Game.Garage.Home.House;

namespace Game.Garage.Home;

/// <summary>
/// Shows the levels of one chapter at a time, at first of that from which the player comes, or in which he has something to win. A page is made when he first
/// opens it.
/// </summary>
sealed class ChapterPages : VComponent
{
    readonly Dictionary<TankType, UiObject> pages = [];
    TankType current;

    /// <summary>Makes the page of a chapter.</summary>
    public required Func<TankType, UiObject> Make { get; init; }

    public required DollsHouse House { get; init; }

    /// <summary>Where the chapter's name goes.</summary>
    public required Label Title { get; init; }

    /// <summary>The card that the player should press, on the open page.</summary>
    public UiObject? NextLevel =>
        pages.GetValueOrDefault(current)?.Find(Campaign.Next is var (chapter, level) && chapter == current ? $"{level}" : "0") as UiObject;

    /// <param name="way">1 for the next chapter, -1 for the one before.</param>
    public void Turn(int way)
    {
        var chapters = Campaign.Chapters;
        Open(chapters[(chapters.ToList().IndexOf(current) + way + chapters.Count) % chapters.Count]);
    }

    /// <summary>Opens the levels of a chapter. If it has none yet, he reads that.</summary>
    public void Open(TankType chapter)
    {
        if (!Campaign.Chapters.Contains(chapter))
        {
            House.Rattle(chapter);
            Toast.Show(Localization.Get("room_under_sheets"));
            return;
        }
        current = chapter;
        if (!pages.ContainsKey(chapter))
            pages[chapter] = ((UiObject)Object).Add(Make(chapter));
        foreach (var (other, page) in pages)
            page.SetActive(other == chapter);
        House.Choose(chapter);
        Title.Text = Localization.Get("chapter_title", $"{chapter:D}", Localization.Get(RoomKey.KeyOf(chapter)));
    }

    protected override void OnEnable()
    {
        House.Open(true);
        if (Campaign.Chapters.Count > 0)
            Open(TankBaseSceneController.WaitChapter ?? Campaign.Next?.Chapter ?? (pages.Count > 0 ? current : Campaign.Chapters[^1]));
        TankBaseSceneController.WaitChapter = null;
    }

    protected override void OnDisable() => House.Open(false);
}
