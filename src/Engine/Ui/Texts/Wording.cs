namespace Engine.Ui.Texts;

/// <summary>Where labels get their words from: the game's <see cref="ITranslator"/>.</summary>
public static class Wording
{
    /// <summary>The text for a key, in the player's language. In a game without translations, the key itself.</summary>
    [field: ThreadStatic]
    public static Func<string, string> Find
    {
        get => field ??= Translator is { } translator ? translator.Find : static key => key;
        set
        {
            field = value;
            Edition++;
        }
    }

    /// <summary>The player's language, for the right shapes of characters: en, zh-Hans, zh-Hant, ja, ko or vi.</summary>
    [field: ThreadStatic] public static string Language { get => field ??= "en"; set { field = value; Edition++; } }

    /// <summary>The languages that this machine has no letters for: do not offer them.</summary>
    [field: ThreadStatic] public static IReadOnlyList<string> Unreadable { get => field ??= []; set; }

    /// <summary>Changes whenever labels have to look their words up again.</summary>
    [field: ThreadStatic] public static int Edition { get; private set; }

    /// <summary>Lets all labels look up their words again, after the texts behind <see cref="Find"/> have changed.</summary>
    public static void Refresh() => Edition++;

    /// <summary>The game's own, or null if it has no translations.</summary>
    internal static ITranslator? Translator =>
        Application.Current.Content.SelectMany(assembly => assembly.GetTypes()).FirstOrDefault(type => type.IsClass && type.IsAssignableTo(typeof(ITranslator))) is { } type
            ? (ITranslator)Activator.CreateInstance(type, nonPublic: true)! : null;
}
