using System.Globalization;

namespace Engine.Net;

// What comes in, what goes out, and what comes of nonsense.
sealed partial class Session : ITransportListener
{
    const int MostClients = 32;

    Allowance warnings = new(perSecond: 1, most: 20);
    int unwritten;

    public ulong Protocol => ulong.Parse(application.Build.AsSpan(..16), NumberStyles.HexNumber, CultureInfo.InvariantCulture);

    /// <summary>Client: whether the server did not let it in, as it has another <see cref="Protocol"/>.</summary>
    public bool IsOtherVersion { get; private set; }

    /// <summary>To all clients that stand in the scene, but one; or to the server.</summary>
    public void SendToOthers(ReadOnlySpan<byte> message, Channel channel, Connection? except = null)
    {
        server?.Send(message, channel);
        foreach (var client in clients)
            if (client.IsReady && client != except)
                client.Send(message, channel);
    }

    /// <summary>Writes a warning, unless there have been too many.</summary>
    public void Warn(string text)
    {
        if (!warnings.Take())
        {
            unwritten++;
            return;
        }
        Log.Warn(unwritten > 0 ? $"{text} ({unwritten} warnings of the network were left out.)" : text);
        unwritten = 0;
    }

    /// <summary>Warns that something is not to be done here, and answers what comes of it.</summary>
    public T Refuse<T>(string text, T result)
    {
        Warn(text);
        return result;
    }

    /// <summary>Client: there is no way to the server, or none any more.</summary>
    public void LoseServer(string reason)
    {
        Log.Info(server == null ? $"No connection to {Address}:{Port}: {reason}." : $"The server is gone: {reason}.");
        Network.ReportDisconnected();
        Stop(keepObjects: false); // unless a listener has done it in its own way
    }

    void Receive()
    {
        transport?.Poll();
        for (var i = clients.Count - 1; i >= 0; i--)
            clients[i].CountTraffic();
    }

    void Send()
    {
        Scenes.Check();
        Objects.SendChanges();
        server?.Flush();
        foreach (var client in clients)
            client.Flush();
        if (server != null || HasRemoteClients)
            transport?.Flush();
    }

    void ITransportListener.Opened(ILine line)
    {
        line.Connection = new(this, IsServer ? ++lastClient : 0, line);
        if (IsServer)
        {
            clients.Add(line.Connection);
            MakeRoom();
            Scenes.Invite(line.Connection);
            Network.ReportClientConnected(line.Connection);
        }
        else
        {
            server = line.Connection;
            Network.ReportConnected();
        }
    }

    void ITransportListener.Closed(ILine? line, string reason, Ending end)
    {
        line?.Connection?.HasLeft = end == Ending.Goodbye;
        if (IsServer)
        {
            if (line?.Connection is not { } client || !clients.Remove(client))
                return;
            Network.ReportClientDisconnected(client);
            Objects.DestroyAllOf(client);
            return;
        }
        IsOtherVersion = end == Ending.OtherVersion;
        LoseServer(reason);
    }

    /// <summary>
    /// Nobody shuts a battle for others by lines that come to nothing. If there are too many, one of them goes: of the address that has most, the oldest.
    /// </summary>
    void MakeRoom()
    {
        if (clients.Count(static client => client.IsOpen) > MostClients)
            clients.Where(static client => client is { IsOpen: true, IsLocal: false, HasPlayed: false })
                .GroupBy(static client => client.Host).MaxBy(static neighbours => neighbours.Count())?.First().Disconnect();
    }

    void ITransportListener.Received(ILine line, ReadOnlySpan<byte> packet, Channel channel)
    {
        if (line.Connection is not { IsOpen: true } from)
            return;
        var messages = from.Unpack(packet, channel);
        for (var i = 0; i < messages.Count && from.IsOpen && (!IsServer || from.TakeMessage(messages[i].Length)); i++)
            Read(from, new(messages[i]) { FiniteOnly = IsServer });
    }

    void Read(Connection from, PacketReader message)
    {
        message.ReadEnum(out MessageKind kind);
        message.Require(kind is MessageKind.Call or MessageKind.Message || IsServer == (kind == MessageKind.Ready));
        try
        {
            if (!message.Failed)
                Read(kind, from, ref message);
        }
        catch (Exception error) // a fault of the game's own: the others play on
        {
            if (warnings.Take())
                Log.Error($"A {kind} message from {from} failed.", error);
            return;
        }
        if (!message.Complete)
            from.Suspect($"a malformed {kind} message", Connection.Fault);
    }

    void Read(MessageKind kind, Connection from, ref PacketReader message)
    {
        switch (kind)
        {
            case MessageKind.Scene: Scenes.Follow(ref message); break;
            case MessageKind.Ready: Scenes.Admit(from, ref message); break;
            case MessageKind.Spawn: Objects.ReadSpawn(ref message); break;
            case MessageKind.Despawn: Objects.ReadDespawn(ref message); break;
            case MessageKind.Owner: Objects.ReadOwner(ref message); break;
            case MessageKind.State: Objects.ReadState(ref message); break;
            case MessageKind.Call: Objects.ReadCall(from, ref message); break;
            case MessageKind.Message: Mail.Read(from, ref message); break;
        }
    }
}
