namespace Game.Garage.Settings;

/// <summary>All languages of the game, to choose one.</summary>
static class LanguageController
{
    /// <summary>The height of a row, and what is between two.</summary>
    const float Height = 40, Gap = 8;

    const int Columns = 3;

    public static UiObject Build(float width) => new("languages", size: new(width, 0))
    {
        new Grid { Cell = new((width + Gap) / Columns - Gap, Height), Gap = new(Gap), Columns = Columns, Hugs = true },
        Localization.knownLanguages.Select(LanguageCell.Build),
    };
}
