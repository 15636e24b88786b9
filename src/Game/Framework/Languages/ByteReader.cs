using System.Text;

namespace Game.Framework.Languages;

/// <summary>Reads texts line by line: tables of comma-separated fields, and lists of "key = value".</summary>
public sealed class ByteReader(string text)
{
    readonly List<string> record = [];
    int offset;

    public ByteReader(byte[] bytes) : this(Encoding.UTF8.GetString(bytes)) { }

    public bool canRead => offset < text.Length;

    public static ByteReader Open(string path) => new(File.ReadAllBytes(path));

    /// <summary>The next line, or null at the end.</summary>
    /// <param name="skipEmptyLines">Whether it also skips tabs and the like before the text.</param>
    public string? ReadLine(bool skipEmptyLines = true)
    {
        while (skipEmptyLines && canRead && text[offset] < ' ')
            offset++;
        if (!canRead)
            return null;
        var length = text.AsSpan(offset).IndexOfAny('\r', '\n');
        var end = length < 0 ? text.Length : offset + length;
        var line = text[offset..end];
        offset = end + 1;
        return line;
    }

    /// <summary>All entries that are left. Lines that begin with "//" are remarks, and of a key that comes twice the later text counts.</summary>
    public Dictionary<string, string> ReadDictionary()
    {
        var entries = new Dictionary<string, string>();
        while (ReadLine() is { } line)
            if (!line.StartsWith("//", StringComparison.Ordinal) && line.Split('=', 2) is [{ Length: > 0 } key, { Length: > 0 } value])
                entries[key.Trim()] = WithBreaks(value.Trim());
        return entries;
    }

    /// <summary>
    /// The fields of the next record, or null at the end. A field with commas, quotes or line breaks stands in quotes, and each quote in it is doubled.
    /// The list is used again for the next record.
    /// </summary>
    public IReadOnlyList<string>? ReadCSV()
    {
        record.Clear();
        if (ReadLine() is not { } line)
            return null;
        line = WithBreaks(line);
        for (var start = 0; start < line.Length;)
            if (line[start] == '"')
            {
                if (!CloseQuote(ref line, start, out var quote))
                    return null;
                record.Add(line[(start + 1)..quote].Replace("\"\"", "\""));
                start = quote + 1 < line.Length && line[quote + 1] == ',' ? quote + 2 : quote + 1;
            }
            else
            {
                var comma = line.IndexOf(',', start);
                var end = comma < 0 ? line.Length : comma;
                record.Add(line[start..end]);
                start = end + 1;
            }
        return record;
    }

    /// <summary>Finds the end of a field in quotes, and takes in more lines as long as it is not there.</summary>
    bool CloseQuote(ref string line, int open, out int quote)
    {
        for (var from = open + 1; ; from = quote + 2)
        {
            while ((quote = line.IndexOf('"', from)) < 0)
            {
                if (ReadLine(skipEmptyLines: false) is not { } more)
                    return false;
                line += "\n" + WithBreaks(more);
            }
            if (quote + 1 == line.Length || line[quote + 1] != '"')
                return true;
        }
    }

    static string WithBreaks(string line) => line.Replace("\\n", "\n");
}
