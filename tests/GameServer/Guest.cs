using System.Buffers.Binary;
using System.Text;
using Tests.GameNet;

namespace Tests.GameServer;

/// <summary>A game written by others: it knows the game server by its bytes alone.</summary>
sealed class Guest(int port, string from = "127.0.0.1") : IDisposable
{
    static readonly byte[] Scramble = Convert.FromHexString("5AC3178E2BF469D03CA571E80FB64D92");

    readonly Visitor line = new(port, from);

    /// <summary>All that has come before the last answer, such as <c>50 {"0":"{\"coin\":1200}"}</c>.</summary>
    public List<string> Pushes { get; } = [];

    public bool IsLeft => line.IsLeft;

    public void Send(int message, string body = "")
    {
        byte[] content = [(byte)message, (byte)(message >> 8), .. Encoding.UTF8.GetBytes(body)];
        Turn(content);
        line.Send([.. BitConverter.GetBytes(content.Length), .. content]);
    }

    public void SendBytes(params byte[] bytes) => line.Send(bytes);

    /// <summary>Sends a message and reads on until its answer has come.</summary>
    public string Ask(int message, string body = "", int? answer = null)
    {
        Send(message, body);
        return Read(answer ?? message);
    }

    /// <summary>Reads on until a message has come, and gives its text.</summary>
    public string Read(int message)
    {
        Pushes.Clear();
        while (true)
        {
            var content = ReadBytes(BinaryPrimitives.ReadInt32LittleEndian(ReadBytes(4)));
            Turn(content);
            var (id, text) = (BinaryPrimitives.ReadUInt16LittleEndian(content), Encoding.UTF8.GetString(content.AsSpan(2)));
            if (id == message)
                return text;
            Pushes.Add($"{id} {text}");
        }
    }

    /// <summary>Sends a document, as the game does with its logins, and reads the one that answers it.</summary>
    public JsonValue AskFor(int message, JsonValue document, int? answer = null) =>
        Document(Ask(message, new JsonValue { ["0"] = document.ToJson() }.ToJson(), answer));

    /// <summary>Becomes a new player, and hears all that the server has to tell him first.</summary>
    /// <returns>What he has to show next time.</returns>
    public JsonValue Register() => AccountOf(Greeted(AskFor(3, new(), answer: 1)));

    /// <inheritdoc cref="Register"/>
    public JsonValue LogIn(JsonValue account) => Greeted(AskFor(1, account));

    public static JsonValue Document(string body) => JsonValue.Parse(JsonValue.Parse(body)["0"]!.ToString());

    /// <summary>A text of a player's data, by the name of its table.</summary>
    public static JsonValue Part(JsonValue login, string name) => JsonValue.Parse(login["content"]![name]!.ToString());

    public static JsonValue AccountOf(JsonValue login) => new() { ["id"] = Part(login, "player")["id"], ["ppw"] = Part(login, "player")["ppw"] };

    public void Dispose() => line.Dispose();

    /// <summary>Whoever has got in asks something: the answer comes after the news.</summary>
    JsonValue Greeted(JsonValue login)
    {
        if (login["content"]?["player"] != null)
            Ask(620);
        return login;
    }

    /// <summary>Takes long ones in parts: a socket holds only so much.</summary>
    byte[] ReadBytes(int count)
    {
        var bytes = new List<byte>(count);
        while (bytes.Count < count)
            bytes.AddRange(Convert.FromHexString(line.ReadHex(Math.Min(count - bytes.Count, 4096))));
        return [.. bytes];
    }

    static void Turn(byte[] bytes)
    {
        for (var i = 0; i < bytes.Length; i++)
            bytes[i] ^= Scramble[i % Scramble.Length];
    }
}
