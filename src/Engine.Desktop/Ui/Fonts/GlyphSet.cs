using SkiaSharp;

namespace Engine.Desktop.Ui.Fonts;

/// <summary>All letters of one size and style.</summary>
sealed class GlyphSet : IDisposable
{
    /// <summary>The common letters are found by their number alone.</summary>
    const int CommonCount = 0x250;

    /// <summary>What lies below an outlined letter sticks out by so much of the outline.</summary>
    const float Drop = 0.6f;

    /// <summary>The least width of a blank, in parts of the font size. Fonts for Chinese have narrower ones, and words would run together.</summary>
    const float Blank = 0.28f;

    readonly GlyphPicture?[] common = new GlyphPicture?[CommonCount];
    readonly Dictionary<int, GlyphPicture> others = [];
    readonly Typefaces faces;
    readonly Atlas atlas;
    readonly SKFont font;
    readonly float outline;
    readonly bool isDistance;

    /// <param name="size">Pixels.</param>
    /// <param name="outline">Pixels.</param>
    /// <param name="isDistance">Whether the pictures hold distances, to be drawn at any size.</param>
    public GlyphSet(Typefaces faces, Atlas atlas, float size, float outline, float slant, bool isDistance)
    {
        (this.faces, this.atlas, this.outline, this.isDistance) = (faces, atlas, outline, isDistance);
        font = new() { Size = size, SkewX = -slant, Embolden = slant > 0, Hinting = SKFontHinting.Slight, Edging = SKFontEdging.Antialias };
    }

    public GlyphPicture this[int character]
    {
        get
        {
            if (character < CommonCount)
                return common[character] ??= Measure(character);
            if (!others.TryGetValue(character, out var glyph))
                others[character] = glyph = Measure(character);
            return glyph;
        }
    }

    /// <summary>The same with its pictures in the atlas, if there is room.</summary>
    public GlyphPicture Drawn(int character)
    {
        var glyph = this[character];
        if (!glyph.IsDrawn)
            Draw(character, glyph);
        return glyph;
    }

    public void Dispose() => font.Dispose();

    GlyphPicture Measure(int character)
    {
        font.Typeface = faces.For(character);
        var room = font.Embolden ? font.Size * 0.05f : 0;
        var width = font.MeasureText(char.ConvertFromUtf32(character)) + room;
        return new(MathF.Round(character == ' ' ? Math.Max(width, font.Size * Blank) : width));
    }

    void Draw(int character, GlyphPicture glyph)
    {
        glyph.IsDrawn = true;
        font.Typeface = faces.For(character);
        var text = char.ConvertFromUtf32(character);
        font.MeasureText(text, out var bounds);
        if (bounds.Width <= 0)
            return;
        if (isDistance)
        {
            glyph.Fill = DistanceField.Draw(atlas, text, font, bounds);
            return;
        }
        glyph.Fill = Draw(text, bounds, 0);
        if (outline > 0)
            glyph.Outline = Draw(text, bounds, outline);
    }

    Sprite Draw(string text, SKRect bounds, float line)
    {
        var drop = MathF.Round(line * Drop);
        var (left, top) = (MathF.Floor(bounds.Left - line) - 1, MathF.Floor(bounds.Top - line) - 1);
        var (width, height) = (MathF.Ceiling(bounds.Right + line) + 1 - left, MathF.Ceiling(bounds.Bottom + line + drop) + 1 - top);
        return atlas.Add((int)width, (int)height, new(left, -top), canvas =>
        {
            using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true, StrokeWidth = line * 2, StrokeJoin = SKStrokeJoin.Round };
            paint.Style = line > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
            canvas.DrawText(text, -left, -top, SKTextAlign.Left, font, paint);
            if (drop > 0)
                canvas.DrawText(text, -left, drop - top, SKTextAlign.Left, font, paint);
        });
    }
}
