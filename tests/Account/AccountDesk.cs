/*
 * Plays the server's side of registering and logging in, so that tests can take a client through
 * both. Init binds the two handlers. REGISTER fills Accounts, and LOGIN checks the password
 * against it, so an account has to be in there before it logs in. Both end in Answer, which notes
 * the message in Heard and sends what Welcome builds.
 */
using Game.Net;
using Game.Net.Connections;

namespace Tests.Account;

/// <summary>As much of a game server as a login needs: it makes accounts and knows them again.</summary>
sealed class AccountDesk : BaseMsgHandler
{
    static readonly string[] Parts =
        ["tank", "tank_extra", "shell", "paint", "paint_extra", "component", "component_extra", "friend", "cmap_info", "cmap_favos", "player_extra", "store", "task", "task_record"];

    /// <summary>Passwords by account.</summary>
    public Dictionary<int, string> Accounts { get; } = [];

    /// <summary>What came in, by message.</summary>
    public List<ushort> Heard { get; } = [];

    public static JsonValue Welcome(int id, string password, int loginTimes = 1)
    {
        // The player goes in as JSON text and not as a nested object, just as each part is the
        // text "{}".
        var content = new JsonValue { ["player"] = new JsonValue { ["id"] = id, ["ppw"] = password, ["login_times"] = loginTimes, ["nickname"] = "Tim" }.ToJson() };
        foreach (var part in Parts)
            content[part] = "{}";
        return new() { ["state"] = "success", ["content"] = content };
    }

    public override void Init()
    {
        RegisterHandler(Msg.REGISTER, (conn, _) =>
        {
            // Numbers follow from the count: 10001 comes first, then 10002. Taking an account out
            // of Accounts could make a number come twice.
            var id = 10001 + Accounts.Count;
            Accounts[id] = $"secret{id}";
            Answer(conn, Msg.REGISTER, id);
        });
        RegisterHandler(Msg.LOGIN, (conn, rq) =>
        {
            var id = rq!["id"]!.To<int>();
            Assert.That(rq["ppw"]!.To<string>(), Is.EqualTo(Accounts[id]));
            Answer(conn, Msg.LOGIN, id);
        });
    }

    void Answer(BaseConn conn, ushort msg, int id)
    {
        Heard.Add(msg);
        // The reply is a LOGIN message after REGISTER, too. Since login_times is the length of
        // Heard, registering and then logging in gives 1 and then 2.
        conn.Send(Msg.LOGIN, Welcome(id, Accounts[id], Heard.Count));
    }
}
