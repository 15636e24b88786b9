namespace Engine.Net;

public static partial class Network
{
    /// <summary>Client: sends a message outside objects.</summary>
    public static void SendToServer<T>(in T message, Channel channel = Channel.Reliable) where T : struct, IMessage<T> =>
        Session.Mail.SendToServer(message, channel);

    /// <summary>Server: sends a message to all clients that stand in the scene.</summary>
    public static void SendToAll<T>(in T message, Channel channel = Channel.Reliable) where T : struct, IMessage<T> =>
        Session.Mail.SendToAll(message, channel);

    /// <summary>Server: sends a message to one client.</summary>
    public static void SendTo<T>(Connection client, in T message, Channel channel = Channel.Reliable) where T : struct, IMessage<T> =>
        Session.Mail.SendTo(client, message, channel);

    /// <summary>Server: says what to do with a kind of message, until the role ends.</summary>
    public static void FromClients<T>(Action<Connection, T> handle) where T : struct, IMessage<T> => Session.Mail.FromClients(handle);

    /// <summary>Client: says what to do with a kind of message, until the role ends.</summary>
    public static void FromServer<T>(Action<T> handle) where T : struct, IMessage<T> => Session.Mail.FromServer(handle);
}
