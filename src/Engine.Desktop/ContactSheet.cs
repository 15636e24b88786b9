using Engine.Desktop.Ui.Fonts;
using SkiaSharp;

namespace Engine.Desktop;

/// <summary>Many pictures beside each other, each above its name, to see at a glance which of them falls short.</summary>
public sealed class ContactSheet
{
    /// <summary>Pixels. Pictures keep their proportions.</summary>
    const int Width = 640, Gap = 8, LineHeight = 32;

    const int Columns = 4;

    readonly List<(SKBitmap Picture, string Name)> pictures = [];

    /// <param name="path">Of a PNG file. It is read at once.</param>
    public void Add(string path, string name)
    {
        using var whole = SKBitmap.Decode(path);
        pictures.Add((whole.Resize(new SKSizeI(Width, whole.Height * Width / whole.Width), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)), name));
    }

    public void Save(string path)
    {
        var (column, row) = (Width + Gap, pictures.Max(static entry => entry.Picture.Height) + LineHeight);
        using var surface = SKSurface.Create(new SKImageInfo(column * Math.Min(Columns, pictures.Count) + Gap, row * ((pictures.Count + Columns - 1) / Columns) + Gap));
        using var font = new SKFont(new Typefaces("en").For('A'), LineHeight * 0.6f);
        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
        surface.Canvas.Clear(new(0x20, 0x20, 0x20));
        for (var i = 0; i < pictures.Count; i++)
        {
            var (x, y) = (Gap + i % Columns * column, Gap + i / Columns * row);
            surface.Canvas.DrawBitmap(pictures[i].Picture, x, y, SKSamplingOptions.Default);
            surface.Canvas.DrawText(pictures[i].Name, x + Width / 2, y + row - LineHeight * 0.35f, SKTextAlign.Center, font, ink);
        }
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(path, data.ToArray());
    }
}
