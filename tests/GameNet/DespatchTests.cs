/*
 * Checks how messages find their way between modules and a connection, by number and by the shape
 * of their JSON. Begin places a client whose MemoryConn records what is sent; the tests then feed
 * it answers with Receive, and the handlers of Tasks write what they got to the Probe journal. The
 * order of that journal shows who was called and when. The last test goes over a socket instead,
 * with Desk as the server's module.
 */
using Game.Net;
using Game.Net.Despatch;
using Game.Net.Servers;

namespace Tests.GameNet;

public class DespatchTests
{
    /// <summary>
    /// The despatcher adds a line to this file, in the application's folder, for a number without a
    /// handler.
    /// </summary>
    const string UnhandledFile = "未找到消息托管记录.txt";

    MemoryConn conn = null!;
    ClientMsgDespatcher despatcher = null!;
    Tasks module = null!;

    void Begin()
    {
        Place(new("network")
        {
            new Actor(), new MemoryClient().As(out var client), new ClientMsgDespatcher().As(out despatcher), new MsgDespatcherBinder(),
            new("tasks") { new Tasks().As(out module) },
        });
        // The client makes its connection while it is being placed, so it can be fetched only now.
        conn = (MemoryConn)client.conn;
        // The notice goes into the same list as the sent text, which lets a test see that it comes
        // before the sending.
        client.onSendMsg += id => conn.Sent.Add($"about to send {id}");
    }

    [GameTest]
    public void A_module_asks_and_hears_the_answers()
    {
        Begin();
        module.Claim(5);
        Assert.That(conn.Sent, Is.EqualTo(new[] { "about to send 2801", """2801{"0":5}""" }));

        despatcher.onReceiveMsg += id => Probe.Write($"<{id}");
        conn.Receive(2801, """{"0":10}""");
        conn.Receive(2800, "");
        conn.Receive(1, """{"0":"{\"state\":\"success\"}"}""");
        // A number where a text with a document belongs still reaches the handler of message 1,
        // which then finds no state to print.
        conn.Receive(1, """{"0":5}""");
        conn.Receive(2205, """{"0":0,"1":"map"}""");
        conn.Receive(610, "plain");
        // The number noted by onReceiveMsg stands before the handler's words, so listeners hear of
        // a message first. The 10 has become Claim.Late, and message 610 arrives as raw text.
        AssertJournal("<2801 claimed:Late <2800 renewed <1 state:success <1 state: <2205 0:map <610 plain");
    }

    /// <summary>The server answers questions of one kind in their order, and others between them.</summary>
    [GameTest]
    public void Each_question_hears_its_own_answer()
    {
        Begin();
        module.Ask("first");
        // Running synchronously, the continuation writes within the Receive that brings the
        // answer; otherwise its place in the journal would be left to chance.
        module.Verify("Tim").ContinueWith(static answer => Probe.Write($"Tim:{answer.Result["a"]}"), TaskContinuationOptions.ExecuteSynchronously);
        module.Ask("second");
        Assert.That(conn.Sent.Where(static sent => sent[0] != 'a'), Is.EqualTo(new[] { """2205{"0":"first","1":1}""", """70{"0":"{\"name\":\"Tim\"}"}""", """2205{"0":"second","1":1}""" }));
        conn.Receive(2205, """{"0":1,"1":"one"}""");
        conn.Receive(70, """{"0":"{\"a\":5}"}""");
        // The malformed answer must not use up a question: "second" is still waiting and gets the
        // next one. The third answer finds no question left and goes to the registered handler.
        Assert.That(() => conn.Receive(2205, """{"0":"?"}"""), Throws.InstanceOf<InvalidDataException>(), "that was no answer");
        conn.Receive(2205, """{"0":2,"1":"two"}""");
        conn.Receive(2205, """{"0":3,"1":"nobody has asked"}""");
        AssertJournal("first=1:one Tim:5 second=2:two 3:nobody has asked");
    }

    [GameTest]
    public void One_module_can_wait_for_an_answer_which_goes_to_no_handler()
    {
        Begin();
        var answer = module.Verify("Tim");
        Assert.That(conn.Sent[^1], Is.EqualTo("""70{"0":"{\"name\":\"Tim\"}"}"""));
        conn.Receive(2800, "");
        Assert.That(() => conn.Receive(70, """{"0":5}"""), Throws.Exception, "that was no answer: it goes on waiting");
        Assert.That(answer.IsCompleted, Is.False);
        conn.Receive(70, """{"0":"{\"a\":1}"}""");
        // The first good answer completed the task and passed the handler by; with nobody waiting,
        // this one goes to the handler and gives "verified:2".
        conn.Receive(70, """{"0":"{\"a\":2}"}""");
        Assert.That(answer.Result["a"]!.Content, Is.EqualTo(1));
        AssertJournal("renewed verified:2");
    }

