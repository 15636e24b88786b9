/*
 * Appends a JsonValue tree to one StringBuilder, which JsonValue.ToJson creates and turns into the
 * text. Write picks the form by the kind of content and comes back to itself through WriteMembers
 * and WriteItems. Numbers are written in the invariant culture, so the system's settings don't
 * change the text.
 */
using System.Globalization;
using System.Text;

namespace Game.Framework.Json;

/// <summary>Writes JSON without blanks. Only quotes, backslashes and control signs are escaped, since texts are compared and hashed.</summary>
static class JsonText
{
    /// <summary>
    /// An int, a long and null have no case of their own and end in the last branch.
    /// </summary>
    public static void Write(StringBuilder text, JsonValue value)
    {
        if (value.IsObject)
            WriteMembers(text, value);
        else if (value.IsArray)
            WriteItems(text, value);
        else if (value.Content is string words)
            WriteText(text, words);
        else if (value.Content is double real)
            WriteReal(text, real);
        else if (value.Content is bool flag)
            text.Append(flag ? "true" : "false");
        else
            text.Append(CultureInfo.InvariantCulture, $"{value.Content ?? "null"}");
    }

    static void WriteMembers(StringBuilder text, JsonValue value)
    {
        text.Append('{');
        foreach (var (name, member) in value.Members)
        {
            // Only before the first member is the last sign a brace that opens: a finished value
            // ends in a quote, digit, letter or closing bracket, even the text "{".
            if (text[^1] != '{')
                text.Append(',');
            WriteText(text, name);
            text.Append(':');
            Write(text, member);
        }
        text.Append('}');
    }

    static void WriteItems(StringBuilder text, JsonValue value)
    {
        text.Append('[');
        foreach (var item in value.Items)
        {
            if (text[^1] != '[')
                text.Append(',');
            Write(text, item);
        }
        text.Append(']');
    }

    static void WriteText(StringBuilder text, string words)
    {
        text.Append('"');
        foreach (var sign in words)
            _ = sign switch
            {
                '"' => text.Append("\\\""),
                '\\' => text.Append(@"\\"),
                '\b' => text.Append(@"\b"),
                '\t' => text.Append(@"\t"),
                '\n' => text.Append(@"\n"),
                '\f' => text.Append(@"\f"),
                '\r' => text.Append(@"\r"),
                < ' ' => text.Append(CultureInfo.InvariantCulture, $"\\u{(int)sign:x4}"),
                _ => text.Append(sign),
            };
        text.Append('"');
    }

    /// <summary>A whole number keeps its fraction, or it would be read as another kind.</summary>
    static void WriteReal(StringBuilder text, double real)
    {
        // 5.0 prints as "5", which JsonReader would take for an int, so it becomes "5.0"; 0.5 and
        // 1E+20 stay.
        var digits = real.ToString(CultureInfo.InvariantCulture);
        text.Append(digits).Append(digits.AsSpan().ContainsAny('.', 'E') ? "" : ".0");
    }
}
