namespace Engine.Desktop.Ui.Fonts;

/// <summary>Measures texts as a window shows them, without one.</summary>
public static class FontRuler
{
    /// <exception cref="WindowException">This machine has no fonts.</exception>
    public static TextRuler Make() => new GlyphStore(new Atlas());
}
