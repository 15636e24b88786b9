/*
 * Carries typed messages between server and clients through two handler tables, keyed by message
 * id, one for each direction. A send writes kind, id and body into a rented writer, which then
 * goes out over a connection or, if the receiver is in this process, is read back at once by
 * Deliver. Read does the same for what came over a line, but starts at the id: its caller has to
 * have taken the kind off already.
 */
namespace Engine.Net;

/// <summary>Messages by type, outside objects. A host hands its own over within the process.</summary>
sealed class Mail(Session session)
{
    readonly Dictionary<uint, Handler> fromClients = [], fromServer = [];

    delegate void Handler(Connection from, ref PacketReader reader);

    /// <summary>
    /// A second handler for the same type takes the place of the first.
    /// </summary>
    public void FromClients<T>(Action<Connection, T> handle) where T : struct, IMessage<T> =>
        fromClients[T.MessageId] = (from, ref reader) =>
        {
            reader.Read(out T message);
            if (reader.Complete)
                handle(from, message);
        };

    public void FromServer<T>(Action<T> handle) where T : struct, IMessage<T> =>
        fromServer[T.MessageId] = (_, ref reader) =>
        {
            reader.Read(out T message);
            if (reader.Complete)
                handle(message);
        };

    public void Clear()
    {
        fromClients.Clear();
        fromServer.Clear();
    }

    public void SendToServer<T>(in T message, Channel channel) where T : struct, IMessage<T>
    {
        using var writer = Write(message);
        // The host's own client has to stand first in the list, as the handler gets it as the
        // sender.
        if (session.Role == Role.Host)
            Deliver(session.Clients[0], writer, fromClients);
        else if (session.Server is { } server)
            server.Send(writer.Bytes, channel);
        else
            session.Warn($"There is no server to send a {typeof(T).Name} to.");
    }

    public void SendToAll<T>(in T message, Channel channel) where T : struct, IMessage<T>
    {
        foreach (var client in session.Clients)
            if (client.IsReady)
                SendTo(client, message, channel);
    }

    public void SendTo<T>(Connection client, in T message, Channel channel) where T : struct, IMessage<T>
    {
        using var writer = Write(message);
        if (client.IsLocal)
            Deliver(client, writer, fromServer);
        else
            client.Send(writer.Bytes, channel);
    }

    /// <summary>Messages that nobody has asked for are left out.</summary>
    public void Read(Connection from, ref PacketReader reader)
    {
        reader.Read(out uint id);
        // The role picks the table, so what a client sends to the server cannot reach a handler
        // for the server's messages.
        if ((session.IsServer ? fromClients : fromServer).TryGetValue(id, out var handler))
            handler(from, ref reader);
        else
            reader.Skip();
    }

    static PacketWriter Write<T>(in T message) where T : struct, IMessage<T>
    {
        var writer = PacketWriter.Rent();
        writer.WriteEnum(MessageKind.Message);
        writer.Write(T.MessageId);
        writer.Write(message);
        return writer;
    }

    static void Deliver(Connection own, PacketWriter written, Dictionary<uint, Handler> to)
    {
        // The handler runs before the send returns, while the writer is still rented.
        var reader = new PacketReader(written.Bytes);
        reader.ReadEnum(out MessageKind _);
        reader.Read(out uint id);
        if (to.TryGetValue(id, out var handler))
            handler(own, ref reader);
    }
}
