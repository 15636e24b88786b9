/*
 * Compares the text tables with each other and then with the code. ReadTable fills the dictionary
 * of keys, and ReadCode looks up in it what KeyReader finds, so the tables must come first. Faults
 * keeps that order, since Concat begins its second part only when the first is used up. The
 * methods are iterators: nothing is checked or remembered until their results are enumerated.
 */
using System.Reflection;
using System.Text.RegularExpressions;

namespace Game.Framework.Languages;

/// <summary>Finds texts that lack a language, and keys in the code that lack a text.</summary>
sealed partial class TextCheck : ContentCheck
{
    /// <summary>
    /// Places holds the sorted numbers of the values that the first language wants, such as "0 1".
    /// </summary>
    readonly Dictionary<string, (string File, string Places)> texts = [];
    /// <summary>
    /// Taken from the first table read; later ones are measured by it.
    /// </summary>
    string[]? columns;

    public override IEnumerable<string> Faults() =>
        Localization.FilesAt(Localization.Folder).SelectMany(path => ReadTable(path, Resources.ReadText(path))).Concat(ReadCode(typeof(TextCheck).Assembly));

    public IEnumerable<string> ReadTable(string file, string table)
    {
        if (table.Contains('\r'))
            yield return $"{file}: lines end with CR LF; line breaks within texts would be doubled.";
        var reader = new ByteReader(table);
        string[] header = [.. reader.ReadCSV() ?? []];
        columns ??= header;
        if (!header.SequenceEqual(columns))
            yield return $"{file}: the first line is not \"{string.Join(',', columns)}\", as in the other files.";
        while (reader.ReadCSV() is { } row)
            foreach (var fault in ReadRow(file, row))
                yield return fault;
    }

    public IEnumerable<string> ReadCode(Assembly assembly)
    {
        // The last of the sorted places is the highest. "0 1" ends in 1, so one value is too few
        // and two are enough.
        foreach (var use in KeyReader.In(assembly))
            if (!texts.TryGetValue(use.Key, out var text))
                yield return $"{use.Place}: there is no text \"{use.Key}\" in {Localization.Folder}.";
            else if (text.Places.Length > 0 && int.Parse(text.Places.Split(' ')[^1]) >= use.Values)
                yield return $"{use.Place}: the text \"{use.Key}\" in {text.File} has places for more than {use.Values} values. Give them to Localization.Get.";
        // The constants must be strings, or the cast throws.
        foreach (var type in assembly.GetTypes().Where(type => type.IsDefined(typeof(TextKeyAttribute))))
            foreach (var field in type.GetFields().Where(field => field.IsLiteral && !texts.ContainsKey((string)field.GetRawConstantValue()!)))
                yield return $"{type}.{field.Name}: there is no text \"{field.GetRawConstantValue()}\" in {Localization.Folder}.";
    }

    IEnumerable<string> ReadRow(string file, IReadOnlyList<string> row)
    {
        var key = row[0];
        if (row.Count != columns!.Length)
            yield return $"{file}, {key}: {row.Count} fields instead of {columns.Length}. A text with a comma needs quotes around it.";
        // Stops at the shorter of row and header, so a row of wrong length is still checked as far
        // as it goes.
        for (var i = 0; i < row.Count && i < columns.Length; i++)
            if (string.IsNullOrWhiteSpace(row[i]))
                yield return $"{file}, {key}, {columns[i]}: is empty.";
            else if (i > 0 && PlacesIn(row[i]) != PlacesIn(row[1]))
                yield return $"{file}, {key}, {columns[i]}: has places for other values than {columns[1]}.";
        // The first file with a key keeps it; a later one is only reported.
        if (!texts.TryAdd(key, (file, PlacesIn(row.ElementAtOrDefault(1) ?? ""))))
            yield return $"{file}, {key}: is in {texts[key].File} too.";
    }

    /// <summary>The numbers of the values that a text wants, in their order.</summary>
    static string PlacesIn(string text) => string.Join(' ', Place().Matches(text).Select(match => int.Parse(match.Groups[1].Value)).Distinct().Order());

    /// <summary>
    /// Takes the number and skips a format behind it: {0:N0} counts as 0.
    /// </summary>
    [GeneratedRegex(@"\{(\d+)[^}]*\}")]
    private static partial Regex Place();
}
