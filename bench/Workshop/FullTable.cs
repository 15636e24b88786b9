/*
 * Times the map editor at work: building whole layers, steps back and forward, rows of things, and
 * the search for faults. Run loads the design scene, waits until it has settled, and then makes
 * the map fuller from step to step, so each figure depends on the steps before it. Report times an
 * action once, with the frames after it; Repeat runs steps in turn and gives medians. At the end
 * the map is reset and saved.
 */
using System.Diagnostics;
using Engine.Desktop;
using Game.Battle.Proving;
using Game.Data.Scenes;
using Game.Data.Workshop;
using Game.Framework;
using Game.Framework.Containers;
using Game.Workshop;
using Game.Workshop.Design;

namespace Bench.Workshop;

/// <summary>The editor with a large map: how long a whole floor takes, a step back, and each frame with thousands of things.</summary>
sealed class FullTable : Benchmark
{
    public override void Run()
    {
        using var application = new Application(typeof(ProvingGround).Assembly) { IsQuiet = true };
        using var window = new Window(application, "benchmark", 1280, 720);
        // Zero lifts the limit on the frame rate; otherwise the waiting for the next frame would
        // be measured too.
        Raylib_cs.Raylib.SetTargetFPS(0);
        _ = ModuleRoot.Singleton; // it brings the quality that somebody has chosen on this machine
        Screen.Quality = Quality.Low;
        Scene.Load(SceneFacts.DesignScene);
        for (var i = 0; i < 400 || !Bakery.IsIdle; i++) // now the game has read all that it looks for at its start
            Frame(window);
        CodeAhead.Compile([typeof(Window).Assembly, .. application.Content]).Join(); // as it has been when somebody builds
        var map = CMapDesignSceneModule.Instance!;
        // Both corners of a range belong to it, so the last cell is one less than the count.
        var last = new XYZPos(CMapCommon.MAX_X_COUNT - 1, 0, CMapCommon.MAX_Z_COUNT - 1);
        Report("nothing at all: how restless the machine is", static () => { });
        Report("the very first drag, a whole floor", () => map.Build(new(default, last)));
        Report("a step back, for the first time", map.UnDo);
        Report("the practice table is cleared", () => map.Remove(new(default, last with { y = CMapCommon.MAX_Y_COUNT - 1 })));
        Report("a whole floor", () => map.Build(new(default, last)));
        // Layers 1 to 4 come untimed upon the floor, so that layer 5 is the sixth.
        map.Build(new(new(0, 1, 0), last with { y = 4 }));
        Report("the sixth one", () => map.Build(new(new(0, 5, 0), last with { y = 5 })));
        Report("a step back", map.UnDo);
        Report("and forward", map.ReDo);
        Repeat("  again and again", map.UnDo, map.ReDo);
        // The numbers are the first row and the distance to the next: barrels stand at x = 1, 8,
        // 15 and so on.
        foreach (var (type, what, first, step) in new[] { ("21", "trees", 0, 5), ("19", "barrels", 1, 7), ("59", "bushes", 2, 3) })
        {
            // The look is shown and baked before the row is built, so that its first loading isn't
            // counted as part of the building.
            var inHand = Scene.Active.Add(ThingLook.Draft(new(type, default))); // it has been at his pointer
            for (var i = 0; i < 10 || !Bakery.IsIdle; i++)
                Frame(window);
            inHand.Destroy();
            Report($"a row of {what}", () => Row(first));
            Repeat("  again and again", map.UnDo, map.ReDo);
            // The first row has been built by the timed call above; these only fill the map for
            // what follows.
            for (var x = first + step; x <= last.x; x += step)
                Row(x);

            // Layer 6 lies right on the six full layers, 0 to 5.
            void Row(int x) => map.Build(new(new(x, 6, 0), new(x, 6, last.z)), type);
        }
        Report("more of them", static () => { });
        PrintWork(() => Frame(window));
        Report("all that is wrong there", () => map.FindFaults());
        // The reset has to come before the saving, or the benchmark's own map would be stored.
        map.ResetMap(); // it belongs to whoever plays here
        map.SaveMapByID();

        // Prints four times: the action alone, the action with the frame that follows, the longest
        // of the next 40 frames, and the mean of 40 more. Work that is put off to later frames
        // shows in the last two.
        void Report(string what, Action act)
        {
            var start = Stopwatch.GetTimestamp();
            act();
            var took = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            Frame(window);
            var (whole, longest) = (Stopwatch.GetElapsedTime(start).TotalMilliseconds, 0d);
            for (var i = 0; i < 40; i++)
            {
                start = Stopwatch.GetTimestamp();
                Frame(window);
                longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
            start = Stopwatch.GetTimestamp();
            for (var i = 0; i < 40; i++)
                Frame(window);
            Console.WriteLine($"  {what}: {took:F1} ms, {whole:F1} ms with the rest of its frame, the longest one after it {longest:F1} ms, "
                + $"later ones {Stopwatch.GetElapsedTime(start).TotalMilliseconds / 40:F1} ms");
        }

        // What others do on the machine hits another frame each time: in the median it hardly shows.
        void Repeat(string what, params Action[] steps)
        {
            // With UnDo and ReDo this makes ten steps that end with ReDo, so the map is afterwards
            // as it was before.
            const int Times = 5, Frames = 20;
            // The first index is the frame's place after a step, the second the step. Sorting each
            // row then gives the median of one place over all steps: with ten steps, the sixth
            // smallest value.
            var took = new double[Frames][];
            for (var i = 0; i < Frames; i++)
                took[i] = new double[Times * steps.Length];
            for (var time = 0; time < Times * steps.Length; time++)
            {
                steps[time % steps.Length]();
                for (var i = 0; i < Frames; i++)
                {
                    var start = Stopwatch.GetTimestamp();
                    Frame(window);
                    took[i][time] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
                }
            }
            Array.ForEach(took, Array.Sort);
            Console.WriteLine($"  {what}: the longest frame {took.Max(static frame => frame[frame.Length / 2]):F1} ms in the median, the last {took[^1][took[^1].Length / 2]:F1} ms");
        }
    }

    static void Frame(Window window) => window.Frame(Time.Step);
}
