namespace GameServer.Desks;

/// <summary>
/// Checks who a player is in the store that he comes from. Only the store could tell: so on this machine everybody is believed, as there is nobody to
/// deceive, and from elsewhere nobody is.
/// </summary>
sealed class ChannelDesk : Desk
{
    /// <summary>What a store's own server says when all is well.</summary>
    const int Fine = 200;

    public override void Init()
    {
        RegisterHandler<JsonValue?>(Msg.CHANNEL_OPPO_LOGIN_CHECK_SSOID, (conn, login) => Check(conn, Msg.CHANNEL_OPPO_LOGIN_CHECK_SSOID, NameIn(login, "ssoid")));
        RegisterHandler<JsonValue?>(Msg.CHANNEL_VIVO_PRE_VERIFY_ID, (conn, login) => Check(conn, Msg.CHANNEL_VIVO_PRE_VERIFY_ID, NameIn(login, "playerID")));
        RegisterHandler<string, string>(Msg.CHANNEL_GARDEN233_VERIFY_ID, (conn, uid, _) => Check(conn, Msg.CHANNEL_GARDEN233_VERIFY_ID, uid));
        RegisterHandler<string, string>(Msg.CHANNEL_XIAOMI_LOGIN_CHECK, (conn, uid, _) =>
        {
            if (IsBelieved(conn, uid))
                conn.Send(Msg.CHANNEL_XIAOMI_LOGIN_CHECK, Fine, uid);
            else
                Refusals.Send(conn, Msg.CHANNEL_XIAOMI_LOGIN_CHECK);
        });
    }

    static void Check(BaseConn conn, ushort message, string name)
    {
        if (IsBelieved(conn, name))
            conn.Send(message, ErrorCode.Success, name);
        else
            Refusals.Send(conn, message);
    }

    static bool IsBelieved(BaseConn conn, string name) => conn is TCPConn && name.Length > 0;

    static string NameIn(JsonValue? login, string member) => login?[member]?.ToString() ?? "";
}
