using System.Net.Sockets;

namespace Game.Net.Connections;

/// <summary>A connection that everybody on its way can read. So it stays on this machine; all others are <see cref="TCPTlsConn"/>s.</summary>
public sealed class TCPConn : BaseConn
{
    /// <summary>How much one peer may ask at one go. Then it is the turn of the others, until the next frame.</summary>
    const int LongestTurn = 128;

    // Made anew for each connection: what is still under way for the last one cannot touch them.
    SocketAsyncEventArgs innArgs = new(), outArgs = new();
    CircularBuffer recvBuffer = new(), sendBuffer = new();
    PacketParser parser = null!;

    public override bool IsOpen => IsWorking && socket != null;

    public override void Connect(string ip, int port)
    {
        Begin();
        var generation = connGeneration;
        Task.Run(async () =>
        {
            try
            {
                var peer = await InTime(patience => Dialler.Dial(ip, port, isPlain: true, LookUp, patience)).ConfigureAwait(false);
                PostToMainThread(() => ProcessConnect(peer, generation));
            }
            catch (Exception error)
            {
                DLogWarning.L(() => $"连接失败：{(error as SocketException)?.SocketErrorCode.ToString() ?? error.Message}");
                Post(generation, SetDisconnect);
            }
        });
    }

    /// <summary>Begins to listen to the peer that a server has accepted.</summary>
    public void StartReceiveForHost() => StartReceive();

    protected override void Begin()
    {
        base.Begin();
        innArgs.Dispose();
        outArgs.Dispose();
        (innArgs, outArgs, recvBuffer, sendBuffer) = (new(), new(), new(), new());
        innArgs.Completed += SocketCompleted;
        outArgs.Completed += SocketCompleted;
        parser = new(recvBuffer);
    }

    protected override void SendInternal(byte[] cdata)
    {
        if (!IsOpen)
        {
            DLog.L(() => $"{Address}: Socket尚未连接");
            return;
        }
        var isIdle = sendBuffer.Length == 0;
        WritePacket(sendBuffer, cdata);
        if (isIdle)
            StartSend();
        else if (sendBuffer.Length > MostUnsent)
            GiveUp("对方不接收数据，积压过多");
    }

    protected override void DoDispose()
    {
        base.DoDispose();
        innArgs.Dispose();
        outArgs.Dispose();
    }

    void ProcessConnect(Socket peer, int generation)
    {
        if (generation != connGeneration)
        {
            peer.Dispose();
            return;
        }
        socket = peer;
        try
        {
            OnConnect();
        }
        finally
        {
            StartReceive();
        }
    }

    /// <summary>Comes on a thread of the system.</summary>
    void SocketCompleted(object? sender, SocketAsyncEventArgs e)
    {
        if (mainThreadContext == null)
            DLog.L(() => $"警告：Tcpconn没有MainThread环境，将在回调线程中执行操作:{e.LastOperation}");
        PostToMainThread(() =>
        {
            if (socket == null)
                return;
            try
            {
                if (e == innArgs)
                {
                    ProcessReceive();
                    StartReceive();
                }
                else if (e == outArgs)
                {
                    ProcessSend();
                    StartSend();
                }
            }
            catch (ObjectDisposedException) when (mainThreadContext == null)
            {
                // Another thread has just closed it. Here nobody else would catch that, and the program would end.
            }
        });
    }

    /// <summary>Hands over what has come, and asks for more, until the peer has none or has had his turn.</summary>
    void StartReceive()
    {
        for (var work = 0; socket != null; work++)
        {
            work += DeliverPackets(LongestTurn - work);
            if (work >= LongestTurn)
            {
                var generation = connGeneration;
                Task.Run(() => Post(generation, StartReceive));
                return;
            }
            innArgs.SetBuffer(recvBuffer.Last);
            if (socket?.ReceiveAsync(innArgs) != false)
                return;
            ProcessReceive();
        }
    }

    void ProcessReceive()
    {
        if (innArgs.SocketError == SocketError.Success && innArgs.BytesTransferred > 0)
            recvBuffer.Fill(innArgs.BytesTransferred);
        else
            SetDisconnect();
    }

    /// <summary>Hands over so many messages at most, and says how many there were.</summary>
    int DeliverPackets(int most)
    {
        var count = 0;
        try
        {
            for (; count < most && parser.Parse(LongestMessage); count++) // a callback may connect anew: then the rest is void
                TryDeliver(parser.GetPacket());
        }
        catch (InvalidDataException error)
        {
            DLoger.LError($"收到错误：ip: {Address} {error.Message}");
            SetDisconnect();
        }
        return count;
    }

    void TryDeliver(byte[] packet)
    {
        try
        {
            Deliver(packet);
        }
        catch (Exception error)
        {
            DLoger.LError($"TCPConn执行回调错误：{error.Message}\r\n{error.StackTrace}");
        }
    }

    void StartSend()
    {
        while (socket != null && sendBuffer.Length > 0)
        {
            outArgs.SetBuffer(sendBuffer.First);
            if (socket.SendAsync(outArgs))
                return;
            ProcessSend();
        }
    }

    /// <summary>Whoever is told something may just have gone: that is no error.</summary>
    void ProcessSend()
    {
        if (outArgs.SocketError == SocketError.Success && outArgs.BytesTransferred > 0)
        {
            sendBuffer.Skip(outArgs.BytesTransferred);
            return;
        }
        DLogWarning.L(() => outArgs.SocketError == SocketError.Success ? "对方已断开" : $"Socket发送错误{outArgs.SocketError}");
        SetDisconnect();
    }
}
