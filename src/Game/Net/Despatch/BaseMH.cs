using System.Globalization;
using System.Text.Json;

namespace Game.Net.Despatch;

/// <summary>Takes one kind of message. What the peer has written is read into what the handler wants, or else the handler is not called at all.</summary>
public abstract class BaseMH<TConn>
{
    /// <param name="json">What the message says; empty if it says all by its number.</param>
    public void HandlerMsg(TConn conn, string json) => Read(json)(conn);

    /// <summary>What is to be done with a message, once it has been understood.</summary>
    /// <exception cref="InvalidDataException">It says something else than it should.</exception>
    public abstract Action<TConn> Read(string json);

    /// <summary>Goes to the first argument. Null if there is none: then all are missing.</summary>
    protected static JsonReader? Open(string json)
    {
        if (string.IsNullOrEmpty(json))
            return null;
        var reader = new JsonReader(json);
        GoOn(reader);
        return reader;
    }

    /// <summary>Passes a token that does not count.</summary>
    /// <exception cref="InvalidDataException">It is no JSON.</exception>
    protected static void GoOn(JsonReader? reader)
    {
        try
        {
            reader?.Read();
        }
        catch (JsonException)
        {
            throw new InvalidDataException("消息不是JSON");
        }
    }

    /// <summary>Reads the next argument. Only its place counts, not its name. A number that may be null is one that older games do not send.</summary>
    /// <exception cref="InvalidDataException">It is missing, or something else. What it says is not told: it may be a password.</exception>
    protected static T GetFromJsonReader<T>(JsonReader? reader)
    {
        if (reader == null)
            return Missing<T>();
        GoOn(reader);
        GoOn(reader);
        try
        {
            return reader.Value switch
            {
                null => Nullable.GetUnderlyingType(typeof(T)) != null ? default! : throw new FormatException(),
                string text => FromText<T>(text),
                T value => value,
                int number when typeof(T).IsEnum => (T)Enum.ToObject(typeof(T), Convert.ChangeType(number, Enum.GetUnderlyingType(typeof(T)), null)),
                var value => (T)Convert.ChangeType(value, typeof(T), CultureInfo.InvariantCulture),
            };
        }
        catch (InvalidCastException)
        {
            return Missing<T>();
        }
        catch (Exception error) when (error is JsonException or FormatException or OverflowException)
        {
            throw new InvalidDataException($"消息参数不是{typeof(T).Name}");
        }
    }

    /// <summary>What the handler gets where nothing was said: zero, no text and no document, but a record or a list that is empty.</summary>
    static T Missing<T>() => typeof(T) != typeof(JsonValue) && typeof(T).GetConstructor([]) != null ? Activator.CreateInstance<T>() : default!;

    static T FromText<T>(string text)
    {
        if (typeof(T) == typeof(string))
            return (T)(object)text;
        if (typeof(T) == typeof(char))
            return text.Length > 0 ? (T)(object)text[0] : throw new FormatException();
        var value = JsonValue.Parse(text);
        return value is T same ? same : value.To<T>() ?? Missing<T>();
    }
}
