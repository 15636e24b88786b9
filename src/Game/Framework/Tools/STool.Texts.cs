using System.Text;

namespace Game.Framework.Tools;

/// <content>Texts and their bytes, in UTF-8.</content>
public static partial class STool
{
    /// <summary>The bytes of an int and of a ushort in a message.</summary>
    public const int int32Size = 4, ushortSize = 2;

    public static string ThreadID => $"线程ID：{Environment.CurrentManagedThreadId}";

    public static byte[] StringToBytes(string str) => Encoding.UTF8.GetBytes(str);
    public static string BytesToString(byte[] bytes) => Encoding.UTF8.GetString(bytes);
    public static JsonValue BytesToJson(byte[] bytes) => JsonValue.Parse(BytesToString(bytes));

    /// <summary>Appends words with blanks between them.</summary>
    public static string AddArrStrings(string? s, params IEnumerable<string> contents) => contents.Aggregate(s ?? "", (text, word) => Joined(text, " ", word));

    /// <summary>Appends a line.</summary>
    public static string AddValue(string? s, string v) => Joined(s, "\n", v);

    /// <summary>Appends a line, with the line break of Windows.</summary>
    public static string AddValueWin(string? s, string v) => Joined(s, "\r\n", v);

    /// <summary>Frames a text in the log.</summary>
    public static string SurroundWith(string s, string content) => $"----{content}----\n{s}\n----{content}结束----";

    /// <summary>The address in "address:port", or nothing if there is no port.</summary>
    public static string GetIP(string s) => s[..Math.Max(0, s.IndexOf(':'))];

    /// <summary>The port in "address:port", or 0.</summary>
    public static int GetPort(string s) => int.TryParse(s.AsSpan(s.IndexOf(':') + 1), out var port) ? port : 0;

    public static string ConnectStringBy(IReadOnlyList<string> strs, string connectStr) =>
        strs.Count > 0 ? string.Join(connectStr, strs) : throw new ArgumentOutOfRangeException(nameof(strs), "There is nothing to connect.");

    /// <summary>Without its last line break, if it ends with one.</summary>
    public static string? StringRemoveLastEnter(string? str) => str is [.. var rest, '\n'] ? rest : str;

    public static string NoticeFileName(string language) => $"Notice//Notice_{language}.txt";

    static string Joined(string? s, string between, string v) => string.IsNullOrEmpty(s) ? v : s + between + v;
}
