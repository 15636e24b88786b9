/*
 * Compares frames of six E1 tanks with plain looks and with those for battle, and then measures
 * pictures of the latter in a real window. Stand builds and spawns the tanks for either case, and
 * DrivenTank pretends to drive so that springs and tracks have work. The window is opened only
 * after the frames without one are measured.
 */
using Engine.Desktop;
using Game.Combat;
using Game.Combat.Paints;
using Game.Tanks.E1;
using Raylib = Raylib_cs.Raylib;
using Rlgl = Raylib_cs.Rlgl;

namespace Bench.Combat;

/// <summary>What it costs that 6 tanks rock, roll and pulse while they drive, and that soot lies on them.</summary>
sealed class Looks : Benchmark
{
    public override void Run()
    {
        using var application = new Application(typeof(NetTankBody).Assembly) { IsQuiet = true };
        Network.StartServer();
        var plain = Stand(application, static model => model.Stand(Color.White));
        Measure("one frame of 6 tanks without springs and rolling tracks", () => application.Frame());
        // The plain tanks have to go first, or the next measurement would count twelve.
        plain.DestroyNow();
        var tanks = Stand(application, static model => model.StandInBattle(Color.White));
        Measure("the same with them, on the way; aim: 0 B", () => application.Frame());

        using var window = new Window(application, "benchmark", 1280, 720);
        // 0 takes away the limit of frames per second, which would otherwise be measured as
        // waiting.
        Raylib.SetTargetFPS(0);
        Scene.Active.Add(new SceneObject("camera", at: new(0, 9, -5), turn: new(60, 0, 0)) { new Camera() });
        // Draws at least once and until the bakery has nothing left to do, so that no baking falls
        // into the measured pictures.
        do
            Draw(window);
        while (!Bakery.IsIdle);
        foreach (var hits in new[] { "whole", "half burnt" })
        {
            // The damage comes after the measurement, so the first round shows whole tanks and the
            // second those hit once.
            Measure($"a picture of them, {hits}", () => Draw(window), runs: 60);
            foreach (var tank in tanks.FindAllBelow<NetTankBody>())
                tank.SerAPI_ApplyDamage(new() { damage = 1500, isRealDamage = true }, null);
        }
    }

    static SceneObject Stand(Application application, Func<E1Model, SceneObject> looks)
    {
        var tanks = Scene.Active.Add(new SceneObject("tanks"));
        for (var i = 0; i < 6; i++)
        {
            var tank = new DrivenTank { controledByPlayer = false };
            // Two rows of three: X is -2.2, 0 or 2.2, and Z is 0 or 2.6.
            tanks.Add(new SceneObject("E1", at: new(2.2f * (i % 3 - 1), 0, 2.6f * (i / 3))) { new NetObject(), tank, new HealthColor(), looks(Model.Of<E1Model>()) });
            Network.Spawn(tank.Object);
        }
        for (var i = 0; i < 10; i++)
            application.Frame();
        return tanks;
    }

    /// <summary>Waits until the last pixel is there.</summary>
    static unsafe void Draw(Window window)
    {
        window.Frame(Time.Step);
        // Reading a pixel back makes the processor wait for the graphics card, so the time holds
        // the whole picture. The pixel lies in memory that the garbage collector doesn't know, so
        // it must be freed here.
        Raylib.MemFree(Rlgl.ReadScreenPixels(1, 1));
    }

    sealed class DrivenTank : NetTankBody
    {
        /// <summary>
        /// Replaces the tank's own step without calling it, and only reports a movement.
        /// </summary>
        public override void MFixedUpdate()
        {
            IsMoving = true;
            // The second value changes every 25 steps, so that the looks never come to rest.
            TellMove(Vector2.UnitY, Time.StepCount % 50 < 25);
        }
    }
}
