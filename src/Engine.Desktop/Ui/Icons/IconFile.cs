using System.Globalization;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;

namespace Engine.Desktop.Ui.Icons;

/// <summary>Reads the shapes of an icon: paths and circles in an SVG file, bottom first. Those of class "flat" are details.</summary>
static class IconFile
{
    /// <summary>All corners of the family are as soft as this.</summary>
    const float CornerRadius = 3.2f;

    public static string Folder { get; } = Path.Combine(Folders.Content, "icons");

    /// <exception cref="IOException">The file is missing, or no icon. The message says what is wrong.</exception>
    public static IconLayer[] Read(string name)
    {
        var path = Path.Combine(Folder, name + ".svg");
        try
        {
            return [.. XDocument.Load(path).Root!.Elements().Select(Read)];
        }
        catch (Exception error) when (error is XmlException or FormatException)
        {
            throw new IOException($"{path}: {error.Message}", error);
        }
    }

    static IconLayer Read(XElement element)
    {
        using var outline = element.Name.LocalName switch
        {
            "path" => SKPath.ParseSvgPathData(Text("d")) ?? throw new FormatException($"\"{Text("d")}\" is no path."),
            "circle" => Circle(Number("cx"), Number("cy"), Number("r")),
            var other => throw new FormatException($"<{other}> is neither a path nor a circle."),
        };
        if (!SKColor.TryParse(Text("fill"), out var color))
            throw new FormatException($"\"{Text("fill")}\" is no colour.");
        return new(Soften(outline), color, element.Attribute("class")?.Value == "flat");

        string Text(string attribute) =>
            element.Attribute(attribute)?.Value ?? throw new FormatException($"<{element.Name.LocalName}> has no \"{attribute}\".");
        float Number(string attribute) => float.Parse(Text(attribute), CultureInfo.InvariantCulture);
    }

    static SKPath Circle(float x, float y, float radius) => SKPath.ParseSvgPathData(FormattableString.Invariant(
        $"M{x - radius} {y}a{radius} {radius} 0 1 0 {radius * 2} 0a{radius} {radius} 0 1 0 {-radius * 2} 0z"));

    static SKPath Soften(SKPath path)
    {
        using var corners = SKPathEffect.CreateCorner(CornerRadius);
        using var paint = new SKPaint { PathEffect = corners, Style = SKPaintStyle.Fill };
        return paint.GetFillPath(path) ?? new SKPath(path);
    }
}
