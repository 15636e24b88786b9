/*
 * Measures six tanks with health strips twice, each time in a fresh application: with the usual
 * strip template and with "StripInScene". Each pass goes from the quiet scene to one with displays
 * beside the strips, then to a hit, and at last to a scene without strips. Every stage clears away
 * what the next must not count.
 */
using Game.Combat;
using Game.Combat.Strips;

namespace Bench.Combat;

/// <summary>What the strips of 6 tanks in a crowd cost while nothing happens, and at a hit.</summary>
sealed class Strips : Benchmark
{
    sealed class Tank(string? template) : NetTankBody
    {
        /// <summary>
        /// Null keeps the template of the base class.
        /// </summary>
        public override string HasSpecialHPUI => template ?? base.HasSpecialHPUI;
    }

    public override void Run()
    {
        // The two-string overload below is meant here; calls with an action go to the inherited
        // Measure.
        Measure("on the screen", null);
        Measure("in the scene", "StripInScene");
    }

    /// <param name="template">Of the strips, if not the usual one.</param>
    static void Measure(string where, string? template)
    {
        using var application = new Application(typeof(NetTankBody).Assembly) { IsQuiet = true };
        Network.StartServer();
        Scene.Active.Add(new SceneObject("eye", at: new(0, 12, -5), turn: new(65, 0, 0)) { new Camera() });
        Template.Make("System/HealthStrips");
        // ToArray fixes the six tanks: a lazy query would make new ones at each pass, and IndexOf
        // below would not find them.
        var tanks = Enumerable.Range(0, 6).Select(i => new Tank(template) { invincible = false, teamID = i % 2 + 1, nickName = $"tank {i}" }).ToArray();
        foreach (var tank in tanks)
        {
            Scene.Active.Add(new SceneObject("tank", at: new(Array.IndexOf(tanks, tank) * 0.6f, 0, 0)) { new NetObject(), tank });
            Network.Spawn(tank.Object);
        }
        // Lets whatever follows the spawning run out before the quiet frame is measured.
        for (var i = 0; i < 5000; i++)
            application.Frame();
        Measure($"one frame with 6 strips {where}; aim: 0 B", () => application.Frame());
        var displays = Scene.Active.Add(new UiObject("canvas")
        {
            new Canvas(),
            new KeepsStripsOff(),
            Enumerable.Range(0, 20).Select(static i => new UiObject("display", Anchor.TopLeft, at: new(0, -30 * i), size: new(200, 28)) { new("place", Anchor.Fill) { new Box() } }),
        });
        Measure("the same beside 20 displays that they keep off", () => application.Frame());
        displays.Destroy();
        Measure("a hit that is shown", () => tanks[2].SerSendFinalDamage(new() { pDamage = 1, reduceHp = 1, endHP = 2000 }, null), times: 100);
        foreach (var strip in Scene.FindAll<HealthStrip>())
            strip.Object.Destroy();
        // What the engine still has to do about the destroyed strips falls into this frame,
        // outside the measurement.
        application.Frame();
        Measure("one frame without them", () => application.Frame());
    }
}
