namespace Game.Framework.Languages;

// How the texts come from their files. Each feature has a file of its own in one folder; together they are one table,
// whose first column is the key and whose others are the languages. One file in place of the folder will do as well.
public static partial class Localization
{
    internal const string Folder = "TankLocalization", NamesKey = "KEY";

    [ThreadStatic] static bool localizationHasBeenSet;
    [ThreadStatic] static string[]? mLanguages;
    [ThreadStatic] static string? mLanguage;

    /// <summary>The column of the player's language.</summary>
    [ThreadStatic] static int? mLanguageIndex;

    [field: ThreadStatic] static Dictionary<string, string[]> mDictionary { get => field ??= []; set; }

    /// <summary>The texts of a language that has a file of its own.</summary>
    [field: ThreadStatic] static Dictionary<string, string> mOldDictionary { get => field ??= []; set; }

    /// <summary>All texts: for each key one in each of the languages.</summary>
    public static Dictionary<string, string[]> dictionary
    {
        get
        {
            EnsureLoaded();
            return mDictionary;
        }
        set => (mDictionary, localizationHasBeenSet) = (value, true);
    }

    /// <summary>Reads everything anew, after files have changed.</summary>
    /// <returns>Whether the player's language is there again.</returns>
    public static bool Reload()
    {
        var last = mLanguage ?? StoredLanguage;
        (localizationHasBeenSet, mLanguageIndex, mLanguages) = (false, null, null);
        mDictionary.Clear();
        mOldDictionary.Clear();
        if (!LoadAndSelect(last))
            return false;
        onLanguageChanged.Tell(last);
        return true;
    }

    /// <summary>Loads the table if need be, and turns to one of its languages, or to one with a file of its own.</summary>
    public static bool LoadAndSelect(string? value) =>
        !string.IsNullOrEmpty(value) && (mDictionary.Count > 0 || LoadDictionary(value)) && (SelectLanguage(value) || mOldDictionary.Count > 0);

    /// <summary>Loads the table, or else the file that is named as the language.</summary>
    public static bool LoadDictionary(string? value)
    {
        var isFirst = !localizationHasBeenSet;
        localizationHasBeenSet = true;
        if (isFirst && LoadCSV(Gather(FilesAt(Folder))))
            return true;
        if (string.IsNullOrEmpty(value) || !Resources.HasText(value))
            return false;
        Load(value);
        return true;
    }

    /// <summary>Takes a table in the place of all texts. Its first line names the languages.</summary>
    public static bool LoadCSV(string table)
    {
        var reader = new ByteReader(table);
        if (reader.ReadCSV() is not { Count: > 1 } header)
            return false;
        mLanguages = [.. header.Skip(1)];
        mDictionary.Clear();
        AddCSV([NamesKey, .. mLanguages]);
        while (reader.ReadCSV() is { } record)
            AddCSV(record);
        return true;
    }

    /// <summary>Adds a row: the key and its text in each language. One that lacks a text is left out.</summary>
    public static void AddCSV(IReadOnlyList<string> values)
    {
        if (values.Count < 2 || values.Contains(""))
            return;
        if (!mDictionary.TryAdd(values[0], [.. values.Skip(1)]))
            DLogError.L(() => $"Unable to add '{values[0]}' to the Localization dictionary.\nIt is there already.");
    }

    /// <summary>Turns to a language of the table, and all texts on the screen follow. One that is not there changes nothing.</summary>
    public static bool SelectLanguage(string language)
    {
        if (!mDictionary.TryGetValue(NamesKey, out var names) || Array.IndexOf(names, language) is var column && column < 0)
            return false;
        mOldDictionary.Clear();
        mLanguageIndex = column;
        Speak(language);
        return true;
    }

    /// <summary>Takes the texts of one language from a file of lines "key = text".</summary>
    /// <param name="path">Its name is that of the language.</param>
    public static void Load(string path) => Set(Path.GetFileName(path), new ByteReader(Resources.ReadText(path)).ReadDictionary());

    /// <summary>Takes the texts of one language, and all texts on the screen follow.</summary>
    public static void Set(string languageName, Dictionary<string, string> dictionary)
    {
        (mOldDictionary, mLanguages, mLanguageIndex) = (dictionary, [languageName], null);
        Speak(languageName);
    }

    static void Speak(string language)
    {
        var isFirst = mLanguage == null;
        mLanguage = language;
        Preferences.SetString(StoredName, language);
        Wording.Language = CodeOf(language); // also lets labels look up their words again
        foreach (var text in isFirst ? [] : Scene.FindAll<UILocalize>())
            if (text.IsActive)
                text.OnLocalize();
    }

    static void EnsureLoaded()
    {
        if (localizationHasBeenSet)
            return;
        if (!LoadAndSelect(StoredLanguage) && mLanguages is [var first, ..] && !SelectLanguage(DefaultLanguage))
            SelectLanguage(first);
    }

    /// <summary>The file of that name; if there is none, those in the folder.</summary>
    internal static IEnumerable<string> FilesAt(string path) => Resources.HasText(path) ? [path] : Resources.TextsIn(path);

    /// <summary>Puts files below each other, with one line of languages.</summary>
    static string Gather(IEnumerable<string> files) => string.Join('\n', files.Select(Resources.ReadText)
        .Select((table, index) => index == 0 ? table : table[(table.IndexOf('\n') + 1)..]));

    /// <summary>How labels come to their texts, and checks to all languages.</summary>
    sealed class Translator : ITranslator
    {
        public string Find(string key) => Get(key);
        public IReadOnlyList<string> Languages => knownLanguages;
        public void Turn(string language) => Localization.language = language;
    }
}
