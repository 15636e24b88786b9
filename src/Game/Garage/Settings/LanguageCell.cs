namespace Game.Garage.Settings;

/// <summary>A language to choose. That of now stands out.</summary>
sealed class LanguageCell : VButton
{
    static readonly Color selected = new(1, 0.5f, 0), normal = new(0.15f, 0.15f, 0.15f, 0.39f);

    string myLanguage = "";

    public required Label text { get; init; }
    public required Graphic bg { get; init; }

    public static UiObject Build(string language)
    {
        var cell = new LanguageCell { text = new("", TextStyles.Name) { Size = 17, Shrinks = true, Align = Anchor.Centre }, bg = new Box(new() { Top = Color.White }, 10) };
        cell.InitWithLanguage(language);
        return new(language) { cell, new("back", Anchor.Fill) { cell.bg }, new("name", Anchor.Fill, size: new(-12, -8)) { cell.text } };
    }

    /// <param name="language">As the table of texts calls it.</param>
    public void InitWithLanguage(string language)
    {
        (myLanguage, text.Text) = (language, Localization.TitleOf(language));
        Paint(Localization.language);
    }

    public override void OnClick()
    {
        Localization.language = myLanguage;
        LocalDBCtrl.SetString("language", myLanguage);
        LocalDBCtrl.Save();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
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
