namespace Engine.Ui.Texts;

/// <summary>Knows how wide characters are. A window brings one that knows the fonts.</summary>
public abstract class TextRuler
{
    /// <summary>The one that this application measures with.</summary>
    [field: ThreadStatic] public static TextRuler Current { get => field ??= new RoughRuler(); set; }

    /// <summary>The way to the next character, in pixels.</summary>
    /// <param name="size">Of the font, in pixels.</param>
    public abstract float Advance(int character, float size, TextStyle style);
}
