using System.Text;

namespace Engine.Ui.Texts;

/// <summary>A text broken into lines, with a place for each character. It is worked out anew only when something changes.</summary>
public sealed class TextLayout
{
    /// <summary>Pixels of the one font size that serves all texts in the scene.</summary>
    const float SceneFont = 48;

    /// <summary>Pixels of letters that can still be read. Where a small window would make them smaller, they take all the room that they have.</summary>
    internal const float Legible = 11;

    const float LineHeight = 1.25f, HalfCapital = 0.36f, SmallestShrink = 0.7f, Tolerance = 1.02f;

    readonly record struct Item(int Character, float Advance, Color? Color, int Index);
    readonly record struct Line(int First, int End, float Width);

    readonly List<Item> items = [];
    readonly List<Line> lines = [];
    readonly List<Glyph> glyphs = [];
    readonly Stack<Color?> colors = [];
    TextForm form;
    TextRuler? ruler;
    float sharpness;
    bool isCut, isEnlarged;
    LineEnd poorest;

    public string Text => form.Text;

    public Group<Glyph> Glyphs => new(glyphs);

    /// <summary>The size of the font in pixels, after shrinking.</summary>
    public float FontPixels { get; private set; }

    /// <summary>Pixels of a unit in this layout.</summary>
    public float PixelsPerUnit { get; private set; }

    /// <summary>What a reader would complain about, or null: what somebody has written himself may be of any length.</summary>
    public string? Misfit => form.IsPlain || form.Room.X <= 0 || isEnlarged ? null
        : isCut || Excess > Tolerance ? "is too long for its place"
        : FontPixels < Math.Min(form.Size, TextStyle.SmallestSize) * PixelsPerUnit - 0.5f ? "is written too small to fit into its place"
        : null;

    /// <summary>The room that the text would like to have, in units: the width without broken lines, and the height of the lines as they are.</summary>
    public Vector2 PreferredSize { get; private set; }

    /// <summary>Units that its longest line would take if the letters did not have to get smaller.</summary>
    public float FullWidth { get; private set; }

    /// <param name="pixelsPerUnit">What the places are rounded for; 0 if the text has no fixed size on the screen.</param>
    public void Update(in TextForm form, float pixelsPerUnit)
    {
        if (this.form == form && sharpness == pixelsPerUnit && ruler == TextRuler.Current)
            return;
        (this.form, sharpness, ruler) = (form, pixelsPerUnit, TextRuler.Current);
        var size = form.Size;
        isCut = false;
        isEnlarged = Enlarge();
        if (isEnlarged)
            return;
        Lay(size);
        FullWidth = PreferredSize.X;
        for (var tries = 0; form.Shrinks && tries < 4 && Excess > 1 && size > form.Size * SmallestShrink; tries++)
            Lay(size = Math.Max(size * Math.Max(0.7f, 1 / Excess - 0.005f), form.Size * SmallestShrink));
        if (form is { Shrinks: true, Wraps: false } && Excess > Tolerance)
            Cut();
    }

    /// <summary>Where a character of a text with one line begins, in units from the beginning.</summary>
    /// <param name="index">Its place in the text; the length of that for its end.</param>
    public float PlaceOf(int index)
    {
        var place = 0f;
        foreach (var item in items)
            if (item.Index < index)
                place += item.Advance;
        return place / PixelsPerUnit;
    }

    /// <summary>The gap between two characters that is nearest to a place, as an index in the text.</summary>
    public int IndexAt(float place)
    {
        place *= PixelsPerUnit;
        foreach (var item in items)
        {
            if (place < item.Advance / 2)
                return item.Index;
            place -= item.Advance;
        }
        return form.Text.Length;
    }

    /// <summary>Writes a text that would be hard to read as large as its room allows.</summary>
    /// <returns>Whether it has become larger than it was meant to be.</returns>
    bool Enlarge()
    {
        var (meant, size) = (form.Size * sharpness, Legible);
        if (meant <= 0 || meant >= size || form.Room.X <= 0)
            return false;
        Lay(size / sharpness);
        var wish = PreferredSize;
        while (!IsRoomy && (size *= 0.94f) > meant)
            Lay(size / sharpness);
        if (size <= meant)
            return false;
        (PreferredSize, FullWidth) = (wish, wish.X); // whoever makes room for a text makes it for one that can be read
        return true;
    }

    bool IsRoomy => Widest <= form.Room.X * sharpness && (form.Wraps ? PreferredSize.Y : FontPixels / sharpness) <= form.Room.Y;

    /// <summary>How much too large the text is for its room.</summary>
    float Excess => Math.Max(form.Wraps ? 0 : PreferredSize.X / form.Room.X, form.Wraps ? PreferredSize.Y / form.Room.Y : 0);

    float LineStep => MathF.Round(FontPixels * LineHeight);

