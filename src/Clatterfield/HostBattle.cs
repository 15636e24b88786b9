using System.Diagnostics;
using System.Runtime.InteropServices;
using Game.Account;
using Game.Battle.Peers;
using Game.Battle.Proving;
using Game.Framework;

namespace Clatterfield;

/// <summary>Leads a battle for all who join it, without a window and without a player of its own.</summary>
static class HostBattle
{
    static readonly (string Usage, string Summary) OnlyPeople = ("--only-people", "lets the computer drive on no place that a person has left free");

    public static Verb Verb { get; } = new("battle-server [SCENE] [PORT]", "leads a battle for all who join it, in the proving ground, unless given", Run, OnlyPeople, Journal.Option)
    {
        IsServer = true,
    };

    /// <summary>Runs until somebody ends the program. If the port is taken, it takes the next free one.</summary>
    static void Run(Arguments arguments)
    {
        var (scene, port) = (arguments["SCENE"] ?? "ProvingGround", arguments.Number("PORT", TankNetWorkManager.UsualPort, 0, ushort.MaxValue));
        var isOver = false;
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        using var application = new Application(typeof(ProvingGround).Assembly);
        AppController.Type = ApplicationType.FightServer;
        if (!Template.Has(scene))
            throw new ArgumentException($"There is no scene \"{scene}\".");
        Network.Port = port;
        TankNetWorkManager.SharedManager.ApiStartDedicateServer(arguments.Has(OnlyPeople.Usage)
            ? new(scene) { HasComputerPlayers = false, RoomType = FightServerRoomType.Normal } : new(scene));
        CodeAhead.Compile(application.Content);
        Console.WriteLine($"The battle server listens on {Machine.Address ?? "127.0.0.1"}:{Network.Port}.");
        var (clock, last) = (Stopwatch.StartNew(), 0.0);
        while (!Volatile.Read(ref isOver))
        {
            var now = clock.Elapsed.TotalSeconds;
            application.Frame((float)(now - last));
            last = now;
            application.Rest((int)Math.Max(0, (now + Time.Step - clock.Elapsed.TotalSeconds) * 1000));
        }

        void End(PosixSignalContext signal)
        {
            signal.Cancel = true;
            Volatile.Write(ref isOver, true);
        }
    }
}
