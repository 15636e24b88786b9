namespace Game.Garage.Start;

/// <summary>Lets a new player read what his machine speaks. Whoever has chosen a language keeps it.</summary>
public static class FirstLanguage
{
    const string Usual = "English";

    public static void Settle(Language device)
    {
        if (!Localization.IsChosen)
            Localization.language = NameOf(device) is var name && Localization.knownLanguages.Contains(name) ? name : Usual;
    }

    static string NameOf(Language device) => device switch
    {
        Language.SimplifiedChinese => "中文",
        Language.TraditionalChinese => "繁體中文",
        Language.Japanese => "日本語",
        Language.Korean => "한국어",
        Language.Vietnamese => "Tiếng việt nam",
        _ => Usual,
    };
}
