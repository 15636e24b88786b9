using Game.Net.Despatch;
using GameServer.Accounts;

namespace GameServer;

/// <summary>
/// Hears everybody first: counts what he asks for, and sees to it that he gets an answer if none of the <see cref="Desk"/>s has one for him.
/// </summary>
sealed class Reception : MsgDespatcher
{
    /// <summary>Messages that two desks want to answer: one of them would wait for its players in vain.</summary>
    public List<ushort> Disputed { get; } = [];

    AccountRegister Accounts => field ??= Object.Find<AccountRegister>()!;

    public override void RegisterHandlerInternal(ushort msg, BaseMH<BaseConn> handler)
    {
        if (Knows(msg))
            Disputed.Add(msg);
        base.RegisterHandlerInternal(msg, handler);
    }

    public override void HandlerMsg(BaseConn conn, byte[] data)
    {
        conn.heartBeated = true;
        var (player, message) = (Desk.PlayerOf(conn), IdOf(data));
        if (player.Calls.Allows(message))
            try
            {
                if (Knows(message))
                {
                    HandlerMsg(conn, message, TextOf(data));
                    return;
                }
            }
            catch (Exception error)
            {
                Refuse(conn => Refusals.Send(conn, message, error));
                throw;
            }
        else if (player.Calls.IsFlood)
        {
            DLoger.LError($"{conn.Address}：请求过于频繁，断开链接");
            conn.Disconnect();
            return;
        }
        Refuse(conn => Refusals.Send(conn, message));

        // His game knows answers by their order: no refusal may overtake what still waits for the disk.
        void Refuse(Action<BaseConn> send) => Accounts.Do(() => Accounts.Then(() =>
        {
            if (player.conn is { } open)
                send(open);
        }));
    }
}
