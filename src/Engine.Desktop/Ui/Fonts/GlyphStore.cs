namespace Engine.Desktop.Ui.Fonts;

/// <summary>Keeps the letters of all sizes and styles in use, and measures texts with them.</summary>
sealed class GlyphStore(Atlas atlas) : TextRuler, IDisposable
{
    readonly record struct SetKey(int Size, int Outline, int Slant, bool IsDistance);

    readonly Dictionary<SetKey, GlyphSet> sets = [];
    Typefaces faces = new(Wording.Language);
    string language = Wording.Language;

    public override float Advance(int character, float size, TextStyle style) => SetFor(size, style, isDistance: false)[character].Advance;

    /// <param name="size">Pixels.</param>
    /// <param name="isDistance">Whether the letters have to fit all sizes.</param>
    public GlyphSet SetFor(float size, TextStyle style, bool isDistance)
    {
        if (language != Wording.Language)
            ChangeLanguage();
        var outline = isDistance ? 0 : MathF.Max(style.Outline > 0 ? 1 : 0, style.Outline * size);
        var key = new SetKey((int)(size * 4), (int)(outline * 4), (int)(style.Slant * 100), isDistance);
        if (!sets.TryGetValue(key, out var set))
            sets[key] = set = new(faces, atlas, size, outline, style.Slant, isDistance);
        return set;
    }

    /// <summary>Forgets all pictures, when the atlas is emptied.</summary>
    public void Clear()
    {
        foreach (var set in sets.Values)
            set.Dispose();
        sets.Clear();
    }

    public void Dispose() => Clear();

    void ChangeLanguage()
    {
        language = Wording.Language;
        faces = new(language);
        Clear();
    }
}
