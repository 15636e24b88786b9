using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Game.Framework.Json;
using Game.Net;
using Game.Net.Connections;

namespace Bench.GameServer;

/// <summary>A player as a game server knows him: a line, and what comes through it.</summary>
sealed class Caller : IDisposable
{
    readonly Socket line = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };

    public Caller(int port) => line.Connect(IPAddress.Loopback, port);

    /// <summary>All that the server knows of him, as it has told at his login.</summary>
    public JsonValue Data { get; private set; } = new();

    /// <summary>What he has to show next time.</summary>
    public string Account => Arguments(new JsonValue { ["id"] = Player["id"], ["ppw"] = Player["ppw"] }.ToJson());

    JsonValue Player => JsonValue.Parse(Data["player"]!.ToString());

    /// <param name="account">Nothing for a new player.</param>
    public void SendLogin(string? account = null) => Send(account == null ? Msg.REGISTER : Msg.LOGIN, account ?? Arguments("{}"));

    public async Task ReadLogin() => Data = JsonValue.Parse(JsonValue.Parse(await Read(Msg.LOGIN))["0"]!.ToString())["content"]!;

    public void Send(ushort message, string text = "")
    {
        byte[] content = [.. BitConverter.GetBytes(message), .. Encoding.UTF8.GetBytes(text)];
        line.Send([.. BitConverter.GetBytes(content.Length), .. VEncryption.Encrypt(content)]);
    }

    /// <summary>Waits for a message, and passes over all others.</summary>
    public async Task<string> Read(ushort message)
    {
        while (true)
        {
            var content = VEncryption.Decrypt(await ReadBytes(BinaryPrimitives.ReadInt32LittleEndian(await ReadBytes(4))));
            if (BinaryPrimitives.ReadUInt16LittleEndian(content) == message)
                return Encoding.UTF8.GetString(content.AsSpan(2));
        }
    }

    public void Dispose() => line.Dispose();

    /// <summary>A message with one argument.</summary>
    public static string Arguments(string argument) => new JsonValue { ["0"] = argument }.ToJson();

    async Task<byte[]> ReadBytes(int count)
    {
        var bytes = new byte[count];
        for (var read = 0; read < count;)
            read += await line.ReceiveAsync(bytes.AsMemory(read)) is > 0 and var some ? some : throw new IOException("The server has hung up.");
        return bytes;
    }
}
