/*
 * Feeds a server bad, excessive or faulty input and checks that it cuts off the sender or drops
 * the message while the rest goes on. The server runs on the thread of the test; clients are peers
 * on threads of their own, and what they send is handled as the battle runs its frames. Logged
 * errors gather in GameTestAttribute.Errors, where leftovers fail a test, so each test consumes
 * those it provokes. One test skips the network and hands damaged bytes straight to a tank.
 */
namespace Tests.Net;

/// <summary>A bad client costs itself the connection, and nobody else anything.</summary>
public class HostileTests
{
    /// <summary>What a vandal sends in each of 30 frames.</summary>
    static IEnumerable<TestCaseData> Nonsense()
    {
        // The delegate is the one argument of the test; the display name tells the cases apart in
        // the results, which a delegate could not do by itself.
        static TestCaseData Case(string name, Action<Vandal, Random> send) => new TestCaseData(send).SetArgDisplayNames(name);
        // The upper bound is exclusive, so there are 1 to 899 bytes and the packet is never empty.
        yield return Case("noise", (vandal, random) => vandal.SendRaw(Bytes(random, random.Next(1, 900))));
        // Comes to 904 bytes, which is below the 1000 that MemoryNet gives as its longest
        // datagram.
        yield return Case("noise in datagrams", (vandal, random) => vandal.SendRaw([(byte)random.Next(255), 0, 0, 0, .. Bytes(random, 900)], Channel.Unreliable));
        yield return Case("noise that can be unpacked", (vandal, random) => vandal.Send(Bytes(random, random.Next(1, 900))));
        yield return Case("orders that only a server gives", (vandal, _) => vandal.Send([(byte)MessageKind.Spawn, 9, 0, 0, 0]));
        // The spread makes 500 separate messages of three bytes each: it is their number that
        // counts here, where the next case sends a single message of 15,005 bytes.
        yield return Case("a flood of messages", (vandal, _) => vandal.Send([.. Enumerable.Repeat<byte[]>([(byte)MessageKind.Ready, 0, 0], 500)]));
        yield return Case("a flood of bytes", (vandal, random) => vandal.Send([(byte)MessageKind.Message, 1, 2, 3, 4, .. Bytes(random, 15_000)]));
        yield return Case("messages that swell", (vandal, _) => vandal.SendRaw([0xFF, 0xFF, 0x7F, .. new byte[300_000]]));
        yield return Case("commands for the tanks of others", (vandal, _) => vandal.Send([.. Enumerable.Repeat<byte[]>([(byte)MessageKind.Call, 1, 0, 1, 0], 10)]));
        yield return Case("calls that do not exist", (vandal, _) => vandal.Send([(byte)MessageKind.Call, 1, 0, 200, 0]));
    }

    [GameTest]
    [TestCaseSource(nameof(Nonsense))]
    public void It_is_thrown_out_and_the_others_play_on(object nonsense)
    {
        using var battle = new TestBattle();
        var honest = battle.Join();
        var tank = Template.Make("Tests/Light").Get<TestTank>();
        Network.SetPlayer(Network.Clients[0], tank.Object);
        var vandal = new Vandal(battle);
        // A fixed seed gives the same noise in every run, so a failure can be repeated.
        var random = new Random(1);
        // Stops as soon as the connection is gone. A case that needs several frames to be noticed
        // has up to 30 of them.
        for (var i = 0; i < 30 && !vandal.IsOut; i++)
        {
            ((Action<Vandal, Random>)nonsense)(vandal, random);
            vandal.Frames();
        }
        Assert.That(vandal.IsOut);
        // Something must be logged, but at most 24 entries: a vandal must not be able to fill the
        // log either. Clearing them afterwards keeps them from failing the test.
        Assert.That(GameTestAttribute.Errors, Is.Not.Empty.And.Count.LessThan(25), "warnings");
        GameTestAttribute.Errors.Clear();

        // Empties the journal, so that the check below sees only the shot of the honest client.
        Probe.Read();
        honest.Do(() => Scene.Find<TestTank>()!.Fire(null, default, []));
        battle.Frames(2);
        AssertJournal("Light.Fire   False");
        // The one left is the honest client, whose shot has just arrived.
        Assert.That(Network.Clients, Has.Count.EqualTo(1));
    }

    [GameTest]
    public void Who_confirms_nothing_is_thrown_out_before_the_server_drowns()
    {
        using var battle = new TestBattle();
        battle.Join();
        // Lines of this MemoryNet report the number as it stands, so the server meets a backlog of
        // 10,000 packets without having to send them.
        battle.Net.Unconfirmed = 10_000;
        battle.Frames(3);
        Assert.That(Network.Clients, Is.Empty);
        AssertError("no receipts");
    }

