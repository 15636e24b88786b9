namespace Engine.Ui.Texts;

/// <summary>Knows where a line may end, in all languages of the game.</summary>
static class LineBreak
{
    const string Pauses = " ，。！？、：；）」』】》…", NeverFirst = "，。！？、：；）」』】》”’…·,.!?:;)%ー々っゃゅょッャュョ", NeverLast = "（「『【《“‘(";

    /// <summary>Chinese and Japanese lines end between any two characters, all others at spaces.</summary>
    public static bool IsAllowed(int before, int after)
    {
        if (after == ' ')
            return false;
        return before == ' ' || (StandsAlone(before) || StandsAlone(after)) && !Has(NeverFirst, after) && !Has(NeverLast, before);
    }

    /// <summary>Whether a line that ends behind this character ends no word.</summary>
    public static bool IsPause(int before) => Has(Pauses, before);

    static bool StandsAlone(int character) => character is >= 0x2E80 and < 0xAC00 or >= 0xF900 and < 0xFB00 or >= 0xFF00 and < 0xFFF0 or >= 0x20000;

    static bool Has(string characters, int character) => character <= char.MaxValue && characters.Contains((char)character);
}
