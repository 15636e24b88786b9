/*
 * Calls the account register directly, without sockets, and measures a question, a reward, a gift
 * between two players and a reward that is written to disk. All go through register.Do, as the
 * requests of players would be handled one after another. The two players entered at the start
 * serve every measurement, so their coins carry over.
 */
using Game.Framework;
using Game.Framework.Json;
using GameServer;
using GameServer.Accounts;
using GameServer.Stores;

namespace Bench.GameServer;

/// <summary>What a request costs the thread of a game server, apart from the wire.</summary>
sealed class GameServerDeeds : Benchmark
{
    public override void Run()
    {
        var folder = Directory.CreateTempSubdirectory("clatterfield-bench-").FullName;
        using (var application = new Application(typeof(Actor).Assembly) { Folder = folder, IsQuiet = true })
        {
            var register = new AccountRegister(Database.Open(Path.Combine(folder, "accounts.db")));
            Scene.Active.Add(new SceneObject("server") { register });
            var players = Enumerable.Range(0, 2).Select(_ => Enter(register)).ToArray();
            Measure("a question", () => register.Do(() => register.Tell(register.With(players[0])!, 0, Reply.Done)), times: 100);
            Measure("a reward", () => register.Do(() => register.With(players[0])!.Give("currency", "coin")), times: 10);
            Measure("a gift from one player to another", () => register.Do(() =>
            {
                // Gives nothing unless the coin could be taken. The rewards measured before have
                // filled the first player's purse.
                if (register.With(players[0])!.Take("currency", "coin", 1))
                    register.With(players[1])!.Give("currency", "coin");
            }), times: 10);
            Measure("the same, on disk", () =>
            {
                register.Do(() => register.With(players[1])!.Give("currency", "coin"));
                // Settle belongs to the measured work here: it is what sets this apart from the
                // plain reward.
                register.Settle();
            });
        }
        Directory.Delete(folder, recursive: true);
    }

    static int Enter(AccountRegister register)
    {
        var id = 0;
        register.Do(() =>
        {
            // The new id is stored on the way into Find, so that the method can return it after
            // Do.
            var account = register.Store.Find(id = register.Store.Add(Resources.Read("1Data/PLAYER_DATA", JsonValue.Parse), [1]))!;
            register.Enter(new Player(), account, "", new(), static () => { });
        });
        register.Settle();
        return id;
    }
}
