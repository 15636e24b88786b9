/*
 * Measures the frames of a server with six spawned tanks, first standing and then driving in
 * circles. The first three are steered directly, and the others get movement records as if these
 * came from their clients. Steer tells the two kinds apart by lostLocalControl, which Run sets
 * only after the measurement of standing tanks.
 */
using Game.Battle.Proving;
using Game.Combat;
using Game.Combat.Cooldowns;
using Game.Combat.Frames;
using Game.Combat.Movement;

namespace Bench.Combat;

/// <summary>What a battle server pays for the way of six tanks: three that it drives itself, and three of clients.</summary>
sealed class DrivingTanks : Benchmark
{
    readonly List<NetTankBody> tanks = [];

    public override void Run()
    {
        using var application = new Application(typeof(ProvingGround).Assembly) { IsQuiet = true };
        Network.StartServer();
        application.Frame();
        Scene.Active.Add(ProvingGround.Map.Build());
        Scene.Active.Add(new("battle") { new NetObject(), new NetFrame(), new TimeCDController() });
        for (var i = 0; i < 6; i++)
        {
            // Takes the templates E1 to E6, four units apart from X = -12 to 8.
            var tank = Template.Make($"0Tanks/E{i + 1}", at: new(i * 4 - 12, 0, -15));
            Network.Spawn(tank);
            tanks.Add(tank.Get<NetTankBody>());
        }
        application.Frame();
        Measure("a step in which they stand", () => application.Frame());
        foreach (var tank in tanks[3..])
            tank.lostLocalControl = true; // now they follow what they hear
        Measure("a step in which they drive", () =>
        {
            for (var i = 0; i < 6; i++)
                Steer(tanks[i], i);
            application.Frame();
        });
    }

    static void Steer(NetTankBody tank, int index)
    {
        // At 0.05 radians a frame a circle takes about 126 frames, and each tank is one radian
        // ahead of the one before.
        var (sin, cos) = MathF.SinCos(NetFrame.CurrentFrame * 0.05f + index);
        if (!tank.lostLocalControl)
            tank.ApplyMoveTowards(new(cos, sin), 1);
        else
        {
            // The way of one step at 3.5 units a second: if a step lasted 0.02 s, 0.07 units. The
            // record holds the place after it, the direction of it and the step itself, stamped
            // with the tank's own frame.
            var step = new Vector3(cos, 0, sin) * (3.5f * Time.Step);
            var record = new SnapShootMovement(tank.Object.Position + step, Space.Look(step), step, 1);
            tank.CmdAddMovement(new(tank.LocalFrame, '1', Payload.Of(record)));
        }
    }
}
