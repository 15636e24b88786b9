/*
 * Paints a whole notice in memory and loads it as a single texture, so the window has only to draw
 * that in each frame. Paint works from back to front: the ground, the emblem, the key with its
 * side, then the words, since later strokes cover earlier ones. Loading the texture needs an open
 * window, so Paint must run between opening and closing it.
 */
using Engine.Desktop.Ui.Fonts;
using Engine.Desktop.Ui.Icons;
using Raylib_cs;
using SkiaSharp;

namespace Engine.Desktop.Notices;

/// <summary>Paints what a <see cref="NoticeWindow"/> shows, as the game's own dialogs look.</summary>
static unsafe class NoticePicture
{
    const int Margin = 60, Emblem = 84, Top = 22, DetailsHeight = 60;

    /// <param name="text">What follows its first line is written small.</param>
    /// <returns>Null if this machine has no fonts.</returns>
    public static Texture2D? Paint(string text, int width, int height)
    {
        Typefaces faces;
        try
        {
            faces = new(Wording.Language);
            TextRuler.Current = FontRuler.Make();
        }
        catch (WindowException)
        {
            return null;
        }
        using var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        Fill(canvas, new(0, 0, width, height), 0, Tone.Slate.Bottom, Palette.WellBottom);
        DrawEmblem(canvas, width / 2, Top);
        // In a picture of 800 by 400, the key reaches from 300 to 500 across and from 316 to 370
        // down.
        var key = new SKRect(width / 2 - 100, height - 84, width / 2 + 100, height - 30);
        Fill(canvas, new(key.Left, key.Top + 5, key.Right, key.Bottom + 5), 16, Tone.Yellow.Side, Tone.Yellow.Side);
        Fill(canvas, key, 16, Tone.Yellow.Top, Tone.Yellow.Bottom);
        Write(canvas, faces, Notice.Headline, new(Margin, Top + Emblem, width - Margin, Top + Emblem + 50), TextStyles.Title);
        // Only the first line break parts the text; later ones stay in the details. With none, or
        // one at the very start, all of it is the main text.
        var (main, details) = text.IndexOf('\n') is var end and > 0 ? (text[..end], text[(end + 1)..]) : (text, "");
        // At a height of 400, the main text starts at 160 and ends at 302, or at 236 if details
        // need the 60 pixels from 242 to 302.
        var edge = details == "" ? key.Top - 14 : key.Top - DetailsHeight - 20;
        Write(canvas, faces, main, new(Margin, Top + Emblem + 54, width - Margin, edge), TextStyles.Name);
        Write(canvas, faces, details, new(Margin, edge + 6, width - Margin, key.Top - 14), TextStyles.Detail);
        Write(canvas, faces, "OK", key, TextStyles.Key with { Color = Palette.Ink });
        return Raylib.LoadTextureFromImage(new() { Data = (void*)picture.GetPixels(), Width = width, Height = height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 });
    }

    static void DrawEmblem(SKCanvas canvas, int middle, int top)
    {
        try
        {
            // Takes back the shift even if the icon cannot be read; otherwise all that is painted
            // later would be displaced.
            using var _ = new SKAutoCanvasRestore(canvas);
            canvas.Translate(middle - Emblem / 2, top);
            IconPainter.Draw(canvas, IconFile.Read("alert"), Emblem);
        }
        catch (IOException)
        {
            // where the game's files are missing, so are its icons
        }
    }

    static void Fill(SKCanvas canvas, SKRect area, float radius, Color top, Color bottom)
    {
        using var shader = SKShader.CreateLinearGradient(new(0, area.Top), new(0, area.Bottom), [Of(top), Of(bottom)], null, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.DrawRoundRect(area, radius, radius, paint);
    }

    static void Write(SKCanvas canvas, Typefaces faces, string text, SKRect room, TextStyle style)
    {
        var layout = new TextLayout();
        layout.Update(new(text, style, style.Size, new(room.Width, room.Height), new(0.5f), Wraps: true, Shrinks: true, IsPlain: true), 1);
        using var font = new SKFont { Size = layout.FontPixels, Edging = SKFontEdging.Antialias };
        using var paint = new SKPaint { Color = Of(style.Color), IsAntialias = true };
        foreach (var glyph in layout.Glyphs)
        {
            font.Typeface = faces.For(glyph.Character);
            // Pens count from the middle of the room with y upwards, while the canvas counts
            // downwards: hence the minus.
            canvas.DrawText(char.ConvertFromUtf32(glyph.Character), room.MidX + glyph.Pen.X, room.MidY - glyph.Pen.Y, SKTextAlign.Left, font, paint);
        }
    }

    /// <summary>
    /// Drops the alpha, so all is painted opaque. Fractions are cut off: 0.5 becomes 127.
    /// </summary>
    static SKColor Of(Color color) => new((byte)(color.R * 255), (byte)(color.G * 255), (byte)(color.B * 255));
}
