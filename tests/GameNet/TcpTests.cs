/*
 * Runs the game's plain TCP server and client against raw sockets on one machine, to pin down the
 * byte format, the limits on peers and messages, and the reuse of connection objects. A server
 * test calls Serve first, since it sets the server field and with it the port that a Visitor
 * dials. Sockets work at their own pace, so tests let frames go by in Visitor.Until before they
 * judge what a peer has caused. Messages land in the heard list by way of Hear, unless a test
 * brings its own handler. The last two tests turn the roles round and let a TCPConn do the
 * calling.
 */
using System.Text;
using Game.Net;
using Game.Net.Connections;
using Game.Net.Servers;

namespace Tests.GameNet;

public class TcpTests
{
    /// <summary>
    /// Filled in order of arrival. The client tests also add "on", "off" and log lines, so that one
    /// comparison checks content and order together.
    /// </summary>
    readonly List<string> heard = [];
    TcpServer server = null!;

    /// <summary>
    /// Without a handler, messages go to Hear. No port is given here, so callers must read it from
    /// the server afterwards.
    /// </summary>
    TcpServer Serve(int capacity = 10, Action<BaseConn, byte[]>? handler = null)
    {
        Place(new("server") { new Actor(), new TcpServer { Capacity = capacity, msgHandler = handler ?? Hear }.As(out server) });
        return server;
    }

    /// <summary>
    /// The first two bytes are the message number and the rest is UTF-8 text: the bytes 3C 00 alone
    /// become "60". Fewer than two bytes would throw.
    /// </summary>
    void Hear(BaseConn conn, byte[] data) => heard.Add($"{BitConverter.ToUInt16(data)}{Encoding.UTF8.GetString(data, 2, data.Length - 2)}");

    [GameTest]
    public void One_address_has_only_so_many_places()
    {
        Serve().MostFromOneAddress = 2;
        // These two are disposed by hand, because the moment at which each leaves matters to the
        // count.
        var (first, second) = (new Visitor(server.port), new Visitor(server.port));
        Visitor.Until(() => server.DicOnLinePool.Count == 2);
        using var third = new Visitor(server.port);
        Visitor.Until(() => third.IsLeft);
        first.Dispose();
        // The place is free only once the server has noticed the departure. A fourth visitor
        // calling earlier could be turned away like the third.
        Visitor.Until(() => server.DicOnLinePool.Count == 1);
        using var fourth = new Visitor(server.port);
        Visitor.Until(() => server.DicOnLinePool.Count == 2);
        second.Dispose();
    }

    [GameTest]
    public void Messages_are_these_bytes_both_ways()
    {
        Serve();
        using var visitor = new Visitor(server.port);
        // A message is a four-byte length, lowest byte first, and then that many bytes of number
        // and text, which look different on the wire: 66C3 is heard as 60. The third message
        // announces 0x19 = 25 bytes, but only 11 come now and 14 with the next send, so it must be
        // held back until it is whole.
        visitor.SendHex("02000000 66C3  09000000 ABC96CAC1BD653E541  19000000 CAC26CAC1BD653F2D938D7");
        Visitor.Until(() => heard.Count == 2);
        visitor.SendHex("0D8A3D6FBE78F235B45F861CB541");
        Visitor.Until(() => heard.Count == 3);
        Assert.That(heard, Is.EqualTo(new[] { "60", """2801{"0":5}""", """400{"0":"坦克","1":true}""" }));

        var conn = server.GetAllConn()[visitor.Address];
        conn.Send(60);
        conn.SendStr(2801, """{"0":5}""");
        // Two messages, each with its length in front: 4 + 2 bytes, then 4 + 9.
        Assert.That(visitor.ReadHex(6 + 13), Is.EqualTo("0200000066C3" + "09000000ABC96CAC1BD653E541"));
    }

    /// <summary>Its triangles are done when somebody opens the oven.</summary>
    sealed class SlowModel(ManualResetEventSlim oven) : Model
    {
        /// <summary>
        /// Blocks the thread that draws until the oven opens, so an unfinished model keeps its
        /// thread occupied.
        /// </summary>
        protected override void Draw(Pen pen)
        {
            oven.Wait();
            pen.Box(0, 0, 0, 1, 1, 1);
        }
    }

