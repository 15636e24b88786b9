/*
 * Compares by name what has to agree about tables: the files, the entries of TableList, the row
 * classes found by reflection, and TableSet. Each mismatch is reported from the side that has the
 * surplus name. Then each table's text is parsed without its row class, so that columns which
 * match no property still show up.
 */
using System.Text.Json;

namespace Game.Data.Checks;

/// <summary>Finds columns with a slip in their names, which the game would take for missing, and rows that stand under a wrong number.</summary>
public sealed class ColumnCheck : ContentCheck
{
    public override IEnumerable<string> Faults()
    {
        var listed = TableReader.Names;
        // The class name without its ending is the table's name: TankPaintTableData gives
        // TankPaint. Two classes of one name would make ToDictionary throw.
        var known = typeof(TableReader).Assembly.GetTypes().Where(type => type.Name.EndsWith("TableData", StringComparison.Ordinal))
            .ToDictionary(type => type.Name[..^"TableData".Length]);
        foreach (var name in Resources.TextsIn("Tables").Select(path => Path.GetFileName(path)).Except([.. known.Keys, "TableList"]))
            yield return $"Tables/{name}.json: nothing reads it: there is no class {name}TableData.";
        foreach (var name in listed.Except(known.Keys))
            yield return $"Tables/TableList.json: there is no table {name}.";
        foreach (var name in known.Keys.Except(listed))
            yield return $"Tables/TableList.json: {name} is missing.";
        foreach (var name in known.Keys.Except(new TableSet().All.Select(table => table.Name)))
            yield return $"{nameof(TableSet)} has no {name}.";
        // FaultsOf is lazy; ToList makes it parse inside the reader's callback rather than later,
        // in this loop.
        foreach (var name in known.Keys)
            foreach (var fault in Resources.Read(TableReader.Folder + name, text => FaultsOf(name, text, known[name]).ToList()))
                yield return $"Tables/{name}.json, {fault}";
    }

    public static IEnumerable<string> FaultsOf(string table, string text, Type rowType)
    {
        using var document = JsonDocument.Parse(text);
        foreach (var row in document.RootElement.EnumerateObject())
        {
            // GetProperty minds upper and lower case, so "Icon" does not pass for icon.
            foreach (var column in row.Value.EnumerateObject())
                if (rowType.GetProperty(column.Name) == null)
                    yield return $"row {row.Name}: a {table} has no \"{column.Name}\".";
            // Both are compared as text: row "7" needs the id 7, and a row without an id is
            // reported as well.
            if (!row.Value.TryGetProperty("id", out var id) || id.ToString() != row.Name)
                yield return $"row {row.Name}, id: it is not the row's number.";
        }
    }
}
