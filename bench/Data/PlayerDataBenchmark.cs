/*
 * Fills one player with hundreds of records and measures his data in both directions: the whole of
 * it at a login, and a small change after a reward. The text for reading is made once beforehand,
 * so writing it is not counted there. Syncing starts after the login is measured and before the
 * first change is taken.
 */
using Game.Data;
using Game.Data.Records;
using Game.Framework.Json;

namespace Bench.Data;

/// <summary>What a player who has nearly everything costs his game and the game server.</summary>
sealed class PlayerDataBenchmark : Benchmark
{
    public override void Run()
    {
        var player = new PlayerData { playerData = new() };
        Fill(40, i => new TankDataClass { tank_id = i });
        Fill(55, i => new ShellDataClass { shell_id = i });
        Fill(120, i => new PaintDataClass { paint_id = i });
        Fill(80, i => new ComponentDataClass { component_id = i });
        Fill(50, i => new FriendDataClass { friend_id = i, friend_nickname = "Otto" });

        var content = player.ToContent().ToJson();
        var what = $"a login, {content.Length / 1000} kB";
        Measure($"{what}, told by the server", () => player.ToContent().ToJson());
        Measure($"{what}, read by the game: it may not be seen", () => new PlayerData().InitByJsonString(JsonValue.Parse(content)));

        player.StartSync();
        Measure("a reward: changed, noted and told by the server", () =>
        {
            // A new change in every run, so that TakeChanges has something to tell.
            player.playerData!.coin++;
            player.TakeChanges();
        }, times: 10);
        var reward = JsonValue.Parse("""{"coin":120,"tank":{"1":{"health":3}}}""");
        Measure("a reward: read by the game", () => player.ReceiveChangeJdata(reward), times: 10);

        void Fill<T>(int count, Func<int, T> make) where T : SubDataFlager, new()
        {
            // Ids start at 1: a count of 40 gives 1 to 40.
            for (var i = 1; i <= count; i++)
                player.Add(make(i));
        }
    }
}
