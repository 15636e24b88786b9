using System.Buffers.Binary;
using System.Net;
using System.Text;

namespace Game.Net.Connections;

/// <summary>
/// A connection between the game and the game server, seen from either end. Whatever goes wrong is logged and closes it; nobody gets an exception.
/// All of it belongs to the game's thread, and so do its callbacks.
/// </summary>
public abstract partial class BaseConn : DisposableObject
{
    /// <summary>How many bytes may wait for a peer that does not take them.</summary>
    protected const int MostUnsent = 8 * PacketParser.MAX_PACKET_SIZE;

    readonly List<int> lockForMsg = [];

    /// <summary>Brings home what sockets have done on other threads.</summary>
    public IMainThreadAsync? mainThreadContext { get; set; }

    public Action<BaseConn>? onConnect { get; set; }

    /// <summary>It has closed, or could not be made. Comes once for each connection.</summary>
    public Action<BaseConn>? onDisconnect { get; set; }

    /// <summary>A message has come, and can be read.</summary>
    public Action<BaseConn, byte[]>? onReceive { get; set; }

    public BaseConnData? connData { get; set; }

    /// <summary>For whoever looks after silent peers: a new one begins with a beat.</summary>
    public bool heartBeated { get; set; } = true;

    /// <summary>Whether it is not closed. It may still be on its way to its peer.</summary>
    public bool IsWorking { get; private set; } = true;

    /// <summary>Whether there is a peer who can hear what is said now.</summary>
    public virtual bool IsOpen => IsWorking;

    /// <summary>Where the peer of a server is. A client knows where it went.</summary>
    public string Address { get; private set; } = "";

    /// <summary>By which address of this machine the peer of a server has found it.</summary>
    public string Host { get; private set; } = "";

    /// <summary>Under which name the server that accepted it finds it.</summary>
    public string? RegisteredKey { get; internal set; }

    /// <summary>Whether it can serve another peer.</summary>
    public virtual bool CanReuse => !IsWorking && lockForMsg.Count == 0 && RegisteredKey == null;

    /// <summary>How long a peer may take to answer, and to agree on a secret.</summary>
    public TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(10);

    /// <summary>Bytes that a message of the peer may have. Until all of it is here, it fills memory.</summary>
    public int LongestMessage { get; set; } = PacketParser.MAX_PACKET_SIZE;

    internal Dialler.LookUp LookUp { get; set; } = Dns.GetHostAddressesAsync;

    /// <summary>Sets out for a server. It may be given by its name.</summary>
    public abstract void Connect(string ip, int port);

    public void Disconnect() => SetDisconnect();

    public void Init(IMainThreadAsync mActor, Action<BaseConn, byte[]>? mMsgHandler) => (mainThreadContext, onReceive) = (mActor, mMsgHandler);

    public void OnConnect() => onConnect?.Invoke(this);

    public void OnDisconnect() => onDisconnect?.Invoke(this);

    /// <summary>Sends a message that says all by its number.</summary>
    public void Send(ushort msgType) => SendStr(msgType, "");

    /// <summary>Sends a message with a text.</summary>
    public void SendStr(ushort msgType, string json)
    {
        var data = new byte[sizeof(ushort) + Encoding.UTF8.GetByteCount(json)];
        BinaryPrimitives.WriteUInt16LittleEndian(data, msgType);
        Encoding.UTF8.GetBytes(json, data.AsSpan(sizeof(ushort)));
        Send(data);
    }

    /// <summary>Sends a message, and leaves its bytes scrambled.</summary>
    public virtual void Send(byte[] data)
    {
        if (data.Length > PacketParser.MAX_PACKET_SIZE)
            DLoger.LError($"{Address}：消息{BinaryPrimitives.ReadUInt16LittleEndian(data)}过长，未发送：{data.Length}字节");
        else
            SendInternal(VEncryption.Encrypt(data));
    }

    /// <summary>Takes in a message as it came over the wire.</summary>
    public void OnReceive(byte[] data) => onReceive?.Invoke(this, VEncryption.Decrypt(data));

    public bool CheckIfMsgLocked(ushort msgCode) => lockForMsg.Contains(msgCode);

    /// <summary>Somebody works on a message of this peer: until he is done, nobody else gets the connection.</summary>
    public void Add____________MsgLock____________(ushort msgCode) => lockForMsg.Add(msgCode);

    public void Remove_________MsgLock____________(ushort msgCode) => lockForMsg.Remove(msgCode);

    /// <summary>Sends a scrambled message.</summary>
    protected abstract void SendInternal(byte[] cdata);

    protected static void WritePacket(CircularBuffer buffer, byte[] cdata)
    {
        Span<byte> length = stackalloc byte[PacketParser.PACKET_SIZE_LENGTH];
        BinaryPrimitives.WriteInt32LittleEndian(length, cdata.Length);
        buffer.Write(length);
        buffer.Write(cdata);
    }
}