    /// <summary>A player's own server lives in his game, which has more models to bake at its first start than the machine has cores.</summary>
    [GameTest]
    public void Players_are_heard_while_the_machine_bakes()
    {
        Serve();
        using var visitor = new Visitor(server.port);
        visitor.SendHex("02000000 66C3");
        // Makes sure that the connection stands before the baking begins, so that only the hearing
        // is tested under load.
        Visitor.Until(() => heard.Count == 1, "a first word");
        using var oven = new ManualResetEventSlim();
        // Twenty models for each core, 160 on a machine with 8, none of which can finish before
        // the oven is set.
        Task[] baked = [.. Enumerable.Range(0, 20 * Environment.ProcessorCount).Select(_ => new SlowModel(oven).Baked(0))];
        try
        {
            visitor.SendHex("02000000 66C3");
            Visitor.Until(() => heard.Count == 2, "a word");
        }
        finally
        {
            // Must happen even if the wait above fails. The bakings have to be over before the
            // oven is disposed at the end of the method.
            oven.Set();
            Task.WaitAll(baked);
        }
    }

    [GameTest]
    public void Bad_peers_are_sent_away_and_nobody_else_notices()
    {
        Serve(handler: (conn, data) =>
        {
            // Looks only at the low byte of the number, which is enough to tell 99 from 60 here.
            if (data[0] == 99)
                throw new InvalidOperationException("no such message");
            conn.SendStr(60, "");
        });
        using var good = new Visitor(server.port);
        // Lengths that no message may have: less than the two bytes of a number, negative, one
        // above the limit of 0xFFFF0, and the first four letters of a web request, which read as a
        // length are 542393671.
        foreach (var length in (int[])[0, 1, -1, 0xFFFF1, BitConverter.ToInt32("GET "u8)])
        {
            using var bad = new Visitor(server.port);
            bad.Send(BitConverter.GetBytes(length));
            Visitor.Until(() => bad.IsLeft);
            AssertError("收到错误：ip: ", bad.Address, $"{length}");
        }
        good.SendHex("02000000 39C3 02000000 66C3");
        Assert.That(good.ReadHex(6), Is.EqualTo("0200000066C3"), "a message that fails does not stop the next one");
        AssertError("TCPConn执行回调错误：no such message\r\n");
        // The pool also counts connections in use: one object belongs to the good visitor, and the
        // five bad ones shared the other in turn.
        Assert.That((server.DicOnLinePool.Count, server.reuseablePool.Count), Is.EqualTo((1, 2)), "the place of the bad ones was used again");
    }

    [GameTest]
    public void A_peer_whose_messages_never_fit_is_sent_away_before_the_log_is_full()
    {
        Serve(handler: (_, _) => throw new InvalidDataException("bad"));
        using var bad = new Visitor(server.port);
        // A thousand well-formed messages of two bytes each, so it is the handler that fails and
        // not the reading of lengths.
        bad.Send([.. Enumerable.Repeat<byte[]>([2, 0, 0, 0, 0, 0], 1000).SelectMany(message => message)]);
        Visitor.Until(() => bad.IsLeft);
        // One of the 21 lines is the farewell, so 20 failures were logged before the rest of the
        // thousand was cut off.
        Assert.That(GameTestAttribute.Errors, Has.Count.EqualTo(21));
        Assert.That(GameTestAttribute.Errors.FindAll(line => line.Contains($"{bad.Address}：消息错误过多")), Has.Count.EqualTo(1));
        GameTestAttribute.Errors.Clear();
    }

    [GameTest]
    public void A_flood_takes_a_small_part_of_each_frame()
    {
        var (flood, others) = (0, 0);
        Serve(handler: (_, data) =>
        {
            if (data[0] == 60)
                others++;
            else
                flood++;
        });
        using var bad = new Visitor(server.port);
        var messages = Enumerable.Repeat<byte[]>([2, 0, 0, 0, 0, 0], 60000).SelectMany(message => message).ToArray();
        // Sent from another thread, since a blocking send of 360000 bytes may have to wait until
        // the game reads, and this thread must go on turning the frames.
        var flooding = Task.Run(() => bad.Send(messages));
        using var good = new Visitor(server.port);
        good.SendHex("02000000 66C3");
        // Runs until the whole flood is heard. With fewer than 200 messages a frame that takes
        // over 300 frames, and the good visitor's single word must have come through by the time
        // half of them are done.
        for (var before = 0; flood < 60000; before = flood)
        {
            Frames();
            Assert.That(flood - before, Is.LessThan(200));
            if (flood > 30000)
                Assert.That(others, Is.EqualTo(1));
        }
        flooding.Wait();
    }

