using System.Collections.Frozen;
using System.Globalization;

namespace Engine.Ui.Texts;

/// <summary>Reads the signs that colour a part of a text: <c>&lt;color=red&gt;…&lt;/color&gt;</c> or <c>&lt;color=#FFD04A&gt;</c>.</summary>
static class MarkUp
{
    const string Begin = "<color=", End = "</color>";

    static readonly FrozenDictionary<string, Color> Names = new Dictionary<string, Color>
    {
        ["red"] = Color.Hex(0xFF5A5F),
        ["orange"] = Color.Hex(0xFFA23A),
        ["yellow"] = Color.Hex(0xFFD04A),
        ["green"] = Color.Hex(0x8BF07A),
        ["blue"] = Color.Hex(0x6CC3FF),
        ["white"] = Color.White,
        ["black"] = Color.Hex(0x141A33),
        ["grey"] = Color.Hex(0xB9C6EA),
    }.ToFrozenDictionary();

    /// <summary>Reads a sign at a place of a text. What is none is text like any other.</summary>
    /// <param name="color">The colour that begins, or null if one ends.</param>
    /// <returns>The length of the sign, or 0.</returns>
    public static int Read(ReadOnlySpan<char> text, out Color? color)
    {
        color = null;
        if (text.StartsWith(End, StringComparison.OrdinalIgnoreCase))
            return End.Length;
        if (!text.StartsWith(Begin, StringComparison.OrdinalIgnoreCase) || text.IndexOf('>') is var end && end < 0)
            return 0;
        color = Parse(text[Begin.Length..end].Trim('"'));
        return color == null ? 0 : end + 1;
    }

    static Color? Parse(ReadOnlySpan<char> name)
    {
        if (name is not ['#', .. var digits])
            return Names.TryGetValue(name.ToString().ToLowerInvariant(), out var known) ? known : null;
        if (!uint.TryParse(digits, NumberStyles.AllowHexSpecifier, null, out var value))
            return null;
        return digits.Length switch
        {
            6 => Color.Hex(value),
            8 => Color.Hex(value >> 8, (value & 255) / 255f),
            _ => null,
        };
    }
}
