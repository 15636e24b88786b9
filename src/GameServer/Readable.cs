using System.Globalization;
using System.Text;

namespace GameServer;

/// <summary>What players write for each other has to be seen as it is.</summary>
static class Readable
{
    /// <summary>Signs that nobody sees could turn the words around, or break the line.</summary>
    public static bool Is(string text) => text.Length > 0 && text.EnumerateRunes().All(IsSeen);

    /// <summary>The text with a star for each sign that nobody sees.</summary>
    public static string Mask(string text) => string.Concat(text.EnumerateRunes().Select(static sign => IsSeen(sign) ? $"{sign}" : "*"));

    static bool IsSeen(Rune sign) => sign != Rune.ReplacementChar
        && Rune.GetUnicodeCategory(sign) is not (UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator
            or UnicodeCategory.ParagraphSeparator or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned);
}
