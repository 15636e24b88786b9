/*
 * Sets up a server with six tanks in a row, a speed buff on each and 36 running cooldowns. It
 * measures an idle frame, then a direct hit and an explosion, both applied straight to a tank
 * without any shell. Buffs and cooldowns last so long that none ends meanwhile.
 */
using Game.Battle;
using Game.Combat;
using Game.Combat.Buffs;
using Game.Combat.Cooldowns;
using Game.Combat.Damages;

namespace Bench.Combat;

/// <summary>What hits, buffs and cooldowns cost in a battle of 6 tanks, each with 6 timers.</summary>
sealed class Hits : Benchmark
{
    readonly List<NetTankBody> tanks = [];
    readonly List<TimeCD> timers = [];

    public override void Run()
    {
        using var application = new Application(typeof(NetTankBody).Assembly) { IsQuiet = true };
        Network.StartServer();
        Scene.Active.Add(new SceneObject("battle") { new NetObject(), new NetGameController(), new TimeCDController() });
        for (var i = 0; i < 6; i++)
        {
            // Teams alternate between 1 and 2, so tanks[1] and tanks[2], which shoot and are hit
            // below, are enemies.
            var tank = new NetTankBody { invincible = false, teamID = i % 2 + 1, controledByPlayer = false };
            Scene.Active.Add(new SceneObject("tank", at: new(3 * i, 0, 0)) { new NetObject(), new Body { Mass = 10, HasGravity = false }, new BoxCollider { Size = new(2, 1, 2) }, tank });
            Network.Spawn(tank.Object);
            tank.BuffSpeed.AddBuff(new SpeedBuff(-0.1f, 0, 1e6f, positive: false));
            tanks.Add(tank);
            for (var j = 0; j < 6; j++)
                timers.Add(new MagTimeCD { totalCDTime = 1e6f });
        }
        foreach (var timer in timers)
            timer.StartCoolDown();
        application.Frame();
        application.Frame();

        // Damage is 0 because the hit alone is applied 300,000 times, and the tanks have to
        // outlive it. Seen from tanks[2] at X = 6, a range of 8 takes in those at 0, 3, 6, 9 and
        // 12, while the last is 9 away.
        var (shot, blast) = (new Damage { damage = 0 }, new Damage { damage = 0, isAreaDamage = true, range = 8, range_force = 0 });
        Measure("one frame of 6 tanks; aim: 0 B", () => application.Frame());
        Measure("a hit", () => shot.Apply(tanks[2], tanks[1].Object), times: 100);
        Measure("an explosion that reaches 5 tanks", () => blast.Apply(tanks[2], tanks[1].Object), times: 10);
    }
}
