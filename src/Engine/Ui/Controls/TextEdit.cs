using System.Globalization;

namespace Engine.Ui.Controls;

/// <summary>A line of text with a caret and a selection, as one edits it with keys.</summary>
sealed class TextEdit
{
    public string Text { get; private set; } = "";

    /// <summary>Where new characters go.</summary>
    public int Caret { get; private set; }

    /// <summary>The other end of the selection; at the caret if nothing is selected.</summary>
    public int Mark { get; private set; }

    public int MaxLength { get; set; } = int.MaxValue;

    public int From => Math.Min(Caret, Mark);
    public int To => Math.Max(Caret, Mark);
    public string Selected => Text[From..To];

    /// <summary>Replaces everything.</summary>
    public void Reset(string text)
    {
        Text = Clean(text, MaxLength);
        Caret = Mark = Text.Length;
    }

    /// <summary>Writes in place of the selection. What is too long is left out.</summary>
    /// <returns>Whether there was room for all of it.</returns>
    public bool Insert(string text)
    {
        var (before, after) = (Text[..From], Text[To..]);
        var written = Clean(text, MaxLength - before.Length - after.Length);
        Text = before + written + after;
        Caret = Mark = before.Length + written.Length;
        return written.Length == Clean(text, int.MaxValue).Length;
    }

    /// <summary>Takes the selection away, or else one character or word.</summary>
    /// <param name="way">-1 for what is before the caret, 1 for what is behind it.</param>
    public void Erase(int way, bool isWord)
    {
        if (From == To)
            Move(way, isWord, selects: true);
        Insert("");
    }

    /// <param name="selects">Whether the selection grows or shrinks with it.</param>
    public void Move(int way, bool isWord, bool selects)
    {
        if (From != To && !selects)
            GoTo(way < 0 ? From : To, selects);
        else
            GoTo(isWord ? NextWord(way) : NextCharacter(way), selects);
    }

    public void GoTo(int index, bool selects)
    {
        Caret = Math.Clamp(index, 0, Text.Length);
        if (!selects)
            Mark = Caret;
    }

    public void SelectAll() => (Mark, Caret) = (0, Text.Length);

    /// <summary>Characters that belong together, such as a letter and its accents, are never torn apart.</summary>
    int NextCharacter(int way)
    {
        if (way > 0)
            return Caret < Text.Length ? Caret + StringInfo.GetNextTextElementLength(Text, Caret) : Caret;
        var (start, next) = (0, 0);
        while (next < Caret)
            (start, next) = (next, next + StringInfo.GetNextTextElementLength(Text, next));
        return start;
    }

    int NextWord(int way)
    {
        var place = Caret;
        bool IsSpace() => char.IsWhiteSpace(Text[way < 0 ? place - 1 : place]);
        bool IsInside() => way < 0 ? place > 0 : place < Text.Length;
        while (IsInside() && IsSpace())
            place += way;
        while (IsInside() && !IsSpace())
            place += way;
        return place;
    }

    static string Clean(string text, int room)
    {
        text = Letters.Tidy(string.Concat(text.Where(character => !char.IsControl(character))));
        if (text.Length <= room)
            return text;
        var length = 0;
        while (StringInfo.GetNextTextElementLength(text, length) is var next && next > 0 && length + next <= room)
            length += next;
        return text[..length];
    }
}
