namespace Engine.Ui.Texts;

/// <summary>Measures without fonts, for servers and tests: near enough for a layout, and always the same.</summary>
sealed class RoughRuler : TextRuler
{
    public override float Advance(int character, float size, TextStyle style) => size * character switch
    {
        ' ' or '.' or ',' or ':' or ';' or '!' or '|' or '\'' or 'i' or 'j' or 'l' or 'I' => 0.3f,
        'f' or 'r' or 't' or '(' or ')' or '-' => 0.4f,
        'm' or 'w' or 'M' or 'W' or '@' or '%' => 0.9f,
        >= 'A' and <= 'Z' => 0.67f,
        >= 0x1100 => 1,
        _ => 0.57f,
    };
}
