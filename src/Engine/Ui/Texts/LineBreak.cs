namespace Engine.Ui.Texts;

/// <summary>Knows where a line may end, and how well, in all languages of the game.</summary>
static class LineBreak
{
    const string Pauses = " ，。！？、：；）」』】》…", NeverFirst = "，。！？、：；）」』】》”’…·,.!?:;)%ー々ぁぃぅぇぉっゃゅょァィゥェォッャュョ", NeverLast = "（「『【《“‘(";

    /// <summary>Signs that make a Japanese word polite: no line ends between them and the word.</summary>
    const string Polite = "おご";

    /// <summary>Chinese and Japanese lines end between any two characters, all others at spaces. In Japanese, a word mostly begins where other signs follow hiragana.</summary>
    public static LineEnd Between(int before, int after)
    {
        if (after == ' ' || before != ' ' && (!StandsAlone(before) && !StandsAlone(after) || Has(NeverFirst, after) || Has(NeverLast, before)))
            return LineEnd.Never;
        return Has(Pauses, before) ? LineEnd.Pause
            : Has(NeverLast, after) || IsHiragana(before) && !IsHiragana(after) && !Has(Polite, before) ? LineEnd.Word
            : LineEnd.Torn;
    }

    static bool StandsAlone(int character) => character is >= 0x2E80 and < 0xAC00 or >= 0xF900 and < 0xFB00 or >= 0xFF00 and < 0xFFF0 or >= 0x20000;

    static bool IsHiragana(int character) => character is >= 0x3040 and < 0x30A0;

    static bool Has(string characters, int character) => character <= char.MaxValue && characters.Contains((char)character);
}
