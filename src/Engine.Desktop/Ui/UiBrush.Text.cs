using Engine.Desktop.Ui.Fonts;

namespace Engine.Desktop.Ui;

// Text: on the screen with letters made for its exact size, on whole pixels; in the scene with letters that fit all sizes.
partial class UiBrush
{
    /// <summary>The height of a capital, in parts of the font size.</summary>
    const float Capital = 0.74f;

    public override void Text(TextLayout text, TextStyle style, Vector2 centre)
    {
        if (canvas.IsInScene)
        {
            WriteInScene(text, centre, style);
            return;
        }
        var set = glyphs.SetFor(text.FontPixels, style, isDistance: false);
        if (style.Outline > 0)
            WriteOnScreen(text, set, centre, style, isBelow: true);
        WriteOnScreen(text, set, centre, style, isBelow: false);
    }

    void WriteOnScreen(TextLayout text, GlyphSet set, Vector2 centre, TextStyle style, bool isBelow)
    {
        var (ink, isUpright) = (Pack(style.OutlineColor), IsUpright);
        var world = Vector3.Transform(new(centre, 0), place.ToWorld);
        var origin = new Vector2(world.X, world.Y);
        foreach (var glyph in text.Glyphs)
        {
            var letter = set.Drawn(glyph.Character);
            var picture = isBelow ? letter.Outline : letter.Fill;
            if (picture.IsNothing)
                continue;
            var (top, bottom) = isBelow ? (ink, ink) : ColorsOf(glyph, picture, style, text.FontPixels);
            if (isUpright)
                Show(pixels, AreaOf(picture, Snap(origin + glyph.Pen), 1), picture.Area, QuadKind.Picture, 0, 1, top, bottom);
            else
                Show(plane, AreaOf(picture, glyph.Pen, 1 / text.PixelsPerUnit).Shift(centre), picture.Area, QuadKind.Picture, 0, 1, top, bottom);
        }
    }

    /// <summary>What is small on the screen takes letters of half the size: too many points of a picture in one of the screen would fray.</summary>
    void WriteInScene(TextLayout text, Vector2 centre, TextStyle style)
    {
        var letterSize = text.FontPixels / text.PixelsPerUnit;
        var detail = letterSize * SceneScale(Area.Around(centre, new(letterSize))) < text.FontPixels / 2 ? 0.5f : 1;
        var set = glyphs.SetFor(text.FontPixels * detail, style, isDistance: true);
        var line = style.Outline * text.FontPixels;
        if (line > 0)
            WriteInScene(text, set, detail, centre - new Vector2(0, line * 0.3f / text.PixelsPerUnit), line * 1.3f, style);
        WriteInScene(text, set, detail, centre, 0, style);
    }

    /// <param name="detail">The size of the pictures, in parts of that of the text.</param>
    /// <param name="line">Pixels by which the letters grow.</param>
    void WriteInScene(TextLayout text, GlyphSet set, float detail, Vector2 centre, float line, TextStyle style)
    {
        var ink = Pack(style.OutlineColor);
        foreach (var glyph in text.Glyphs)
        {
            var picture = set.Drawn(glyph.Character).Fill;
            if (picture.IsNothing)
                continue;
            var (top, bottom) = line > 0 ? (ink, ink) : ColorsOf(glyph, picture, style, text.FontPixels * detail);
            var area = AreaOf(picture, glyph.Pen * detail, 1 / (text.PixelsPerUnit * detail)).Shift(centre);
            Show(plane, area, picture.Area, QuadKind.DistanceGlyph, line * detail, 1, top, bottom);
        }
    }

    static Area AreaOf(in Sprite picture, Vector2 pen, float scale)
    {
        var corner = pen + picture.Offset;
        return new(new Vector2(corner.X, corner.Y - picture.Size.Y) * scale, new Vector2(corner.X + picture.Size.X, corner.Y) * scale);
    }

    /// <summary>A gradient runs over the height of a capital, the same for the whole line.</summary>
    (uint Top, uint Bottom) ColorsOf(in Glyph glyph, in Sprite picture, TextStyle style, float fontPixels)
    {
        if (glyph.Color is { } own)
            return (Pack(own), Pack(own));
        if (style.ColorBelow is not { } below)
            return (Pack(style.Color), Pack(style.Color));
        var capital = fontPixels * Capital;
        return (
            Pack(Color.Lerp(below, style.Color, picture.Offset.Y / capital)),
            Pack(Color.Lerp(below, style.Color, (picture.Offset.Y - picture.Size.Y) / capital)));
    }
}
