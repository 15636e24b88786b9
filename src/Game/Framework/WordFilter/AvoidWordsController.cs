using System.Text;

namespace Game.Framework.WordFilter;

/// <summary>Looks for forbidden words and emojis in what a player wants others to read.</summary>
public sealed class AvoidWordsController
{
    /// <summary>Words in small letters and without blanks, with '、' between them.</summary>
    internal const string ListPath = "1Data/AvoidWords";
    internal const char Separator = '、';

    readonly Node rootNode = new();

    AvoidWordsController()
    {
        var words = Resources.ReadText(ListPath).Split(Separator);
        foreach (var word in words)
            AddWord(word);
        DLogModule.L(() => $"屏蔽词库模块已加载，共计{words.Length}个字符");
    }

    [field: ThreadStatic] public static AvoidWordsController Singleton => field ??= new();

    public void AddWord(string? word)
    {
        if (!string.IsNullOrEmpty(word) && word != " ")
            rootNode.Add(word.ToLowerInvariant());
    }

    /// <summary>Whether a text may be sent. Blanks and capitals hide nothing.</summary>
    /// <param name="outStr">Why not: the text in small letters without blanks, with a star for each forbidden letter, or "no emoji".</param>
    public bool CheckStringIsLegal(string? origionStr, out string outStr)
    {
        var text = string.Concat((origionStr ?? "").ToLowerInvariant().Where(static sign => !char.IsWhiteSpace(sign)));
        outStr = "";
        if (text == "")
            return false;
        if (EmojiDetector.ContainsEmoji(text))
        {
            outStr = "no emoji";
            return false;
        }
        var isLegal = rootNode.IfLegal(text);
        outStr = isLegal ? "" : Mask(text);
        if (origionStr![^1] is not (' ' or '\t'))
            return isLegal;
        outStr = (isLegal ? origionStr[..^1] : outStr) + "*"; // a text must not end with a blank
        return false;
    }

    /// <summary>Writes all words to the console, for developers.</summary>
    public void PrintAllNodes()
    {
        foreach (var word in rootNode.Words())
            Console.WriteLine(word);
    }

    string Mask(string text)
    {
        var masked = new StringBuilder();
        for (var i = 0; i < text.Length; i++)
            if (rootNode.Match(text.AsSpan(i)) is > 0 and var length)
            {
                masked.Append('*', length);
                i += length - 1;
            }
            else
            {
                masked.Append(text[i]);
            }
        return masked.ToString();
    }
}
