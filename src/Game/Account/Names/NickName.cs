using System.Globalization;
using System.Text;

namespace Game.Account.Names;

/// <summary>What a player may be called, wherever others read it.</summary>
public static class NickName
{
    /// <summary>Letters of all languages with their marks, and a few signs that no text on the screen takes for more than they are.</summary>
    public static bool IsSafe(string name) => name.Length > 0 && name.EnumerateRunes().All(IsSafe);

    static bool IsSafe(Rune sign) => Rune.IsLetterOrDigit(sign) || sign.Value is ' ' or '_' or '-' or '.'
        || Rune.GetUnicodeCategory(sign) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark;
}
