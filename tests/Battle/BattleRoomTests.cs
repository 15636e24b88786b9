/*
 * Runs a whole online battle inside the test process. BattleRoom hosts the server's side on a
 * thread of its own and reports to Herald, which writes each event into a thread-safe list; a Peer
 * plays the client over the loopback. Herald also drives the battle: as soon as the player has
 * come it starts a coroutine that fails as often as asked and then ends the match, and when the
 * result is out it pays. The tests compare the list with the exact sequence they expect, so order
 * counts.
 */
using System.Collections.Concurrent;
using Game.Battle;
using Game.Battle.Peers;
using Game.Data.Battles;
using Game.Data.Scenes;
using Tests.Net;

namespace Tests.Battle;

/// <summary>A battle on a thread of its own, and a game that joins it, by the loopback of this machine.</summary>
public sealed class BattleRoomTests
{
    /// <summary>Writes down what it hears, and pays.</summary>
    sealed class Herald : IBattleListener
    {
        public BlockingCollection<string> News { get; } = [];

        /// <summary>Failures that the battle goes through before it is over.</summary>
        public int Failures { get; set; }

        public void OnOpen(IBattleRoom room, int port) => News.Add("open");
        public void OnGone(IBattleRoom room, int player, bool isWanted) => News.Add($"{player} gone");
        public void OnClosed(IBattleRoom room, string? why) => News.Add($"closed {why}");

        public void OnCame(IBattleRoom room, int player)
        {
            News.Add($"{player} came");
            NetGameController.instance!.Run(Play()); // this is the battle's thread
        }

        /// <summary>
        /// Fails once per frame, because each error is followed by a yield, and only then calls
        /// time. With Failures = 20 the match ends in the twenty-first step, with 0 in the first.
        /// </summary>
        IEnumerator<Wait> Play()
        {
            for (var i = 0; i < Failures; i++)
            {
                Log.Error("A shell has failed.", new InvalidOperationException("It has no powder."));
                yield return Wait.Frame;
            }
            NetGameController.instance!.WantGamePlayMode.TimeOverAndProcessBattleReport();
        }

        public void OnOver(IBattleRoom room, PVPBattleReport report, Action<IReadOnlyList<PVPSettle>> pay)
        {
            News.Add($"over {report.mode}");
            // Pays from a pool thread, so the room has to cope with a payment that does not come
            // from the battle's thread.
            Task.Run(() => pay([new(7, 570, 0, 0)]));
        }
    }

    readonly Herald herald = new();

    /// <summary>Whatever fails on the way, frame after frame: others want to play on, and to be paid.</summary>
    [GameTest]
    public void From_the_order_to_the_results([Values(0, 20)] int failures)
    {
        herald.Failures = failures;
        using var room = BattleRoom.Begin(new("Game_OL_1") { IsMatched = true }, herald);
        room.Expect(2, new() { id = 7, ppw = "secret", nickname = "Ann", tankData = new() { tank_id = (int)TankType.E2 } });
        using var ann = new Peer(isAsPlayed: true);
        ann.Do(() =>
        {
            PlayerData.Singleton.playerData = new() { id = 7, ppw = "secret" };
            TankBaseSceneController.GoToOnlineSceneOf($"127.0.0.1:{room.Port}", new());
            // Frames are run by hand here, up to 20 seconds of real time; the sleep leaves the
            // battle's thread time to answer.
            for (var end = Environment.TickCount64 + 20_000; NetGameController.instance is not { HasResults: true } && Environment.TickCount64 < end; Thread.Sleep(5))
                Application.Current.Frame();
            Assert.That(NetGameController.instance?.HasResults, Is.True);
        });
        room.Wait();
        // Only after Wait, since adding to a completed collection throws. The last entry is
        // "closed " with nothing behind it because a null reason is written as empty text.
        herald.News.CompleteAdding();
        Assert.That(herald.News, Is.EqualTo(new[] { "open", "7 came", "over Occupied", "closed " }));
    }

    [GameTest]
    public void Whoever_has_ordered_it_can_end_it_and_hears_what_fails()
    {
        BattleRoom.Begin(new("Game_OL_1"), herald).Dispose();
        // An unknown scene never gets as far as "open": the listener hears the reason alone.
        BattleRoom.Begin(new("Nowhere"), herald).Dispose();
        herald.News.CompleteAdding();
        Assert.That(herald.News, Is.EqualTo(new[] { "open", "closed Whoever has ordered it has ended it.", "closed There is no scene \"Nowhere\"." }));
    }
}