    [GameTest]
    public void Who_waits_hears_that_no_answer_can_come()
    {
        Begin();
        var answer = module.Verify("Tim");
        module.Ask("question");
        // A break fails the questions already asked, and those asked while it lasts fail too.
        // After the new Connect nothing old is waiting, so both answers go to the handlers.
        conn.Disconnect();
        var another = module.Verify("Tom");
        module.Ask("another");
        Assert.That(new[] { answer, another }.Select(task => task.Exception?.InnerException), Is.All.InstanceOf<IOException>());
        conn.Connect("", 0);
        conn.Receive(70, """{"0":"{\"a\":2}"}""");
        conn.Receive(2205, """{"0":0,"1":"map"}""");
        AssertJournal("question:lost another:lost verified:2 0:map");
    }

    [GameTest]
    public void What_nobody_handles_is_noted_once_without_its_text()
    {
        Begin();
        DLoger.onLog += (_, line) => Probe.Write(line.Contains("没有") ? line : "");
        // Three messages give one log line and one line in the file. The log tells the length of
        // the text, 11 characters here, but not the text itself.
        for (var i = 0; i < 3; i++)
            conn.Receive(777, """{"0":"ppw"}""");
        Assert.That(Probe.Read().Trim(), Is.EqualTo("没有该类型消息托管:777 消息长度：11"));
        Assert.That(File.ReadAllText(Path.Combine(Application.Current.Folder, UnhandledFile)), Is.EqualTo("777 消息执行，但未找到Handler\r\n"));
        // A thousand new numbers follow, yet the file stops at 200 lines, the one for 777
        // included.
        for (ushort id = 3100; id < 4100; id++)
            conn.Receive(id, "");
        Assert.That(File.ReadAllLines(Path.Combine(Application.Current.Folder, UnhandledFile)), Has.Length.EqualTo(200));
    }

    /// <summary>The whole way: a module of a server, behind both its doors, answers a peer.</summary>
    [GameTest]
    public void A_server_answers_through_modules_of_its_own()
    {
        Certificates.Install();
        Place(new("server")
        {
            new Actor(), new TcpServer().As(out var near), new TcpTlsServer().As(out var far), new MsgDespatcher(), new MsgDespatcherBinder(), new Desk(),
        });
        using var visitor = new Visitor(near.port);
        // The first four bytes hold the length, lowest byte first: 9 here and 10 in the reply,
        // which therefore takes 4 + 10 = 14 bytes.
        visitor.SendHex("09000000 ABC96CAC1BD653E541");
        Assert.That(visitor.ReadHex(14), Is.EqualTo("0A000000ABC96CAC1BD653E10CD8"));
        Assert.That(far.msgHandler, Is.EqualTo(near.msgHandler));
    }

    /// <summary>
    /// The handler's type parameter turns the bare number of the answer into this enum.
    /// </summary>
    enum Claim : ushort { Fine, Late = 10 }

    sealed class Tasks : ClientMsgHandler
    {
        public override void Init()
        {
            // The second registration for 2800 takes the place of this one, so "replaced" must not
            // turn up in a journal.
            RegisterHandler(2800, () => Probe.Write("replaced"));
            RegisterHandler(2800, OnRenewed);
            RegisterHandler<Claim>(2801, OnClaimed);
            RegisterHandler(1, document => Probe.Write($"state:{document?["state"]}"));
            RegisterHandler<int, string>(2205, (code, map) => Probe.Write($"{code}:{map}"));
            RegisterHandler(70, document => Probe.Write($"verified:{document!["a"]}"));
            RegisterRawStrHandler(610, text => Probe.Write(text!));
        }

        public void Claim(int task) => Send(2801, task);

        /// <summary>
        /// The first callback gets the answer, the second is called when none can come any more.
        /// </summary>
        public void Ask(string name) => Ask(2205, [name, TankType.E1], (int code, string map) => Probe.Write($"{name}={code}:{map}"), () => Probe.Write($"{name}:lost"));

        public Task<JsonValue> Verify(string name) => SendAndWaitMsgCallBack(70, new() { ["name"] = name });

        static void OnRenewed() => Probe.Write("renewed");

        static void OnClaimed(Claim result) => Probe.Write($"claimed:{result}");
    }

    sealed class Desk : BaseMsgHandler
    {
        /// <summary>
        /// Doubling the number shows that the reply was worked out here and is no mere echo.
        /// </summary>
        public override void Init() => RegisterHandler<int>(2801, (conn, task) => conn.Send(2801, task * 2));
    }
}
