using System.Net;
using System.Net.Sockets;
using Game.Net.Servers;

namespace Game.Net.Connections;

// From one peer to the next: a connection that has closed can be made again, or given to another peer.
public abstract partial class BaseConn
{
    /// <summary>How many messages of a peer may be unreadable. Each writes to the log, and somebody has to read that.</summary>
    const int MostFailures = 20;

    BaseServer? myServer;
    int failures;

    protected Socket? socket { get; set; }

    /// <summary>Another number for each peer, and for none: work for an earlier one is known by it, and dropped.</summary>
    protected int connGeneration { get; private set; }

    /// <summary>Belongs to a peer that a server has accepted, and has forgotten the last one.</summary>
    public void Reset(Socket s, BaseServer ser)
    {
        Begin();
        (socket, myServer, onConnect, onDisconnect, heartBeated) = (s, ser, null, null, true);
        LongestMessage = ser.LongestGreeting;
        lockForMsg.Clear();
        (Address, Host) = ($"{s.RemoteEndPoint}", $"{(s.LocalEndPoint as IPEndPoint)?.Address}");
        Dialler.Tune(s);
    }

    /// <summary>Starts over with nothing sent and nothing received.</summary>
    protected virtual void Begin()
    {
        CloseSocket();
        (IsWorking, failures) = (true, 0);
        connGeneration++;
    }

    /// <summary>Closes the connection, and tells everybody once.</summary>
    protected void SetDisconnect()
    {
        CloseSocket();
        if (!IsWorking)
            return;
        IsWorking = false;
        connGeneration++;
        try
        {
            connData?.Dispose();
        }
        finally
        {
            connData = null;
            myServer?.OnConnDisconnect(this);
            OnDisconnect();
        }
    }

    /// <summary>Ends the line in peace. If it merely closed while it listens, the peer might lose what he has not read yet.</summary>
    protected virtual void CloseSocket()
    {
        try
        {
            socket?.Shutdown(SocketShutdown.Both);
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException)
        {
            // it has ended already
        }
        socket?.Close();
        socket = null;
    }

    protected override void DoDispose()
    {
        (mainThreadContext, onConnect, onDisconnect, onReceive) = (null, null, null, null);
        SetDisconnect();
    }

    /// <summary>Hands over a message that has arrived. Failures go to the caller. A server puts up with only so much nonsense.</summary>
    protected void Deliver(byte[] packet)
    {
        if (myServer != null && !IsWorking)
            return; // he has been sent away, and his last words are not to be taken for those of the next peer
        try
        {
            OnReceive(packet);
        }
        catch (InvalidDataException)
        {
            if (myServer != null && ++failures == MostFailures)
                GiveUp("消息错误过多");
            throw;
        }
    }

    /// <summary>Sends away a peer that does harm.</summary>
    protected void GiveUp(string reason)
    {
        DLoger.LError($"{Address}：{reason}，断开链接");
        SetDisconnect();
    }

    protected void PostToMainThread(Action action)
    {
        if (mainThreadContext is { } context)
            context.Post(action);
        else
            action();
    }

    /// <summary>Does something on the game's thread, if the connection is still the same by then.</summary>
    protected void Post(int generation, Action action) => PostToMainThread(() =>
    {
        if (generation == connGeneration)
            action();
    });

    /// <summary>Waits for a peer, but not for ever.</summary>
    protected async Task<T> InTime<T>(Func<CancellationToken, Task<T>> work)
    {
        using var patience = new CancellationTokenSource(Patience);
        try
        {
            return await work(patience.Token).ConfigureAwait(false);
        }
        catch (OperationCanceledException)
        {
            throw new SocketException((int)SocketError.TimedOut);
        }
    }
}
