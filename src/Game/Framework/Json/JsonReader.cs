using System.Buffers;
using System.Text;
using System.Text.Json;

namespace Game.Framework.Json;

/// <summary>Reads a JSON text token by token. Use it where the rest of a text does not count; otherwise <see cref="JsonValue.Parse"/> is simpler.</summary>
public sealed class JsonReader(string text)
{
    static readonly SearchValues<char> Bare =
        SearchValues.Create([.. Enumerable.Range(0, ' ').Select(code => (char)code).Except(['\t', '\n', '\r'])]);

    readonly byte[] text = Encoding.UTF8.GetBytes(Escaped(text));
    JsonReaderState state;
    int position;

    /// <summary>What <see cref="Read"/> has found.</summary>
    public JsonTokenType Token { get; private set; }

    /// <summary>A plain value as in <see cref="JsonValue.Content"/>, or the name of a member; otherwise null.</summary>
    public object? Value { get; private set; }

    /// <summary>Goes to the next token. False at the end.</summary>
    /// <exception cref="JsonException">The text is not JSON.</exception>
    public bool Read()
    {
        var reader = new Utf8JsonReader(text.AsSpan(position), isFinalBlock: true, state);
        var isThere = reader.Read();
        (state, position) = (reader.CurrentState, position + (int)reader.BytesConsumed);
        (Token, Value) = isThere ? (reader.TokenType, ValueOf(ref reader)) : (JsonTokenType.None, null);
        return isThere;
    }

    static object? ValueOf(ref Utf8JsonReader reader) => reader.TokenType switch
    {
        JsonTokenType.PropertyName or JsonTokenType.String => TextOf(ref reader),
        JsonTokenType.Number when reader.TryGetInt32(out var small) => small,
        JsonTokenType.Number when reader.TryGetInt64(out var big) => big,
        JsonTokenType.Number => reader.TryGetDouble(out var real) && double.IsFinite(real) ? real : throw new JsonException("A number is too large."),
        JsonTokenType.True => true,
        JsonTokenType.False => false,
        _ => null,
    };

    static string TextOf(ref Utf8JsonReader reader)
    {
        try
        {
            return reader.GetString()!;
        }
        catch (InvalidOperationException error)
        {
            throw new JsonException("A text holds half a sign.", error);
        }
    }

    /// <summary>Some writers leave control characters as they are. The library takes them only in their long form.</summary>
    static string Escaped(string text)
    {
        if (!text.AsSpan().ContainsAny(Bare))
            return text;
        var escaped = new StringBuilder();
        foreach (var sign in text)
            if (Bare.Contains(sign))
                escaped.Append($"\\u{(int)sign:x4}");
            else
                escaped.Append(sign);
        return escaped.ToString();
    }
}
