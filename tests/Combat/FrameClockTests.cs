/*
 * Tests how a client's frame counter follows the server's and how the server learns the client's.
 * A clock object spawned on the server carries the reports, and client.Do reads the counter as the
 * client sees it, apart from the server's own. Messages arrive as battle.Frames steps the battle.
 */
using Game.Combat.Frames;
using Tests.Net;

namespace Tests.Combat;

public sealed class FrameClockTests
{
    [Resource("Tests/FrameClock")]
    sealed class Clock : Template
    {
        protected override SceneObject Build(string name) => new(name) { new NetObject(), new NetFrame() };
    }

    /// <summary>The server reports again and again how many frames a client is behind; below 0 it is ahead. The clock follows at once or in the end.</summary>
    [GameTest]
    [TestCase("1 1 1 1 1", "0 0 0 0 0", TestName = "One frame does not matter")]
    [TestCase("3 2 5 4", "0 0 0 5", TestName = "The fourth report in a row makes up for the largest lag")]
    [TestCase("3 3 3 -2 3 3 3 2", "0 0 0 -2 0 0 0 3", TestName = "Who has been ahead has not been behind in a row")]
    [TestCase("-1 -30", "-1 -30", TestName = "Nobody runs ahead")]
    [TestCase("4 0 4 4 4", "0 0 0 0 4", TestName = "Being right is no reason to forget")]
    [TestCase("2 40 3", "0 40 0", TestName = "Who has slept catches up at once")]
    public void A_client_follows_the_server_with_patience(string behind, string jumps)
    {
        using var battle = new TestBattle();
        var clock = Template.Make("Tests/FrameClock").Get<NetFrame>();
        Network.Spawn(clock.Object);
        var client = battle.Join();
        int Now() => client.Do(() => NetFrame.CurrentFrame);

        int Report(int lag)
        {
            var before = Now();
            clock.RpcSyncFrame(before + lag);
            battle.Frames();
            // The step itself moves the clock by one, so that is taken off: from 100, a report of
            // 140 leads to 141, a jump of 40.
            return Now() - before - 1;
        }

        Report(0); // the first one is believed as it is
        Assert.That(string.Join(' ', behind.Split(' ').Select(lag => Report(int.Parse(lag)))), Is.EqualTo(jumps));
    }

    [GameTest]
    public void Who_joins_has_the_frame_of_the_server_and_tells_his()
    {
        using var battle = new TestBattle();
        Network.FromClients<NetFrameInfo>(static (client, info) => NetFrame.OnGotClientSyncMsg(client, info.frame));
        Network.Spawn(Template.Make("Tests/FrameClock"));
        // Lets the server run ahead, so that a client starting from 0 could not pass by chance.
        battle.Frames(70);
        Assert.That(NetFrame.CurrentFrame, Is.EqualTo(70));

        var client = battle.Join();
        Assert.That(client.Do(() => NetFrame.CurrentFrame), Is.EqualTo(NetFrame.CurrentFrame).Within(2));
        // Nothing is known of a client's delay until its first message is handled.
        Assert.That(NetFrame.GetDelayFrame(Network.Clients[0]), Is.Null);
        battle.Frames(101); // the server reports every two seconds
        Assert.That(NetFrame.GetDelayFrame(Network.Clients[0]), Is.InRange(0, 2));
    }
}
