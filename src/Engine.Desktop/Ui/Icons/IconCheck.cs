/*
 * Puts each file in the icon folder through the reader that also serves drawing, and yields one
 * message for each that fails, in path order.
 */
namespace Engine.Desktop.Ui.Icons;

/// <summary>Reads all icons.</summary>
sealed class IconCheck : ContentCheck
{
    public override IEnumerable<string> Faults()
    {
        foreach (var path in Directory.GetFiles(IconFile.Folder).Order())
            if (FaultOf(path) is { } fault)
                yield return fault;
    }

    static string? FaultOf(string path)
    {
        if (Path.GetExtension(path) != ".svg")
            return $"{path}: icons are SVG files.";
        try
        {
            return IconFile.Read(Path.GetFileNameWithoutExtension(path)).Length > 0 ? null : $"{path}: there is nothing in it.";
        }
        catch (IOException error)
        {
            // Broken XML or shapes also arrive here, since Read rethrows them as IOException with
            // the path in front.
            return error.Message;
        }
    }
}