    [GameTest]
    public void A_peer_that_never_reads_is_given_up()
    {
        Serve();
        using var deaf = new Visitor(server.port);
        using var good = new Visitor(server.port);
        Visitor.Until(() => server.DicOnLinePool.Count == 2);
        // With its number this is 1000002 bytes, still under the limit for one message, so the
        // sending fails because nobody reads and not because of the length.
        var text = new string('x', 1_000_000);
        // The connection is looked up anew on each turn, because the frames in between may have
        // removed it. At most 100 MB are sent before the test stops trying.
        for (var i = 0; i < 100 && server.DicOnLinePool.ContainsKey(deaf.Address); i++)
        {
            server.DicOnLinePool[deaf.Address].SendStr(1, text);
            Frames();
        }
        AssertError(deaf.Address, "对方不接收数据");
        server.DoActionToAllConn(conn => conn.Send(60));
        Assert.That(good.ReadHex(6), Is.EqualTo("0200000066C3"));
    }

    [GameTest]
    public void A_last_word_arrives()
    {
        Serve();
        using var visitor = new Visitor(server.port);
        Visitor.Until(() => server.DicOnLinePool.Count == 1);
        var conn = server.DicOnLinePool.Values.Single();
        conn.Send(60);
        // Follows the send with no frame in between, so the word may still be waiting when the
        // connection is told to end.
        conn.Disconnect();
        Assert.That(visitor.ReadHex(6), Is.EqualTo("0200000066C3"));
        // Comes after the reading, as this check throws away what it receives. Unlike IsLeft it
        // fails on a reset, so the server has to close in an orderly way.
        Visitor.Until(() => visitor.IsLeftInPeace);
    }

    [GameTest]
    public void What_fails_for_one_peer_is_done_for_the_others()
    {
        Serve();
        using var first = new Visitor(server.port);
        using var second = new Visitor(server.port);
        Visitor.Until(() => server.DicOnLinePool.Count == 2);
        server.DoActionToAllConn(conn =>
        {
            // One action throws and the other still has to run. The failure is logged with the
            // address, and the connection it concerned stays.
            if (conn.Address == first.Address)
                throw new InvalidOperationException("no");
            conn.Disconnect();
        });
        AssertError($"server，批处理连接时发生错误，地址：{first.Address}\r\nno");
        Assert.That(server.DicOnLinePool.Keys, Is.EqualTo(new[] { first.Address }));
    }

    [GameTest]
    public void What_is_too_long_is_not_sent_and_the_connection_lives()
    {
        Serve();
        using var visitor = new Visitor(server.port);
        Visitor.Until(() => server.DicOnLinePool.Count == 1);
        var conn = server.DicOnLinePool.Values.Single();
        // The two bytes of the number count too: 0xFFFF0 - 1 + 2 = 0xFFFF1 = 1048561, one more
        // than allowed. The next text is one character shorter and fits exactly, as its length
        // prefix F0FF0F00 shows.
        conn.SendStr(80, new('x', 0xFFFF0 - 1));
        AssertError("80", "1048561");
        conn.SendStr(80, new('x', 0xFFFF0 - 2));
        Assert.That(visitor.ReadHex(4), Is.EqualTo("F0FF0F00"));
    }

    [GameTest]
    public void A_closed_connection_serves_the_next_peer_unless_somebody_still_works_for_the_last()
    {
        Serve();
        var (ended, data) = (0, new Data());
        using (new Visitor(server.port))
        {
            Visitor.Until(() => server.DicOnLinePool.Count == 1);
            var conn = server.DicOnLinePool.Values.Single();
            conn.onDisconnect += _ => ended++;
            conn.connData = data;
            data.conn = conn;
            // Locks are counted for each message number: two added and one removed leave 700
            // locked, and that keeps the object from being reused after its peer has gone.
            conn.Add____________MsgLock____________(700);
            conn.Add____________MsgLock____________(700);
            conn.Remove_________MsgLock____________(700);
        }
        Visitor.Until(() => server.DicOnLinePool.Count == 0);
        var first = server.reuseablePool[0];
        // The end of the peer disposes its data and unties both sides at once, whatever the lock.
        // Only the reuse waits.
        Assert.That((ended, data.IsDisposed, data.conn, first.connData, first.CanReuse, first.CheckIfMsgLocked(700)), Is.EqualTo((1, true, (BaseConn?)null, (BaseConnData?)null, false, true)));

        // As the first object is still locked, this peer makes the pool grow to two.
        using (new Visitor(server.port))
            Visitor.Until(() => server.reuseablePool.Count == 2);
        Visitor.Until(() => server.DicOnLinePool.Count == 0);
        first.Remove_________MsgLock____________(700);
        using (var third = new Visitor(server.port))
        {
            Visitor.Until(() => server.DicOnLinePool.Count == 1);
            // With the last lock gone, the first object is handed out again and the pool stays at
            // two.
            Assert.That((server.DicOnLinePool[third.Address], server.reuseablePool.Count), Is.EqualTo((first, 2)));
        }
        Visitor.Until(() => server.DicOnLinePool.Count == 0);
        // The handler added for the first peer must not have been carried over to the third, or it
        // would have counted again.
        Assert.That(ended, Is.EqualTo(1), "the next peer is none of the last one's business");
    }

