using System.Text;
using System.Text.RegularExpressions;

namespace Game.Framework.Tools;

/// <summary>Reads and writes tables whose fields are separated by commas. A line break in a field is written as \n, and only before an n a backslash is doubled.</summary>
public static partial class CsvUtil
{
    /// <summary>The rows of a file, or null if there is none.</summary>
    public static List<List<string>>? Read(string path) => File.Exists(path) ? ReadFromString(File.ReadAllText(path)) : null;

    public static List<List<string>> ReadFromString(string csvContent)
    {
        var (rows, row, field, isQuoted) = (new List<List<string>>(), new List<string>(), new StringBuilder(), false);
        for (var i = 0; i < csvContent.Length; i++)
        {
            var sign = csvContent[i];
            if (sign == '"' && isQuoted && i + 1 < csvContent.Length && csvContent[i + 1] == '"')
                field.Append(csvContent[++i]);
            else if (sign == '"')
                isQuoted = !isQuoted;
            else if (isQuoted || sign is not (',' or '\n' or '\r'))
                field.Append(sign);
            else if (sign != '\r')
                EndField(isLast: sign == '\n');
        }
        if (field.Length > 0 || row.Count > 0)
            EndField(isLast: true);
        return rows;

        void EndField(bool isLast)
        {
            row.Add(Unescape(field.ToString()));
            field.Clear();
            if (!isLast)
                return;
            rows.Add(row);
            row = [];
        }
    }

    public static string Unescape(string? field) =>
        BackslashesAndN().Replace(field ?? "", static found => new string('\\', (found.Length - 1) / 2) + (found.Length % 2 == 0 ? "\n" : "n"));

    public static string Escape(string? field)
    {
        var escaped = BackslashesBeforeN().Replace((field ?? "").Replace("\r\n", "\n").Replace('\r', '\n'), "$0$0").Replace("\n", @"\n");
        return escaped.AsSpan().ContainsAny(',', '"') ? $"\"{escaped.Replace("\"", "\"\"")}\"" : escaped;
    }

    public static void Write(string path, IEnumerable<IEnumerable<string>> table) =>
        STool.WriteTextFileFullPath(path, string.Join('\n', table.Select(row => string.Join(',', row.Select(Escape)))));

    /// <summary>Makes the file, if there is none.</summary>
    public static void AppendRow(string path, IEnumerable<string> row) => Write(path, [.. Read(path) ?? [], row]);

    /// <summary>The rows below the header by their first field; of two with the same, the later one. Empty lines do not count.</summary>
    public static Dictionary<string, List<string>> ReadKeyTable(string path)
    {
        var table = new Dictionary<string, List<string>>();
        foreach (var row in (Read(path) ?? []).Skip(1))
            if (row is not [""])
                table[row[0]] = row;
        return table;
    }

    [GeneratedRegex(@"\\+n")]
    private static partial Regex BackslashesAndN();

    /// <summary>A line break counts as an n, for it becomes one.</summary>
    [GeneratedRegex(@"\\+(?=[n\n])")]
    private static partial Regex BackslashesBeforeN();
}
