/*
 * Fills a database with 50,000 maps, puts 500 of them up for review, and then measures the queries
 * for ranks, battles, challenges and reviewers. Everything is written in one Do and committed
 * first, so the queries meet finished data.
 */
using Game.Data.Identifiers;
using Game.Data.Records;
using Game.Framework;
using GameServer.Stores;

namespace Bench.GameServer;

/// <summary>What 50,000 public maps and 500 that wait for reviewers cost the thread of a game server.</summary>
sealed class GameServerMaps : Benchmark
{
    const int Public = 50_000, Waiting = 500, Reviewer = 7;

    public override void Run()
    {
        var folder = Directory.CreateTempSubdirectory("clatterfield-bench-").FullName;
        using (var application = new Application(typeof(Actor).Assembly) { Folder = folder, IsQuiet = true })
        {
            using var database = Database.Open(Path.Combine(folder, "accounts.db"));
            // The fixed seed gives the same scores and counts in every run.
            var (maps, reviews, dice) = (database.Get<MapStore>(), database.Get<ReviewStore>(), new Random(1));
            database.Do(() =>
            {
                // Map 2020 gets id 3020, owner number 30, mode 2 like every tenth map, and submode
                // 1. The owner numbers run from 10 to 1009 and so never meet Reviewer.
                for (var i = 0; i < Public; i++)
                    maps.Keep(new(i % 1000 + 10, new Cmap_infoDataClass
                    {
                        map_id = 1000 + i, map_title = "Somewhere", open_state = 3, map_mode = i % 10 == 0 ? 2 : 0, map_submode = i % 3, review_score = dice.Next(10),
                        play_count = dice.Next(10_000), difficulty = dice.Next(5), public_date = new DateTime(2026, 1, 1).AddMinutes(i),
                    }));
                // These are the first 500 of the maps above, ids 1000 to 1499.
                for (var i = 0; i < Waiting; i++)
                    reviews.Begin(1000 + i, maker: i);
            });
            database.Commit();
            foreach (var type in Enum.GetValues<CMapRankType>())
                Measure($"the rank {type}", () => maps.Best(type, 50, choice: 7), runs: 100);
            Measure("a map for a battle", () => maps.Draw(CMapGameMode.PVP, 1), runs: 100);
            Measure("a map for a challenge", () => maps.Draw(Reviewer, 2, 4), runs: 100);
            // Count walks through the result, so a lazy query is really carried out.
            Measure("how many maps wait for a reviewer", () => reviews.For(Reviewer).Count(), runs: 100);
        }
        // The database and the application are disposed by now, so nothing there holds the files
        // open.
        Directory.Delete(folder, recursive: true);
    }
}
