/*
 * One chip in the grid of languages: a press makes its language the current one and saves it on
 * this device. The cells don't know each other; each listens to onLanguageChanged while enabled
 * and compares the new language with its own.
 */
namespace Game.Garage.Settings;

/// <summary>A language to choose. That of now stands out.</summary>
sealed class LanguageCell : VButton
{
    public static readonly Color selected = new(1, 0.5f, 0);

    static readonly Color normal = new(0.15f, 0.15f, 0.15f, 0.39f);

    string myLanguage = "";

    public required Label text { get; init; }
    public required Graphic bg { get; init; }

    public static UiObject Build(string language)
    {
        var cell = new LanguageCell { text = new("", TextStyles.Caption) { Size = 17 }, bg = SettingRows.Chosen() };
        cell.InitWithLanguage(language);
        return SettingRows.Chip(language, cell, cell.bg, cell.text);
    }

    /// <param name="language">As the table of texts calls it.</param>
    public void InitWithLanguage(string language)
    {
        (myLanguage, text.Text) = (language, Localization.TitleOf(language));
        Paint(Localization.language);
    }

    public override void OnClick()
    {
        // Paints nothing itself: the old cell and the new one change colour through
        // onLanguageChanged.
        Localization.language = myLanguage;
        LocalDBCtrl.SetString("language", myLanguage);
        LocalDBCtrl.Save();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // A disabled cell hears of no change, so it catches up here before it listens again.
        Paint(Localization.language);
        Localization.onLanguageChanged += Paint;
    }

    protected override void OnDisable()
    {
        Localization.onLanguageChanged -= Paint;
        base.OnDisable();
    }

    void Paint(string now) => bg.Color = myLanguage == now ? selected : normal;
}
