using System.Diagnostics;
using Engine.Desktop;
using Game.Battle.Proving;
using Game.Data.Tables;
using Game.Showcase;
using Game.Workshop;
using Raylib_cs;

namespace Bench.Workshop;

/// <summary>How soon the drawer of the editor has its pictures when its player opens another group, and whether he feels that. It needs a display, if only a virtual one.</summary>
sealed class ThingPhotos : Benchmark
{
    /// <summary>Milliseconds of all processors: others on the machine make them no more.</summary>
    static double Processors
    {
        get
        {
            using var process = Process.GetCurrentProcess();
            return process.TotalProcessorTime.TotalMilliseconds;
        }
    }

    public override void Run()
    {
        using var application = new Application(typeof(ProvingGround).Assembly);
        using var window = new Window(application, "benchmark", 1280, 720);
        Raylib.SetTargetFPS(0);
        Scene.Load("Gallery/Trials/TestMySql"); // hardly anything
        window.Frame(Time.Step);
        Scene.Active.Add(new SceneObject("photographer") { new Photographer() });
        for (var i = 0; i < 100; i++)
            window.Frame(Time.Step);
        var idle = Processors;
        window.Frame(Time.Step);
        Console.WriteLine($"  a frame without any: {Processors - idle:F0} ms");
        foreach (var group in TableReader.ConstructItemsTable.Values.GroupBy(static row => row.group).OrderBy(static group => group.Key))
        {
            var (begun, frames, longest) = (Processors, 0, 0.0);
            Picture[] pictures = [.. group.Where(static row => Template.Has($"Construct/{row.id}")).Select(static row => ThingPhoto.Of($"{row.id}_0"))];
            while (!pictures.All(Photographer.Has))
            {
                var before = Processors;
                window.Frame(Time.Step);
                frames++;
                longest = Math.Max(longest, Processors - before);
            }
            Console.WriteLine($"  group {group.Key}: {pictures.Length,2} pictures in {frames,3} frames and {Processors - begun,5:F0} ms of processors, the longest frame {longest,4:F0} ms");
        }
    }
}