    [GameTest]
    public void A_full_server_turns_peers_away_until_somebody_leaves()
    {
        Serve(capacity: 1);
        var first = new Visitor(server.port);
        using var second = new Visitor(server.port);
        Visitor.Until(() => second.IsLeft);
        AssertError("Tcp池已满，最大连接数量为1，可能受到攻击");
        first.Dispose();
        // Without this wait the third visitor could call while the only place still counts as
        // taken.
        Visitor.Until(() => server.DicOnLinePool.Count == 0);
        using var third = new Visitor(server.port);
        third.SendHex("02000000 66C3");
        Visitor.Until(() => heard.Count == 1);
    }

    [GameTest]
    public void A_server_says_if_its_port_is_taken_and_can_start_again_at_once()
    {
        Serve();
        using var visitor = new Visitor(server.port);
        Visitor.Until(() => server.DicOnLinePool.Count == 1);
        // Does not start by itself, so that the failed attempt below is the first one and its
        // obstacle can be read.
        Place(new("second") { new Actor(), new TcpServer { port = server.port, AutoStartServer = false }.As(out var second) });
        Assert.That(second.IsListening, Is.False);
        second.StartListen(server.port);
        Assert.That((second.IsListening, second.Obstacle), Is.EqualTo((false, "another program uses it")));

        server.Object.DestroyNow();
        Visitor.Until(() => visitor.IsLeft);
        // The port must be usable at once, although the system may still remember the connection
        // that was just closed on it.
        second.StartListen(second.port);
        Assert.That(second.IsListening);
    }

    [GameTest]
    public void A_client_sends_and_hears_and_may_go_elsewhere_at_any_time()
    {
        using var listener = Visitor.Listen(out var port);
        Place(new("network") { new Actor().As(out var actor) });
        var conn = new TCPConn { onConnect = _ => heard.Add("on"), onDisconnect = _ => heard.Add("off") };
        conn.Init(actor, Hear);
        conn.Connect("localhost", port);
        conn.Send(Msg.HEARTBEAT); // too early: dropped
        using var first = Visitor.Accept(listener);
        Visitor.Until(() => heard.Count == 1);
        conn.Send(Msg.HEARTBEAT);
        Assert.That(first.ReadHex(6), Is.EqualTo("0200000066C3"));
        // Two of nine announced bytes. If they were kept across the change of server, they would
        // spoil the first message from the second one.
        first.SendHex("09000000 ABC9"); // the rest never comes

        conn.Connect("127.0.0.1", port);
        using var second = Visitor.Accept(listener);
        Visitor.Until(() => heard.Count == 2);
        second.SendHex("02000000 66C3");
        // Ends only the visitor's sending direction. The client must still deliver the 60 that
        // came before, and then treat the half-open line as ended.
        second.Finish();
        Visitor.Until(() => heard.Count == 4);
        Assert.That(heard, Is.EqualTo(new[] { "on", "on", "60", "off" }), "a change of place is no end, and half a connection is none");
        Assert.That(first.IsLeft && second.IsLeft);
    }

    [GameTest]
    public void What_everybody_can_read_stays_on_this_machine()
    {
        Place(new("network") { new Actor().As(out var actor) });
        var conn = new TCPConn { onDisconnect = _ => heard.Add("off") };
        conn.Init(actor, Hear);
        DLoger.onLog += (_, line) => heard.Add(line);
        // An address reserved for documentation. The client refuses it for not being local and
        // reports "off", though it was never connected.
        conn.Connect("192.0.2.1", 1034);
        Visitor.Until(() => heard.Count == 2);
        Assert.That(heard, Is.EqualTo(new[] { "连接失败：192.0.2.1 不在本机，必须使用TLS连接", "off" }));
    }

    sealed class Data : BaseConnData;
}
