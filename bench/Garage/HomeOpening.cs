using System.Diagnostics;
using Engine.Desktop;
using Game.Battle.Proving;
using Game.Garage.Home;
using Game.Showcase;
using Raylib_cs;

namespace Bench.Garage;

/// <summary>What it costs to come home, and to go to the levels. More levels must not make it dearer. It needs a display, if only a virtual one.</summary>
sealed class HomeOpening : Benchmark
{
    const int Turns = 7;

    public override void Run()
    {
        using var application = new Application(typeof(ProvingGround).Assembly);
        using var window = new Window(application, "benchmark", 1280, 720);
        Raylib.SetTargetFPS(0);
        Raylib.SetWindowSize(64, 36); // hardly a pixel: others measure those
        Come(window);
        while (!Bakery.IsIdle || Scene.Find<Photographer>()!.IsBusy)
            window.Frame(Time.Step);
        Print("the first visit to the levels, with all photos", [Cost(() => Go(window))]);
        var (home, levels) = (new List<double>(), new List<double>());
        for (var i = 0; i < Turns; i++)
        {
            home.Add(Cost(() => Come(window)));
            levels.Add(Cost(() => Go(window)));
        }
        Print("home, from its order until it stands", home);
        Print("from there to the levels, once they have been seen", levels);
    }

    static void Come(Window window)
    {
        Scene.Load("Gallery/Home/HomeTank");
        for (var i = 0; i < 5; i++)
            window.Frame(Time.Step);
    }

    static void Go(Window window)
    {
        HomeSceneController.instance!.GoToStartStandAloneGameView();
        for (var i = 0; i < 20 || !Bakery.IsIdle || Scene.Find<Photographer>()!.IsBusy; i++)
            window.Frame(Time.Step);
    }

    /// <summary>Milliseconds of all processors: others on the machine make them no more.</summary>
    static double Cost(Action act)
    {
        var process = Process.GetCurrentProcess();
        var before = process.TotalProcessorTime;
        act();
        process.Refresh();
        return (process.TotalProcessorTime - before).TotalMilliseconds;
    }

    static void Print(string what, List<double> costs)
    {
        costs.Sort();
        Console.WriteLine($"  {what,-60}{costs[costs.Count / 2],8:F0} ms of processors; the least {costs[0]:F0}");
    }
}
