/*
 * Lets a battle server on this thread play with clients that each have their own thread and
 * application, in two scenes one after the other. Fight starts the server, then the players,
 * waits, and measures the server's steps twice: first with Repair keeping the tanks alive, then
 * without it. Meanwhile each Player steers its tank and measures its own steps and bytes. The two
 * sides share nothing but the network and the clock until the threads are joined, so their
 * durations must fit together.
 */
using Bench.Net;
using Game.Account;
using Game.Battle;
using Game.Battle.Peers;
using Game.Battle.Proving;
using Game.Combat;
using Game.Combat.Turrets;
using Game.Data;
using Game.Devices.Tides;
using Game.Framework;

namespace Bench.Battle;

/// <summary>Six players at their real pace, on the proving ground and in the bathtub at high water: a battle server here, and each program on a thread of its own.</summary>
sealed class PlayersBattle : Benchmark
{
    /// <summary>
    /// Length of one measurement of the server. There are two in a row, and the last loop of a
    /// player is reckoned from it.
    /// </summary>
    const int Seconds = 10; // twice that the water is high

    public override void Run()
    {
        Fight("ProvingGround", wait: 10);
        // Low water and the rise are waited for, so the measurement starts when the water is up.
        Fight("Game_OL_13", wait: Tide.Low + Tide.Rising);
    }

    /// <param name="wait">Seconds until it is measured.</param>
    static void Fight(string scene, float wait)
    {
        using var application = new Application(typeof(ProvingGround).Assembly) { IsQuiet = true };
        AppController.Type = ApplicationType.FightServer;
        _ = TankNetWorkManager.SharedManager;
        (Network.OnlineScene, Network.Port) = (scene, 0);
        // Port 0 leaves the choice of a free port to the system, so the real one is read only
        // after the start.
        Network.StartServer();
        BattleNetwork.Loop(application, 0.2, []);
        Scene.Active.Find("enemies")?.Destroy();
        NetGameController.onPlayerTankAddOrReplaceIntoPlayerObjectPool += static tank => tank!.teamID = 0;
        var port = Network.Port;
        // ToArray matters: it starts each player exactly once, while a lazy query would start new
        // threads whenever it is walked through.
        var players = Enumerable.Range(0, Config.maxPlayerCount).Select(number => new Player(port, number, wait)).ToArray();

        BattleNetwork.Loop(application, wait, [], Repair);
        // The count is taken now because it is needed again after the players have ended.
        var (received, count) = (Received(), Network.Clients.Count);
        Measure($"{scene}: step of the server with {count} players, nobody falls", Repair);
        // Covers only the first measurement, which is why it is later divided by Seconds and not
        // by twice that.
        var sent = Received() - received;
        Measure($"{scene}: the same while they fall and come back");
        // A player's lists and rate are written by its thread, so they are read only after it has
        // ended.
        foreach (var player in players)
            player.Thread.Join();
        PrintSteps($"{scene}: step of a client", players[0].Micros, players[0].Garbage);
        // For example, 600,000 bytes from 6 clients in 10 s are 600 / 6 / 10, or 10 kB/s from
        // each.
        Console.WriteLine($"  to a client {players.Max(player => player.BytesPerSecond) / 1000:F1} kB/s, from it {sent / 1000.0 / count / Seconds:F1} kB/s");

        void Measure(string what, Action? before = null)
        {
            var (micros, garbage) = (new List<double>(1000), new List<long>(1000));
            BattleNetwork.Loop(application, Seconds, micros, () =>
            {
                before?.Invoke();
                garbage.Add(GC.GetAllocatedBytesForCurrentThread());
            });
            // PrintSteps compares neighbouring readings, so it needs one more after the last step.
            garbage.Add(GC.GetAllocatedBytesForCurrentThread());
            PrintSteps(what, micros, garbage);
        }
    }

    /// <summary>A tank that comes back is a new one, and that costs some 25 kB. Nothing else may: so all are mended before they fall.</summary>
    static void Repair()
    {
        // With a maxHp of 1000, a tank at 499 is mended and one at 500 is not. One that has
        // already fallen to 0 is left alone.
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life is NetTankBody { hp: > 0 } && life.hp < life.maxHp / 2)
                life.SerAPI_AddHP(life.maxHp);
    }

    /// <summary>
    /// Sums over the clients connected at this moment, so two readings can be compared only while
    /// the same ones stay.
    /// </summary>
    static long Received() => Network.Clients.Sum(static client => client.BytesReceived);

    sealed class Player
    {
        readonly int number;

        public Player(int port, int number, float wait)
        {
            // Must be set before the thread starts, since Steer reads it there.
            this.number = number;
            Thread = new(() => Play(port, wait));
            Thread.Start();
        }

        public Thread Thread { get; }
        public double BytesPerSecond { get; private set; }
        public List<double> Micros { get; } = new(1000);
        public List<long> Garbage { get; } = new(1000);

        void Play(int port, float wait)
        {
            using var application = new Application(typeof(ProvingGround).Assembly) { IsQuiet = true };
            _ = TankNetWorkManager.SharedManager;
            Network.Port = port;
            Network.StartClient();
            // Starts to measure a second after the server does. With the 10 s that follow and the
            // last 11 s, a player stays for wait + 22 s, and the server needs it for wait + 20 s.
            BattleNetwork.Loop(application, wait + 1, [], Steer);
            var bytes = application.Session.Server!.BytesReceived;
            BattleNetwork.Loop(application, 10, Micros, () =>
            {
                Steer();
                Garbage.Add(GC.GetAllocatedBytesForCurrentThread());
            });
            Garbage.Add(GC.GetAllocatedBytesForCurrentThread());
            BytesPerSecond = (application.Session.Server!.BytesReceived - bytes) / 10.0;
            BattleNetwork.Loop(application, 2 * Seconds - 9, [], Steer);
        }

        /// <summary>Round and round, and at whoever is near.</summary>
        void Steer()
        {
            if (BaseCampObject.localCampObject is not NetTankBody { hp: > 0 } own)
                return;
            // Half a radian a second makes a full circle in about 12.6 s. The number puts each
            // player one radian ahead of the one before, so they don't all drive the same way.
            var (sine, cosine) = Math.SinCos(Time.Now * 0.5 + number);
            own.ApplyMoveTowards(new((float)cosine, (float)sine), 1);
            BaseLifeObject? nearest = null;
            foreach (var life in BaseLifeObject.LifeObjectsPool)
                if (life != own && life.hp > 0 && (nearest == null || Distance(life) < Distance(nearest)))
                    nearest = life;
            if (nearest != null)
                (turret.Alive() ?? (turret = own.Object.FindBelow<BaseTurret>()))?.RequestFireAt(nearest.Center);

            // The square is enough to compare by, and saves the root.
            float Distance(BaseLifeObject life) => Vector3.DistanceSquared(life.Object.Position, own.Object.Position);
        }

        /// <summary>
        /// Kept so that the tank isn't searched in each step. A tank that comes back is a new one,
        /// so Steer looks for the turret again once the old one is no longer alive.
        /// </summary>
        BaseTurret? turret;
    }
}
