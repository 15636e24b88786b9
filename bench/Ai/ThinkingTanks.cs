/*
 * Measures what the minds of six tanks cost, one tank for each entry of Minds. Run starts a
 * server, builds the map, lets Put spawn the tanks and calls Fight twice; only the second result
 * is printed. In each step Fight first runs a whole frame and then calls each mind once more, and
 * just this second call is timed.
 */
using System.Diagnostics;
using Game.Ai;
using Game.Ai.Navigation;
using Game.Battle.Proving;
using Game.Combat;
using Game.Combat.Equipment;
using Game.Data.Identifiers;
using Game.DevTools.Bouts;

namespace Bench.Ai;

/// <summary>What it costs that six tanks think, each in its own way, while they fight each other.</summary>
sealed class ThinkingTanks : Benchmark
{
    /// <summary>
    /// Both the length of the list of times and the divisor of the garbage.
    /// </summary>
    const int Steps = 5000;

    static readonly BTAILevel[] Minds = [BTAILevel.Simple, BTAILevel.DodgeFire, BTAILevel.DodgePVPAI, BTAILevel.CasualPVPAI, BTAILevel.Chasing, BTAILevel.Crazy];

    public override void Run()
    {
        using var application = new Application(typeof(ProvingGround).Assembly) { IsQuiet = true };
        Chance.Source = new Random(1).NextDouble;
        Network.StartServer();
        application.Frame();
        Ring.Build(ProvingGround.Map);
        // The tanks are placed through NavGround.instance, so this has to come after the ring is
        // built.
        var tanks = Array.ConvertAll(Minds, static mind => Put(mind, NavGround.instance!.AnyPlace(default)));
        var minds = Array.ConvertAll(tanks, static tank => tank.Object.Get<BTTankController>());
        Fight(application, tanks, minds); // lets the compiler find its best code
        var (micros, garbage) = Fight(application, tanks, minds);
        Array.Sort(micros);
        // The times are sorted by now: of 5000, index 2500 is the median, and from index 4950 on
        // lie the slowest 50. The garbage is divided in whole numbers, so less than 5000 bytes in
        // all prints as 0 B.
        Console.WriteLine($"  {"a step of six minds (budget 100)",-80}{micros[Steps / 2],10:F3} us, slowest hundredth from {micros[Steps * 99 / 100]:F3}, {garbage / Steps} B");
    }

    /// <summary>Each mind thinks once more than it has to, under the clock.</summary>
    static (double[] Micros, long Garbage) Fight(Application application, NetTankBody[] tanks, BTTankController[] minds)
    {
        var (micros, garbage) = (new double[Steps], 0L);
        for (var i = 0; i < Steps; i++)
        {
            application.Frame();
            // Health is filled up before each thinking, since the array of minds is never renewed
            // and all six should go on fighting.
            foreach (var tank in tanks)
                tank.hp = tank.maxHp;
            var (start, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            foreach (var mind in minds)
                mind.MFixedUpdate();
            micros[i] = Stopwatch.GetElapsedTime(start).TotalMicroseconds;
            garbage += GC.GetAllocatedBytesForCurrentThread() - before;
        }
        return (micros, garbage);
    }

    static NetTankBody Put(BTAILevel mind, Vector3 place)
    {
        var made = Template.Draft("0Tanks/E1");
        made.LocalPosition = place;
        // The level is set before the tank enters the scene and is spawned.
        made.Get<TankPropertySetter>().btaiLevel = mind;
        made.Add(new BTTankController());
        var tank = made.Get<NetTankBody>();
        (tank.teamID, tank.controledByPlayer, tank.invincible) = (0, false, false);
        Scene.Active.Add(made);
        Network.Spawn(made);
        return tank;
    }
}
