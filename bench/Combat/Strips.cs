using Game.Combat;
using Game.Combat.Strips;

namespace Bench.Combat;

/// <summary>What the strips of 6 tanks in a crowd cost while nothing happens, and at a hit.</summary>
sealed class Strips : Benchmark
{
    public override void Run()
    {
        using var application = new Application(typeof(NetTankBody).Assembly) { IsQuiet = true };
        Network.StartServer();
        Scene.Active.Add(new SceneObject("eye", at: new(0, 12, -5), turn: new(65, 0, 0)) { new Camera() });
        Template.Make("System/HealthStrips");
        var tanks = Enumerable.Range(0, 6).Select(static i => new NetTankBody { invincible = false, teamID = i % 2 + 1, nickName = $"tank {i}" }).ToArray();
        foreach (var tank in tanks)
        {
            Scene.Active.Add(new SceneObject("tank", at: new(Array.IndexOf(tanks, tank) * 0.6f, 0, 0)) { new NetObject(), tank });
            Network.Spawn(tank.Object);
        }
        for (var i = 0; i < 200; i++)
            application.Frame();
        Measure("one frame with 6 strips; aim: 0 B", () => application.Frame());
        Measure("a hit that is shown", () => tanks[2].SerSendFinalDamage(new() { pDamage = 1, reduceHp = 1, endHP = 2000 }, null), times: 100);
        foreach (var strip in Scene.FindAll<HealthStrip>())
            strip.Object.Destroy();
        application.Frame();
        Measure("one frame without them", () => application.Frame());
    }
}
