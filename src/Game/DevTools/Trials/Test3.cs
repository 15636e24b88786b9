using System.Text;
using System.Text.RegularExpressions;

namespace Game.DevTools.Trials;

/// <summary>Looks for faults in a table of texts: cells that nobody has translated, and placeholders that the languages do not share.</summary>
sealed partial class Test3 : Component
{
    /// <summary>What a service that writes texts answers.</summary>
    const string Answer = """{"id":"sample","choices":[{"index":0,"message":{"role":"assistant","content":"A tank with a key on its back."}}]}""";

    /// <summary>As CSV: a key, then a column for each language.</summary>
    public required string textAsset { get; init; }

    List<List<string>> Rows => CsvUtil.ReadFromString(textAsset);

    public void CheckUnTranslatedFile()
    {
        var count = 0;
        foreach (var row in Rows)
        {
            var report = new StringBuilder();
            for (var i = 1; i < row.Count; i++)
                if (row[i] == "n")
                {
                    report.AppendLine($"行 {row[0]} 列 {i} 可能未翻译，内容：{row[i]}");
                    count++;
                }
            Tell(report);
        }
        Log.Info($"总共有 {count} 个可能未翻译的内容。");
    }

    /// <summary>Writes down what each text would be with numbers in place of names.</summary>
    public void Replace()
    {
        foreach (var row in Rows)
        {
            var (report, before) = (new StringBuilder(), 0);
            for (var i = 1; i < row.Count; i++)
            {
                var count = ReplaceNamedPlaceholders(row[i], out var result);
                if (count == 0)
                    continue;
                if (before != 0 && before != count)
                    Log.Error($"行 {row[0]} 列 {i} 替换了 {count} 个占位符，之前替换了 {before} 个，占位符数量不一致！");
                report.AppendLine($"需要替换的字符串：{row[i]} 替换后：{result}");
                before = count;
            }
            Tell(report);
        }
    }

    /// <summary>Numbers the placeholders that have names, in the order in which they come first.</summary>
    /// <returns>How many there are.</returns>
    public static int ReplaceNamedPlaceholders(string input, out string result)
    {
        var names = new List<string>();
        result = Placeholder().Replace(input, found =>
        {
            var name = found.Groups[1].Value;
            if (name.All(char.IsAsciiDigit))
                return found.Value;
            if (!names.Contains(name))
                names.Add(name);
            return $"{{{names.IndexOf(name)}}}";
        });
        return names.Count;
    }

    protected override void OnStart() => Log.Info($"{JsonValue.Parse(Answer)["choices"]![0]["message"]!["content"]}");

    static void Tell(StringBuilder report)
    {
        if (report.Length > 0)
            Log.Info($"{report}");
    }

    [GeneratedRegex(@"\{([^}]*)\}")]
    private static partial Regex Placeholder();
}
