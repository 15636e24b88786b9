using Engine.Desktop;
using Game.Battle.Proving;
using Raylib_cs;

namespace Bench.Drawing;

/// <summary>What whole frames leave behind, from the first update to the last draw call. Hardly a pixel is drawn. It needs a display, if only a virtual one.</summary>
sealed class FrameGarbage : Benchmark
{
    public override void Run()
    {
        using var application = new Application(typeof(ProvingGround).Assembly) { IsQuiet = true };
        using var window = new Window(application, "benchmark", 1280, 720);
        Raylib.SetTargetFPS(0);
        Show("1Home");
        MeasureSteps("home, at rest", Frame, steps: 3000);
        Show("ProvingGround");
        InputDevices.Press(Key.W);
        MeasureSteps("the proving ground, while one drives", Frame, steps: 3000);
        InputDevices.Press(Key.Space);
        MeasureSteps("the same, and he fires all the time", Frame, steps: 3000);

        void Frame() => window.Frame(Time.Step);

        void Show(string scene)
        {
            Raylib.SetWindowSize(1280, 720);
            Scene.Load(scene);
            for (var i = 0; i < 60 || !Bakery.IsIdle; i++)
                Frame();
            Raylib.SetWindowSize(64, 36);
        }
    }
}
