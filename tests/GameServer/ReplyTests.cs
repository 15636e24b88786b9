/*
 * Sends replies to a connection in memory and compares the text: a lone array becomes argument 0
 * as JSON text, while separate values take the keys 0, 1 and so on.
 */
using GameServer;
using Tests.GameNet;

namespace Tests.GameServer;

public class ReplyTests
{
    [GameTest]
    public void A_list_is_one_argument_whatever_it_is_made_of()
    {
        Reply[] replies = [new(new[] { "a", "b" }), new(new object[] { 1, "b" }), new(ErrorCode.Success, new[] { new RankType() }), new(), new(1, "b")];
        var conn = new MemoryConn();
        foreach (var reply in replies)
            reply.SendTo(conn, 7);
        Assert.That(conn.Sent, Is.EqualTo(new[] { """7{"0":"[\"a\",\"b\"]"}""", """7{"0":"[1,\"b\"]"}""", """7{"0":0,"1":"[0]"}""", "7", """7{"0":1,"1":"b"}""" }));
    }
}
