using System.Diagnostics;
using Engine.Desktop;
using Game.Battle.Proving;
using Raylib_cs;

namespace Bench.Drawing;

/// <summary>What the program holds after a long evening: it should stand still from the third round on. It needs a display, if only a virtual one.</summary>
sealed class SceneMemory : Benchmark
{
    const int Rounds = 12;

    /// <summary>The renderer forgets what nobody has drawn for some hundred frames.</summary>
    const int FramesInEach = 90;

    static readonly string[] Evening = ["1Home", "Game_SA_E1_1", "ProvingGround", "Game_SA_E1_2", "1Home", "Game_SA_E1_3", "Game_SA_E1_4", "Game_SA_Training"];

    public override void Run()
    {
        using var application = new Application(typeof(ProvingGround).Assembly) { IsQuiet = true };
        using var window = new Window(application, "benchmark", 160, 90);
        Raylib.SetTargetFPS(0);
        for (var round = 0; round <= Rounds; round++)
        {
            foreach (var scene in Evening)
            {
                Scene.Load(scene);
                for (var i = 0; i < FramesInEach || !Bakery.IsIdle; i++)
                    window.Frame(Time.Step);
            }
            Print(round * Evening.Length + Evening.Length);
        }
    }

    static void Print(int loads)
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        using var program = Process.GetCurrentProcess();
        Console.WriteLine($"  after {loads,4} scenes{program.WorkingSet64 >> 20,8} MB, of which objects{GC.GetTotalMemory(forceFullCollection: true) >> 20,6} MB");
    }
}
