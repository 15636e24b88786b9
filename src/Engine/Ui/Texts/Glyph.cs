namespace Engine.Ui.Texts;

/// <summary>A character in its place.</summary>
/// <param name="Pen">Where its foot begins, in pixels from the middle of the text's rectangle.</param>
/// <param name="Color">Its own colour, if the text gives it one.</param>
public readonly record struct Glyph(int Character, Vector2 Pen, Color? Color);
