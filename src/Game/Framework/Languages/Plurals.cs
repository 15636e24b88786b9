using System.Text.RegularExpressions;

namespace Game.Framework.Languages;

/// <summary>Chooses the ending of words that may be one or many: "1 cube(s)" becomes "1 cube", and "cube(s)" alone "cubes".</summary>
public static partial class Plurals
{
    const string Open = "(s)";

    public static string Settle(string text) => text.Contains(Open, StringComparison.Ordinal)
        ? One().Replace(text, "$1").Replace(Open, "s", StringComparison.Ordinal)
        : text;

    /// <summary>For a word without its number: the ending that so many ask for.</summary>
    public static string Settle(string word, int count) => count == 1 ? word.Replace(Open, "", StringComparison.Ordinal) : Settle(word);

    /// <summary>A one, the words behind it, and the ending that they don't need. Another number between them would be theirs.</summary>
    [GeneratedRegex("""((?<![\w.,])1(?: (?!\d)\w+)+)\(s\)""")]
    private static partial Regex One();
}
