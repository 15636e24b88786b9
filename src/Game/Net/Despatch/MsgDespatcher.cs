using System.Buffers.Binary;
using System.Text;
using Game.Net.Connections;

namespace Game.Net.Despatch;

/// <summary>Brings each message to whom it concerns: one handler for each kind. A later one takes the place of an earlier one.</summary>
public class MsgDespatcher : ObjectInActor
{
    /// <summary>A peer may try out all numbers there are: nobody wants to read that.</summary>
    const int MostLogged = 200;

    readonly Dictionary<ushort, BaseMH<BaseConn>> handlerConnDic = [];
    readonly HashSet<ushort> loggedMsgs = [];

    /// <summary>Takes in a message as it comes from a connection.</summary>
    public virtual void HandlerMsg(BaseConn conn, byte[] data) => HandlerMsg(conn, IdOf(data), TextOf(data));

    public void HandlerMsg(BaseConn conn, ushort msg, string cb)
    {
        if (handlerConnDic.TryGetValue(msg, out var handler))
        {
            handler.HandlerMsg(conn, cb);
            return;
        }
        if (loggedMsgs.Count >= MostLogged || !loggedMsgs.Add(msg))
            return;
        DLogWarning.L(() => $"没有该类型消息托管:{msg} 消息长度：{cb.Length}"); // not what it says: that may be secret
        STool.AppendTextFile("未找到消息托管记录.txt", $"{msg} 消息执行，但未找到Handler\r\n");
    }

    public void RegisterHandler(ushort msg, Action<BaseConn> mh) => RegisterHandlerInternal(msg, new MH<BaseConn>(mh));

    public void RegisterHandler<T0>(ushort msg, Action<BaseConn, T0> mh) => RegisterHandlerInternal(msg, new MH<BaseConn, T0>(mh));

    public void RegisterHandler<T0, T1>(ushort msg, Action<BaseConn, T0, T1> mh) => RegisterHandlerInternal(msg, new MH<BaseConn, T0, T1>(mh));

    public void RegisterHandler<T0, T1, T2>(ushort msg, Action<BaseConn, T0, T1, T2> mh) =>
        RegisterHandlerInternal(msg, new MH<BaseConn, T0, T1, T2>(mh));

    public void RegisterHandler<T0, T1, T2, T3>(ushort msg, Action<BaseConn, T0, T1, T2, T3> mh) =>
        RegisterHandlerInternal(msg, new MH<BaseConn, T0, T1, T2, T3>(mh));

    public void RegisterHandler<T0, T1, T2, T3, T4>(ushort msg, Action<BaseConn, T0, T1, T2, T3, T4> mh) =>
        RegisterHandlerInternal(msg, new MH<BaseConn, T0, T1, T2, T3, T4>(mh));

    /// <summary>For a message that is read as it is written. Its text is null if it says all by its number.</summary>
    public void RegisterHandlerRawString(ushort msg, Action<BaseConn, string?> strHandler) => RegisterHandlerInternal(msg, new StrMH<BaseConn>(strHandler));

    public virtual void RegisterHandlerInternal(ushort msg, BaseMH<BaseConn> handler)
    {
        if (handlerConnDic.ContainsKey(msg))
            DLogDetail.L(() => $"注册消息处理字典中，已包含消息ID：{msg}，将被替换");
        handlerConnDic[msg] = handler;
    }

    protected bool Knows(ushort msg) => handlerConnDic.ContainsKey(msg);

    protected static ushort IdOf(byte[] data) => BinaryPrimitives.ReadUInt16LittleEndian(data);

    protected static string TextOf(byte[] data) => Encoding.UTF8.GetString(data.AsSpan(sizeof(ushort)));
}