    void Lay(float size)
    {
        PixelsPerUnit = sharpness > 0 ? sharpness : SceneFont / size;
        FontPixels = MathF.Round(size * PixelsPerUnit * 4) / 4;
        Read(Letters.Tidy(form.Text));
        Break(float.MaxValue);
        var (width, room) = (Widest, form.Room.X * PixelsPerUnit);
        if (form.Wraps && width > room)
        {
            Break(room);
            var (count, wish) = (lines.Count, LineEnd.Pause);
            while (wish > LineEnd.Torn && BreaksInto(room, wish) > count)
                wish--;
            Balance(room, count, wish);
        }
        Place();
        PreferredSize = new Vector2(width, lines.Count * LineStep) / PixelsPerUnit;
    }

    /// <summary>Ends a line that is too long even with small letters: nobody could read smaller ones.</summary>
    void Cut()
    {
        var dot = new Item('.', ruler!.Advance('.', FontPixels, form.Style), null, items[^1].Index);
        var (width, room) = (dot.Advance * 3, form.Room.X * PixelsPerUnit);
        var count = 0;
        while (count < items.Count && width + items[count].Advance <= room)
            width += items[count++].Advance;
        items.RemoveRange(count, items.Count - count);
        items.AddRange([dot, dot, dot]); // the sign for three dots sits too high in Chinese fonts
        Break(float.MaxValue);
        Place();
        isCut = true;
    }

    void Read(string text)
    {
        items.Clear();
        colors.Clear();
        Color? color = null;
        for (var i = 0; i < text.Length;)
        {
            if (text[i] == '\r') // servers end lines with two characters
            {
                i++;
                continue;
            }
            if (text[i] == '<' && !form.IsPlain && MarkUp.Read(text.AsSpan(i), out var begun) is var length and > 0)
            {
                if (begun != null)
                    colors.Push(color);
                color = begun ?? (colors.TryPop(out var outer) ? outer : null);
                i += length;
                continue;
            }
            if (Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out var consumed) != System.Buffers.OperationStatus.Done)
                rune = Rune.ReplacementChar;
            items.Add(new(rune.Value, rune.Value == '\n' ? 0 : ruler!.Advance(rune.Value, FontPixels, form.Style), color, i));
            i += consumed;
        }
    }

    /// <param name="wish">The best end that a line looks for: it is the shorter for that. Where it finds none as good, it takes the next best.</param>
    void Break(float room, LineEnd wish = LineEnd.Torn)
    {
        lines.Clear();
        poorest = LineEnd.Pause;
        var (first, breakAt, end) = (0, -1, LineEnd.Never);
        var (width, widthAtBreak) = (0f, 0f);
        for (var i = 0; i < items.Count; i++)
        {
            var item = items[i];
            if (item.Character == '\n')
            {
                lines.Add(new(first, i, width));
                (first, breakAt, end, width) = (i + 1, -1, LineEnd.Never, 0);
                continue;
            }
            if (i > first && LineBreak.Between(items[i - 1].Character, item.Character) is > LineEnd.Never and var found && Lesser(found, wish) >= Lesser(end, wish))
                (breakAt, end, widthAtBreak) = (i, found, width);
            if (width + item.Advance > room && breakAt > first && item.Character != ' ')
            {
                lines.Add(new(first, breakAt, widthAtBreak - SpaceBefore(breakAt)));
                poorest = Lesser(poorest, Lesser(end, wish));
                (i, width) = (breakAt, 0); // what stands behind the break may have a good end, too
                (first, breakAt, end, item) = (i, -1, LineEnd.Never, items[i]);
            }
            width += item.Advance;
        }
        lines.Add(new(first, items.Count, width));
    }

    int BreaksInto(float room, LineEnd wish)
    {
        Break(room, wish);
        return lines.Count;
    }

    static LineEnd Lesser(LineEnd one, LineEnd other) => one < other ? one : other;

    float SpaceBefore(int index) => items[index - 1].Character == ' ' ? items[index - 1].Advance : 0;

    /// <summary>Finds the narrowest room that needs no more lines, and no worse ends: so no word is left alone in the last one.</summary>
    void Balance(float room, int count, LineEnd wish)
    {
        Break(room, wish);
        var (low, high, least) = (room / 2, room, poorest);
        for (var i = 0; i < 7; i++)
        {
            var middle = (low + high) / 2;
            Break(middle, wish);
            if (lines.Count > count || Widest > middle || poorest < least)
                low = middle;
            else
                high = middle;
        }
        Break(high, wish);
    }

    float Widest
    {
        get
        {
            var widest = 0f;
            foreach (var line in lines)
                widest = Math.Max(widest, line.Width);
            return widest;
        }
    }

    void Place()
    {
        glyphs.Clear();
        var height = LineStep * lines.Count;
        var anchor = form.Room * (form.Align - new Vector2(0.5f)) * PixelsPerUnit;
        var foot = anchor.Y + height * (1 - form.Align.Y) - LineStep / 2 - FontPixels * HalfCapital;
        foreach (var line in lines)
        {
            var pen = new Vector2(anchor.X - line.Width * form.Align.X, foot);
            for (var i = line.First; i < line.End; i++)
            {
                if (items[i].Index < form.Shown)
                    glyphs.Add(new(items[i].Character, pen, items[i].Color));
                pen.X += items[i].Advance;
            }
            foot -= LineStep;
        }
    }
}
