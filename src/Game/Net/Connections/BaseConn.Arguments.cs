using System.Globalization;

namespace Game.Net.Connections;

// A message carries its arguments by their place: Send(2801, 5, "abc") says {"0":5,"1":"abc"}. Whatever is more than a word travels as JSON in a text.
public abstract partial class BaseConn
{
    /// <summary>Sends a message with any number of arguments.</summary>
    /// <inheritdoc cref="Send{T0}" path="/exception"/>
    public void SendAll(ushort msgType, IReadOnlyList<object?> arguments)
    {
        if (arguments.Count == 0)
            Send(msgType);
        else
            SendAll(msgType, [.. arguments.Select(WriteToJ)]);
    }

    /// <summary>Sends a message with an argument: a word, a number, or anything that <see cref="JsonValue.From"/> can write.</summary>
    /// <exception cref="OverflowException">An enumeration travels as a number from 0 to 65535.</exception>
    public void Send<T0>(ushort msgType, T0 a0) => SendAll(msgType, WriteToJ(a0));

    /// <inheritdoc cref="Send{T0}"/>
    public void Send<T0, T1>(ushort msgType, T0 a0, T1 a1) => SendAll(msgType, WriteToJ(a0), WriteToJ(a1));

    /// <inheritdoc cref="Send{T0}"/>
    public void Send<T0, T1, T2>(ushort msgType, T0 a0, T1 a1, T2 a2) => SendAll(msgType, WriteToJ(a0), WriteToJ(a1), WriteToJ(a2));

    /// <inheritdoc cref="Send{T0}"/>
    public void Send<T0, T1, T2, T3>(ushort msgType, T0 a0, T1 a1, T2 a2, T3 a3) =>
        SendAll(msgType, WriteToJ(a0), WriteToJ(a1), WriteToJ(a2), WriteToJ(a3));

    /// <inheritdoc cref="Send{T0}"/>
    public void Send<T0, T1, T2, T3, T4>(ushort msgType, T0 a0, T1 a1, T2 a2, T3 a3, T4 a4) =>
        SendAll(msgType, WriteToJ(a0), WriteToJ(a1), WriteToJ(a2), WriteToJ(a3), WriteToJ(a4));

    /// <inheritdoc cref="Send{T0}"/>
    public void Send<T0, T1, T2, T3, T4, T5>(ushort msgType, T0 a0, T1 a1, T2 a2, T3 a3, T4 a4, T5 a5) =>
        SendAll(msgType, WriteToJ(a0), WriteToJ(a1), WriteToJ(a2), WriteToJ(a3), WriteToJ(a4), WriteToJ(a5));

    static JsonValue WriteToJ<T>(T value) => value switch
    {
        null => "",
        int number => number,
        bool flag => flag,
        string text => text,
        char sign => (int)sign,
        float real => real,
        Enum member => (int)Convert.ToUInt16(member, CultureInfo.InvariantCulture),
        _ => JsonValue.From(value).ToJson(),
    };

    void SendAll(ushort msgType, params ReadOnlySpan<JsonValue> arguments)
    {
        var body = new JsonValue();
        for (var i = 0; i < arguments.Length; i++)
            body[$"{i}"] = arguments[i];
        SendStr(msgType, body.ToJson());
    }
}