    [GameTest]
    public void An_honest_client_may_send_much_and_after_a_hitch_all_at_once()
    {
        using var battle = new TestBattle();
        var client = battle.Join();
        Network.SetPlayer(Network.Clients[0], Template.Make("Tests/Light"));
        // The tank has to reach the client first, because the lambda below looks it up in the
        // client's own scene.
        battle.Frames(2);
        for (var i = 0; i < 1000; i++)
        {
            // Frames 0 and 500 send 500 calls at once, like a client after a hitch; the other 998
            // send two. That makes 2,996 calls in all.
            var count = i % 500 == 0 ? 500 : 2;
            // The lambda reads the loop variable on the thread of the peer. This works because Do
            // returns only after the lambda has run, so i stands still meanwhile.
            client.Do(() =>
            {
                for (var j = 0; j < count; j++)
                    Scene.Find<TestTank>()!.Drive(new(i, Vector3.One, Quaternion.Identity, 1));
            });
            battle.Frames();
        }
        Assert.That(Network.Clients, Has.Count.EqualTo(1));
    }

    [GameTest]
    public void Numbers_from_clients_are_finite_in_payloads_too()
    {
        using var battle = new TestBattle();
        var client = battle.Join();
        Network.SetPlayer(Network.Clients[0], Template.Make("Tests/Light"));
        battle.Frames(2);
        Probe.Read();
        // Frame is 1 so that an accepted movement would show in the last check, which expects 0.
        var nowhere = new Movement(1, new(float.NaN), Quaternion.Identity, 0);
        // The bad number travels inside a payload here and as a plain argument in the next call,
        // and the two end differently: the shot is still carried out, while Drive is refused as a
        // malformed call.
        client.Do(() => Scene.Find<TestTank>()!.Fire(null, Payload.Of(nowhere), []));
        client.Do(() => Scene.Find<TestTank>()!.Drive(nowhere));
        battle.Frames(2);
        AssertJournal("Light.Fire   False"); // and nobody has driven
        AssertError("malformed Call");
        client.Do(() => Assert.That(Scene.Find<TestTank>()!.Movement.Frame, Is.Zero));
    }

    [GameTest]
    public void A_fault_of_the_game_is_written_down_and_the_next_message_still_comes()
    {
        using var battle = new TestBattle();
        var client = battle.Join();
        // Enter "a" has 0 tanks and makes the handler throw; "b" has 1 and is written down. Both
        // are sent before the next frame, so the failure of the first must not take the second
        // with it.
        Network.FromClients<Enter>((_, enter) => Probe.Write(enter.Tanks == 0 ? throw new InvalidOperationException("no tanks") : enter.Name));
        client.Do(() =>
        {
            Network.SendToServer(new Enter("a", 0));
            Network.SendToServer(new Enter("b", 1));
        });
        battle.Frames(2);
        AssertJournal("b");
        AssertError("no tanks");
    }

    /// <summary>Good calls and states with some wrong bytes: whatever they do, nothing is thrown.</summary>
    [GameTest]
    public void Bent_messages_are_read_without_an_exception()
    {
        using var battle = new TestBattle(isHost: true);
        var tank = Template.Make("Tests/Heavy").FindBelow<HeavyTestTank>()!;
        Network.Spawn(tank.Net.Object);
        (tank.Name, tank.Skills, tank.Target) = ("name", [1, 2, 3], tank);
        var random = new Random(3);
        using var writer = PacketWriter.Rent();
        for (var i = 0; i < 30_000; i++)
        {
            writer.Clear();
            // The bytes behind this random one are a real state of the tank, so that reading gets
            // further than it would with pure noise.
            writer.Write((byte)random.Next(8));
            tank.WriteAll(writer);
            // The upper bound is exclusive, so at least the last byte is missing, and sometimes
            // nothing is left.
            var bytes = writer.Bytes[..random.Next(writer.Length)].ToArray();
            // Overwrites up to three bytes. The check of the length is needed because an empty
            // array has no index to write to.
            for (var j = random.Next(4); j > 0 && bytes.Length > 0; j--)
                bytes[random.Next(bytes.Length)] = (byte)random.Next(256);
            var reader = new PacketReader(bytes) { FiniteOnly = true };
            // Even rounds are read as calls and odd ones as states, 15,000 of each.
            if (i % 2 == 0)
                tank.ReadCall(Network.Clients[0], ref reader);
            else
                tank.ReadChanges(ref reader);
        }
        // Bent bytes may still form a call that is refused with a warning about "others"; no other
        // text is accepted.
        Assert.That(GameTestAttribute.Errors, Has.All.Contains("others").Or.Empty);
        GameTestAttribute.Errors.Clear();
    }

    static byte[] Bytes(Random random, int count)
    {
        var bytes = new byte[count];
        random.NextBytes(bytes);
        return bytes;
    }
}
