/*
 * Plays the server to the module that keeps data sets up to date. An owner registers a key with a
 * callback; the client asks for the key in message 31 together with the MD5 of what it already
 * has, and the answer is stored and handed to the callback. Begin sets up the network, Request
 * spells out the expected question, and Answer sends a reply down the same line.
 */
using Game.Data.DataSets;
using Game.Net.Despatch;
using Tests.GameNet;

namespace Tests.Data;

public class DataSetTests
{
    static MemoryClient Begin(params BaseNetDataSyncComponent[] owners)
    {
        var client = new MemoryClient();
        var sets = new SceneObject("sets") { new NetComponentDataSyncModule() };
        // The owners join before the tree enters the scene, so they are there when the network
        // starts.
        foreach (var owner in owners)
            sets.Add(owner);
        Scene.Active.Add(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), sets });
        return client;
    }

    /// <summary>
    /// The inner object travels as text under "0", hence the escaped quotes. Its content is a hash,
    /// so the server can compare without being sent the data.
    /// </summary>
    static string Request(string key, string known) => $$"""31{"0":"{\"key\":\"{{key}}\",\"content\":\"{{STool.GetMD5(known)}}\"}"}""";

    static void Answer(MemoryClient client, string key, string content) =>
        client.Line.Receive(31, new JsonValue { ["0"] = new JsonValue { ["key"] = key, ["content"] = content }.ToJson() }.ToJson());

    [GameTest]
    public void New_data_come_from_the_server_and_are_kept()
    {
        var client = Begin(new News());
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { Request("today", "") }));
        AssertJournal("");
        Answer(client, "today", "[1]");
        Answer(client, "today", "[1]");
        // Nobody registered this key, and the next message has no key at all; both are dropped
        // without a callback.
        Answer(client, "yesterday", "[2]");
        client.Line.Receive(31, """{"0":"{}"}""");
        AssertJournal("news:[1] news:[1]");
        // The storage key is the owner's type name followed by the data key.
        Assert.That(LocalDBCtrl.GetString("Newstoday"), Is.EqualTo("[1]"));

        client.Connect();
        Assert.That(client.Line.Sent[^1], Is.EqualTo(Request("today", "[1]")));
    }

    [GameTest]
    public void Known_data_are_there_at_once_and_checked_at_the_next_connection()
    {
        // With stored data the callback runs during registration and the question waits for
        // Connect; without it, as in the test above, the question goes out at once.
        LocalDBCtrl.SetString("Newstoday", "[5]");
        var client = Begin(new News());
        AssertJournal("news:[5]");
        Assert.That(client.Line.Sent, Is.Empty);
        client.Connect();
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { Request("today", "[5]") }));
        // A destroyed module must no longer react to connections, so the count stays at 1.
        client.Object.Find("sets")!.DestroyNow();
        client.Connect();
        Assert.That(client.Line.Sent, Has.Count.EqualTo(1));
    }

    [GameTest]
    public void The_first_owner_of_a_key_gets_its_data()
    {
        // Both want the same key; the later one is neither called nor given a stored copy.
        var client = Begin(new News(), new Rival());
        Answer(client, "today", "[1]");
        AssertJournal("news:[1]");
        Assert.That(LocalDBCtrl.HasKey("Rivaltoday"), Is.False);
    }

    [GameTest]
    public void The_first_use_of_a_key_stays()
    {
        LocalDBCtrl.SetString("Twicetoday", "[5]");
        Begin(new Twice());
        // The second registration hands out the stored text again, but to the first callback.
        AssertJournal("first:[5] first:[5]");
    }

    sealed class News : BaseNetDataSyncComponent
    {
        public override void Init()
        {
            base.Init();
            RegisterSyncData("today", json => Probe.Write($"news:{json}"));
        }
    }

    sealed class Rival : BaseNetDataSyncComponent
    {
        public override void Init()
        {
            base.Init();
            RegisterSyncData("today", json => Probe.Write($"rival:{json}"));
        }
    }

    sealed class Twice : BaseNetDataSyncComponent
    {
        public override void Init()
        {
            base.Init();
            RegisterSyncData("today", json => Probe.Write($"first:{json}"));
            RegisterSyncData("today", json => Probe.Write($"second:{json}"));
        }
    }
}
