using Engine.Desktop;
using Game.Battle.Proving;
using Raylib_cs;
using Mesh = Engine.Modelling.Mesh;

namespace Bench.Drawing;

/// <summary>What a frame costs, from the first update to the last pixel. It needs a display, if only a virtual one.</summary>
sealed class FrameBenchmark : Benchmark
{
    /// <summary>Seconds after which somebody plays in a battle: nobody counts down any more.</summary>
    const float UntilBattle = 7;

    public override void Run()
    {
        using var application = new Application(typeof(ProvingGround).Assembly);
        using var window = new Window(application, "benchmark", 1280, 720);
        Raylib.SetTargetFPS(0);

        Scene.Active.Add(Scatter());
        Raylib.SetWindowSize(64, 36);
        Measure("the engine's own part of a frame: 84 parts of tanks, 300 props, 2000 walls, hardly a pixel (3 ms)", () => Draw(window), runs: 300);
        Raylib.SetWindowSize(1280, 720);

        string[] typical = ["ProvingGround", "Gallery/Home/HomeTank"];
        foreach (var scene in Chosen(typical.Concat(Template.PathsFrom("Game_"))))
        {
            Network.Stop(); // the battle of the scene before
            Scene.Load(scene);
            for (var time = 0f; time < UntilBattle; time += Time.Step)
                application.Frame();
            for (var i = 0; i < 60; i++)
                Draw(window); // cards get their pictures
            foreach (var quality in typical.Contains(scene) ? Enum.GetValues<Quality>() : [Quality.Low])
            {
                Screen.Quality = quality;
                do
                    Draw(window);
                while (!Bakery.IsIdle);
                Measure($"a frame of {scene}, {quality} quality", () => Draw(window), runs: 100);
                PrintWork(() => Draw(window));
            }
        }
    }

    /// <summary>Waits until the last pixel is there.</summary>
    static unsafe void Draw(Window window)
    {
        window.Frame(Time.Step);
        Raylib.MemFree(Rlgl.ReadScreenPixels(1, 1));
    }

    /// <summary>As many things as in a full battle, of one triangle each, so that only the work of the engine is left.</summary>
    static SceneObject Scatter()
    {
        Vertex[] corners = [.. new Vector3[] { default, new(0, 0.1f, 0), new(0.1f, 0, 0) }.Select(place => new Vertex { Position = place, Normal = -Vector3.UnitZ })];
        Mesh[] kinds = [.. Enumerable.Range(0, 40).Select(_ => new Mesh().Set(corners, [0, 1, 2]))];
        var wall = new Mesh { IsScenery = true }.Set(corners, [0, 1, 2]);

        var stage = new SceneObject("stage") { new("camera", at: new(0, 18, -10), turn: new(60, 0, 0)) { new Camera() } };
        for (var i = 0; i < 2384; i++)
            stage.Add(new SceneObject("thing", at: new(i % 20 - 10, 0, i / 20 % 15 - 7)) { new ModelView { Shape = i < 384 ? kinds[i % kinds.Length] : wall } });
        return stage;
    }
}
