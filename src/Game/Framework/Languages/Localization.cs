using System.Globalization;

namespace Game.Framework.Languages;

/// <summary>
/// The texts that the player sees, in his language. Labels know their keys: <c>new Label { Key = "coin" }</c>. Everybody else asks <see cref="Get(string)"/>.
/// </summary>
public static partial class Localization
{
    const string StoredName = "Language", DefaultLanguage = "English";

    /// <summary>The player reads another language now, by its name in the table.</summary>
    [field: ThreadStatic] public static event Action<string>? onLanguageChanged;

    /// <summary>The name of the player's language in the table. One that the table does not have changes nothing.</summary>
    public static string language
    {
        get
        {
            EnsureLoaded();
            return mLanguage ?? StoredLanguage;
        }
        set
        {
            if (value != language && LoadAndSelect(value))
                onLanguageChanged.Tell(value);
        }
    }

    /// <summary>The languages to choose from, in the order of the table. Those that this machine has no letters for are left out.</summary>
    public static IReadOnlyList<string> knownLanguages
    {
        get
        {
            EnsureLoaded();
            return [.. (mLanguages ?? []).Where(name => !Wording.Unreadable.Contains(CodeOf(name)))];
        }
    }

    public static bool isActive => true;

    /// <summary>Whether this device has a language already.</summary>
    public static bool IsChosen => Preferences.GetString(StoredName).Length > 0;

    static string StoredLanguage => Preferences.GetString(StoredName) is { Length: > 0 } stored ? stored : DefaultLanguage;

    /// <summary>The text for a key. A key without a text stands for itself.</summary>
    public static string Get([TextKey] string key) => Plurals.Settle(Countable(key));

    /// <summary>A word to be put behind its number in another text, which then chooses its ending: "Cube(s)".</summary>
    public static string Countable([TextKey] string key)
    {
        EnsureLoaded();
        if (mLanguageIndex is { } column && mDictionary.TryGetValue(key, out var texts))
            return column < texts.Length ? texts[column] : key;
        return mOldDictionary.GetValueOrDefault(key, key);
    }

    /// <summary>The text for a key, with values in the places that it marks by {0}, {1} and so on.</summary>
    public static string Get([TextKey] string key, params object?[] values) =>
        Plurals.Settle(KoreanParticles.Settle(string.Format(CultureInfo.InvariantCulture, Countable(key), values)));

    /// <summary>So many of a thing: "300 Coins". Between the two there is a space, in languages that have any. Without a number, only the word.</summary>
    public static string Amount(int count, [TextKey] string key) =>
        count <= 0 ? Get(key) : Countable(key) is var word && word.Length > 0 && word[0] < 0x2000 ? Plurals.Settle($"{count} {word}") : $"{count}{word}";

    /// <summary>The word for so many of a thing, when their number stands elsewhere: "Coin" for 1, "Coins" for 300.</summary>
    public static string Word(int count, [TextKey] string key) => Plurals.Settle(Countable(key), count);

    /// <inheritdoc cref="Get(string)"/>
    public static string Localize([TextKey] string key) => Get(key);

    /// <summary>Whether there is a text for a key in the player's language.</summary>
    public static bool HasKey(string key)
    {
        EnsureLoaded();
        return mLanguageIndex is { } column && mDictionary.TryGetValue(key, out var texts) ? column < texts.Length : mOldDictionary.ContainsKey(key);
    }

    /// <summary>Whether there is a text for a key, or one for phones alone.</summary>
    public static bool Exists(string key)
    {
        EnsureLoaded();
        return new[] { key + " Mobile", key }.Any(name => mDictionary.ContainsKey(name) || mOldDictionary.ContainsKey(name));
    }

    /// <summary>Lists every character that each language uses, for whoever makes a font.</summary>
    public static void GetDummyTextOfAllLanguage()
    {
        EnsureLoaded();
        DLog.L(() => string.Concat(mLanguages ?? []));
        for (var column = 0; column < mLanguages?.Length; column++)
            DLog.L(() => string.Concat(mDictionary.Values.SelectMany(texts => texts.ElementAtOrDefault(column) ?? "").Distinct()));
    }

    /// <summary>What players read in a list of languages: its name in the table, unless its speakers write that otherwise.</summary>
    public static string TitleOf(string language) => language == "Tiếng việt nam" ? "Tiếng Việt" : language;

    static string CodeOf(string name) => name switch
    {
        "中文" => "zh-Hans",
        "繁體中文" => "zh-Hant",
        "日本語" => "ja",
        "한국어" => "ko",
        "Tiếng việt nam" => "vi",
        _ => "en",
    };
}
