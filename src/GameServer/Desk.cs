using GameServer.Accounts;

namespace GameServer;

/// <summary>
/// Answers the messages of one feature. Each desk is a file of its own, and the server finds it. What an answer has changed in the player, and in others
/// whom it has got from <see cref="AccountRegister.With"/>, is on disk, and they have been told, before the answer goes out; if anything fails, nothing has
/// changed, and he hears a no.
/// </summary>
abstract class Desk : BaseMsgHandler
{
    protected AccountRegister Accounts { get; private set; } = null!;

    public override void InitComponent()
    {
        base.InitComponent();
        Accounts = Above<AccountRegister>();
    }

    /// <summary>Whoever is at the other end; somebody new, if he has not said anything yet.</summary>
    public static Player PlayerOf(BaseConn conn) => (Player)(conn.connData ??= new Player { conn = conn });

    /// <summary>Answers a message of somebody who is logged in.</summary>
    protected void Answer(ushort message, Func<Player, Reply> work) =>
        RegisterHandler(message, conn => Serve(conn, message, work));

    /// <inheritdoc cref="Answer(ushort, Func{Player, Reply})"/>
    protected void Answer<T0>(ushort message, Func<Player, T0, Reply> work) =>
        RegisterHandler<T0>(message, (conn, a0) => Serve(conn, message, player => work(player, a0)));

    /// <summary>Answers a message that is a document. If there is none, or something else in its place, that is an empty one.</summary>
    protected void Answer(ushort message, Func<Player, JsonValue, Reply> work) =>
        RegisterHandler<JsonValue?>(message, (conn, document) => Serve(conn, message, player => work(player, document ?? new())));

    /// <inheritdoc cref="Answer(ushort, Func{Player, Reply})"/>
    protected void Answer<T0, T1>(ushort message, Func<Player, T0, T1, Reply> work) =>
        RegisterHandler<T0, T1>(message, (conn, a0, a1) => Serve(conn, message, player => work(player, a0, a1)));

    /// <inheritdoc cref="Answer(ushort, Func{Player, Reply})"/>
    protected void Answer<T0, T1, T2>(ushort message, Func<Player, T0, T1, T2, Reply> work) =>
        RegisterHandler<T0, T1, T2>(message, (conn, a0, a1, a2) => Serve(conn, message, player => work(player, a0, a1, a2)));

    /// <inheritdoc cref="Answer(ushort, Func{Player, Reply})"/>
    protected void Answer<T0, T1, T2, T3>(ushort message, Func<Player, T0, T1, T2, T3, Reply> work) =>
        RegisterHandler<T0, T1, T2, T3>(message, (conn, a0, a1, a2, a3) => Serve(conn, message, player => work(player, a0, a1, a2, a3)));

    /// <summary>Tells a player why something has not come as he may have expected.</summary>
    protected void Explain(Player player, [TextKey] string why) => Accounts.Tell(player, Msg.COMMON_ALERT_INFO, why);

    void Serve(BaseConn conn, ushort message, Func<Player, Reply> work)
    {
        var player = PlayerOf(conn);
        if (!player.IsLoggedIn)
            Accounts.Settle(); // he may be about to be
        if (!player.IsLoggedIn)
        {
            if (!player.HasLeft)
                conn.Send(Msg.REQUEST_RELOGIN);
            Refusals.Send(conn, message);
            return;
        }
        Accounts.Do(() =>
        {
            Accounts.With(player.Id);
            if (Msg.GetMsgDailyLimit(message) is var limit && (limit < 0 || player.MayToday($"message_{message}", limit)))
            {
                if (work(player) is var reply && reply != Reply.Later)
                    Accounts.Tell(player, message, reply);
            }
            else
                Accounts.Then(() => Refusals.Send(conn, message));
        }, refuse: error => Refusals.Send(conn, message, error));
    }
}
