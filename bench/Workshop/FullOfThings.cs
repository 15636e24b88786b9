/*
 * Measures one map for each kind of thing in the table, filled with as many as its row allows,
 * after a map with only a floor for comparison. Run picks the rows, and its local function Look
 * builds the map, waits until it has settled, places the player and prints the costs of a frame
 * and of a step.
 */
using System.Diagnostics;
using Engine.Desktop;
using Game.Data.Identifiers;
using Game.Data.Tables;
using Game.Data.Workshop;
using Game.Workshop;

namespace Bench.Workshop;

/// <summary>Maps that are full of one kind of thing, as many as one may hold: belts, thickets, mines. A map can have all of them.</summary>
sealed class FullOfThings : MapBenchmark
{
    /// <summary>Frames until all that comes with a map stands there.</summary>
    const int Arrival = 60;

    protected override void Run(Application application, Window window, CMapGameSceneModule module, SceneObject player)
    {
        Look("nothing but its floor", 0, 0);
        // With two words or more, only kinds whose key contains one of them are measured; with
        // fewer, no name is left out.
        foreach (var row in TableReader.ConstructItemsTable.Values)
            if (row.is_tank == 0 && row.limit_count_sa > 0 && row.id is not (53 or 54) && (Words.Length < 2 || Words.Any(word => row.content_key!.Contains(word))))
                Look($"{row.limit_count_sa} of \"{row.content_key}\"", row.id, row.limit_count_sa);

        void Look(string what, int id, int count)
        {
            var floor = from x in Enumerable.Range(0, Size) from z in Enumerable.Range(0, Size) select new MapThing($"{CMapCommon.CUBE}", new(x, 0, z));
            // Things stand on every second cell, row by row, and move one cell aside once the
            // floor has been gone through. Were Size 40, thing 1 would be at (2, 1, 0), thing 20
            // at (0, 1, 1) and thing 800 at (1, 1, 0).
            var things = Enumerable.Range(0, count).Select(i => new MapThing($"{id}", new(i * 2 % Size + i * 2 / Size / Size, 1, i * 2 / Size % Size)));
            var content = new CMapContent { data = CMapData.Of(floor.Concat(things), new(Size, Size), CMapGameMode.PVE), mode = (int)CMapGameMode.PVE };
            var start = Stopwatch.GetTimestamp();
            module.BuildScene(content);
            var built = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            for (var i = 0; i < Arrival || !Bakery.IsIdle; i++)
                Frame(window);
            player.Position = module.targetRoot.TopOf(new(Size / 2, 2, Size / 2));
            Console.WriteLine($"  {what}: it comes in {built:F1} ms; {WorkOf(() => Frame(window)).All.TotalMilliseconds:F1} ms of all processors for a frame "
                + $"at low quality, {WorkOf(() => application.Frame(Time.Step)).All.TotalMilliseconds:F2} ms for a step");
        }
    }

    static void Frame(Window window) => window.Frame(Time.Step);
}
