using System.Collections;
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Game.Framework.Json;

/// <summary>
/// A piece of JSON whose form is known only when it is there: an object with its members in order, an array, or a plain value.
/// <c>new JsonValue { ["coin"] = 120 }</c> writes one, and <c>value["coin"]?.To&lt;int&gt;()</c> reads it.
/// </summary>
public sealed class JsonValue
{
    /// <summary>An empty object.</summary>
    public JsonValue() => Content = new OrderedDictionary<string, JsonValue>();

    JsonValue(object? content) => Content = content;

    public static JsonValue Null { get; } = new(content: null);

    /// <summary>
    /// What it is: a string, int, bool or null; a long if an int is too small for it, a double if it has a fraction or an exponent; or else
    /// <see cref="Members"/> or <see cref="Items"/>. Ask with <c>value.Content is int count</c>.
    /// </summary>
    public object? Content { get; }

    public bool IsObject => Content is OrderedDictionary<string, JsonValue>;
    public bool IsArray => Content is List<JsonValue>;

    /// <summary>The members of an object in their order; nothing has none.</summary>
    public IReadOnlyDictionary<string, JsonValue> Members => Content as OrderedDictionary<string, JsonValue> ?? [];

    /// <summary>The items of an array; anything else has none.</summary>
    public IReadOnlyList<JsonValue> Items => Content as List<JsonValue> ?? [];

    /// <summary>A member, or null if there is none. One that is set anew keeps its place.</summary>
    public JsonValue? this[string name]
    {
        get => Members.GetValueOrDefault(name);
        set => Own<OrderedDictionary<string, JsonValue>>()[name] = value ?? Null;
    }

    public JsonValue this[int index] => Items[index];

    public static implicit operator JsonValue(string? text) => text == null ? Null : new(text);
    public static implicit operator JsonValue(int number) => new(number);
    public static implicit operator JsonValue(long number) => new(number);
    public static implicit operator JsonValue(bool flag) => new(flag);

    public static implicit operator JsonValue(double number) =>
        double.IsFinite(number) ? new(number) : throw new ArgumentException($"JSON has no {number}.");

    /// <summary>It has as many digits as it needs, so that 0.1f is 0.1.</summary>
    public static implicit operator JsonValue(float number) =>
        double.Parse(number.ToString(CultureInfo.InvariantCulture), CultureInfo.InvariantCulture);

    public static JsonValue Array(params IEnumerable<JsonValue> items) => new(items.ToList());

    /// <exception cref="JsonException">The text is not JSON.</exception>
    public static JsonValue Parse(string text)
    {
        var reader = new JsonReader(text);
        reader.Read();
        var value = Take(reader);
        reader.Read(); // finds fault with what follows
        return value;
    }

    /// <summary>For what others have written, or a disk may have damaged: null if it can't be read, and the log says why.</summary>
    public static T? ReadOrNull<T>(Func<T?> read) where T : class
    {
        try
        {
            return read();
        }
        catch (JsonException error)
        {
            DLogWarning.L(() => error.Message);
            return null;
        }
    }

    /// <summary>Anything as JSON: a list as an array, a map as an object, and a record as an object of its public fields and properties.</summary>
    public static JsonValue From(object? thing) => JsonMapping.Write(thing);

    /// <summary>Reads it as a number, a text, an enumeration, a date, a list, a map or a record. A record skips members that it does not know,
    /// and a null where something has to be.</summary>
    /// <returns>Null only for a JSON null.</returns>
    /// <exception cref="JsonException">It does not fit. The message tells where.</exception>
    public T To<T>() => (T)JsonMapping.Read(this, typeof(T))!;

    public void Add(JsonValue item) => Own<List<JsonValue>>().Add(item);
    public bool Remove(string name) => Content is OrderedDictionary<string, JsonValue> members && members.Remove(name);

    /// <summary>The JSON text, the same each time to the last byte.</summary>
    public string ToJson()
    {
        var text = new StringBuilder();
        JsonText.Write(text, this);
        return text.ToString();
    }

    /// <summary>A text as it is, without quotes, and of anything else the JSON text.</summary>
    public override string ToString() => Content as string ?? ToJson();

    static JsonValue Take(JsonReader reader)
    {
        if (reader.Token == JsonTokenType.StartArray)
        {
            var items = new List<JsonValue>();
            while (reader.Read() && reader.Token != JsonTokenType.EndArray)
                items.Add(Take(reader));
            return new(items);
        }
        if (reader.Token != JsonTokenType.StartObject)
            return reader.Value == null ? Null : new(reader.Value);
        var value = new JsonValue();
        while (reader.Read() && reader.Value is string name)
        {
            reader.Read();
            value[name] = Take(reader);
        }
        return value;
    }

    T Own<T>() where T : class, ICollection => Content as T ?? throw new InvalidOperationException($"{this} is another kind of JSON.");
}
