using System.Diagnostics.CodeAnalysis;
using System.Net;
using System.Net.Sockets;
using Game.Net.Connections;

namespace Game.Net.Servers;

/// <summary>
/// Accepts peers, whatever happens to single ones, and gives each a connection; those that have closed serve again.
/// </summary>
public abstract class PoolingServer<TConn> : BaseServer where TConn : BaseConn, new()
{
    public const int MAX_CONN_COUNT = 100000;
    public const int TARGET_CONN_COUNT = 10000;

    /// <summary>How many peers may have knocked before the game has looked at the first of them.</summary>
    const int MostWaiting = 128;

    readonly Dictionary<string, TConn> online = [];
    readonly List<TConn> pool = new(TARGET_CONN_COUNT);
    Socket? listenSocket;

    /// <summary>Everybody who is connected, by address.</summary>
    public IReadOnlyDictionary<string, TConn> DicOnLinePool => online;

    /// <summary>All connections there have been, open and closed.</summary>
    public IReadOnlyList<TConn> reuseablePool => pool;

    /// <summary>How many peers there may be at once. Others are turned away.</summary>
    public int Capacity { get; set; } = MAX_CONN_COUNT;

    public override bool IsListening => listenSocket != null;

    /// <summary>How many peers may come from one address: nobody takes all the places.</summary>
    public int MostFromOneAddress { get; set; } = int.MaxValue;

    /// <summary>From where peers can come.</summary>
    protected abstract IPAddress Reach { get; }

    /// <summary>Begins to talk with a new peer.</summary>
    protected abstract void Greet(TConn conn);

    protected abstract string WhenFull { get; }
    protected abstract string WhenAcceptFails(SocketError error);
    protected abstract string WhenActionFails(string address, Exception error);

    public override void InitComponent()
    {
        if (AutoStartServer)
            StartListen(port);
    }

    public override void StartListen(int port)
    {
        listenSocket?.Dispose();
        listenSocket = null;
        var listener = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        try
        {
            listener.Bind(new IPEndPoint(Reach, port));
            listener.Listen(MAX_CONN_COUNT);
        }
        catch (SocketException error)
        {
            listener.Dispose();
            Obstacle = error.SocketErrorCode == SocketError.AddressAlreadyInUse ? "another program uses it" : error.Message;
            DLogWarning.L(() => $"{Object.Name}：无法监听端口{port}: {error.Message}");
            return;
        }
        listenSocket = listener;
        this.port = ((IPEndPoint)listener.LocalEndPoint!).Port;
        DLogDetail.L(() => $"{Object.Name}：{GetType().Name}开始监听端口：{this.port}");
        new Thread(() => Accept(listener)) { IsBackground = true, Name = $"{Object.Name} accepts" }.Start();
    }

    public override bool TryGetConn(string address, [NotNullWhen(true)] out BaseConn? conn)
    {
        conn = online.GetValueOrDefault(address);
        return conn != null;
    }

    public override Dictionary<string, BaseConn> GetAllConn(Dictionary<string, BaseConn>? dic = null)
    {
        dic ??= [];
        foreach (var (address, conn) in online)
            dic.Add(address, conn);
        return dic;
    }

    /// <summary>Does something with everybody who is connected. One failure does not keep it from the others.</summary>
    public void DoActionToAllConn(Action<TConn> doActionToAll)
    {
        foreach (var (address, conn) in online.ToArray()) // somebody may have to be disconnected
            try
            {
                doActionToAll(conn);
            }
            catch (Exception error)
            {
                DLogError.L(() => WhenActionFails(address, error));
            }
    }

    public override void OnConnDisconnect(BaseConn conn)
    {
        if (conn.RegisteredKey is { } key && online.GetValueOrDefault(key) == conn)
            online.Remove(key);
        conn.RegisteredKey = null;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        listenSocket?.Dispose();
        listenSocket = null;
        for (var i = pool.Count - 1; i >= 0; i--)
        {
            pool[i].Disconnect();
            pool[i].Dispose();
        }
        pool.Clear();
    }

    /// <summary>
    /// Waits at the door, on a thread of its own, until it closes. The system's asynchronous way of waiting ends for good
    /// once the machine has had no socket left.
    /// </summary>
    void Accept(Socket listener)
    {
        var waiting = new SemaphoreSlim(MostWaiting);
        while (!listener.SafeHandle.IsClosed)
            try
            {
                waiting.Wait();
                var peer = listener.Accept();
                if (OpenFiles.AreScarce(peer))
                {
                    peer.Dispose();
                    throw new SocketException((int)SocketError.TooManyOpenSockets);
                }
                actor.Post(() =>
                {
                    waiting.Release();
                    OnAcceptComplete(peer);
                });
            }
            catch (SocketException error) when (!listener.SafeHandle.IsClosed)
            {
                waiting.Release();
                DLoger.LError(WhenAcceptFails(error.SocketErrorCode));
                Thread.Sleep(100); // some sockets will be free soon
            }
            catch (Exception) when (listener.SafeHandle.IsClosed)
            {
            }
    }

    void OnAcceptComplete(Socket peer)
    {
        if (listenSocket == null || IsFromCrowd(peer) || GetOne(peer) is not { } conn)
        {
            peer.Dispose();
            return;
        }
        try
        {
            conn.Reset(peer, this);
            conn.Init(actor, msgHandler);
            AddToOnlinePool(conn);
            Greet(conn);
        }
        catch
        {
            conn.Disconnect();
            throw;
        }
    }

    bool IsFromCrowd(Socket peer)
    {
        if (MostFromOneAddress == int.MaxValue || peer.RemoteEndPoint is not IPEndPoint { Address: var address })
            return false;
        var place = $"{address}:";
        return online.Keys.Count(other => other.StartsWith(place, StringComparison.Ordinal)) >= MostFromOneAddress;
    }

    /// <summary>Finds a connection for a new peer, or says that there is no place left.</summary>
    TConn? GetOne(Socket peer)
    {
        var index = pool.FindIndex(static conn => conn.CanReuse);
        if (index >= 0)
        {
            DLogDetail.L(() => $"{Object.Name}，{peer.RemoteEndPoint}，连接池中重复利用，index：{index}");
            return pool[index];
        }
        if (pool.Count >= Capacity)
        {
            DLoger.LError(WhenFull);
            return null;
        }
        DLogDetail.L(() => $"{Object.Name}，{peer.RemoteEndPoint}，在连接池中新建，index：{pool.Count}");
        pool.Add(new());
        return pool[^1];
    }

    /// <summary>A peer that comes from the address of another takes its place.</summary>
    void AddToOnlinePool(TConn conn)
    {
        if (online.GetValueOrDefault(conn.Address) is { } other && other != conn)
        {
            other.RegisteredKey = null;
            other.Disconnect();
        }
        online[conn.Address] = conn;
        conn.RegisteredKey = conn.Address;
    }
}
