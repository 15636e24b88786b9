/*
 * Measures in real time how long it takes from the editor to a drivable tank and back, four times
 * in a row. Run builds a large map, and then each round enters the test scene, drives for two
 * seconds, quits and lets the editor rest for two more. Its local function Wait runs the frames in
 * all of these phases and returns the seconds; the time of the last frame is shared between its
 * calls.
 */
using System.Diagnostics;
using Engine.Desktop;
using Game.Battle;
using Game.Battle.Proving;
using Game.Combat;
using Game.Combat.Driving;
using Game.Data.Scenes;
using Game.Data.Workshop;
using Game.Framework;
using Game.Framework.Scenes;
using Game.Workshop.Design;

namespace Bench.Workshop;

/// <summary>How long somebody waits who builds a map of 3000 things, and wants to drive on it; and on his way back.</summary>
sealed class TestDrives : Benchmark
{
    const int Drives = 4;

    public override void Run()
    {
        using var application = new Application(typeof(ProvingGround).Assembly) { IsQuiet = true };
        using var window = new Window(application, "benchmark", 1280, 720);
        _ = ModuleRoot.Singleton; // it brings the quality that somebody has chosen on this machine
        Screen.Quality = Quality.Low;
        var last = Stopwatch.GetTimestamp();
        Scene.Load(SceneFacts.DesignScene);
        Wait(() => CMapDesignSceneModule.Instance != null && !BlackImageController.IsDark && Bakery.IsIdle);
        var map = CMapDesignSceneModule.Instance!;
        map.Build(new(default, new(CMapCommon.MAX_X_COUNT - 1, 0, CMapCommon.MAX_Z_COUNT - 1)));
        // Layers 1 to 5 begin at z = 2, so above the floor the rows 0 and 1 stay free, but for the
        // one thing at (8, 1, 0).
        map.Build(new(new(0, 1, 2), new(CMapCommon.MAX_X_COUNT - 1, 5, CMapCommon.MAX_Z_COUNT - 1)));
        map.Build(new(new(8, 1, 0), new(8, 1, 0)), "19");
        Console.WriteLine($"  {map.targetRoot.Blocks!.All.Count()} blocks");
        // The condition holds at once, so this is exactly one frame.
        Wait(static () => true);
        for (var drive = 0; drive < Drives; drive++)
        {
            // Instance is asked for anew in each round, since the editor's scene has been left and
            // entered again in between.
            if (!CMapDesignSceneModule.Instance!.EnterTestScene())
                throw new InvalidOperationException("One can't drive there.");
            var there = Wait(static () => BaseCampObject.localCampObject is NetTankBody { CanMove: true } && BaseTankController.tankControllerTrigger && !BlackImageController.IsDark);
            // A condition that never holds makes Wait run for its full time, here two seconds.
            Wait(static () => false, 2);
            NetGameController.instance!.QuitStandAlone();
            var back = Wait(static () => CMapDesignSceneModule.Instance != null && !BlackImageController.IsDark);
            Console.WriteLine($"  from F5 to driving {there:F2} s, and back {back:F2} s");
            Wait(static () => false, 2);
        }
        CMapDesignSceneModule.Instance!.ResetMap(); // it belongs to whoever plays here
        CMapDesignSceneModule.Instance.SaveMapByID();

        // At least one frame runs before the condition is looked at. After the most seconds it
        // gives up without an error, so a result of about 60 means that the condition was not met
        // in time.
        double Wait(Func<bool> isThere, double most = 60)
        {
            var begin = Stopwatch.GetTimestamp();
            do
            {
                var now = Stopwatch.GetTimestamp();
                // A frame is given the time that has really passed since the last one, even
                // between two calls of Wait, so the game keeps pace with the clock.
                window.Frame((float)Stopwatch.GetElapsedTime(last, now).TotalSeconds);
                last = now;
            }
            while (!isThere() && Stopwatch.GetElapsedTime(begin).TotalSeconds < most);
            return Stopwatch.GetElapsedTime(begin).TotalSeconds;
        }
    }
}
