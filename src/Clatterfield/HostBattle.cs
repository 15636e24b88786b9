using Game.Battle.Peers;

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
        using var room = BattleRoom.Begin(arguments.Has(OnlyPeople.Usage)
            ? new(scene) { HasComputerPlayers = false, RoomType = FightServerRoomType.Normal } : new(scene), port: port, isPublic: true);
        using var signals = new EndSignals(() =>
        {
            room.Dispose();
            return true;
        });
        Console.WriteLine($"The battle server listens on {Machine.Address ?? "127.0.0.1"}:{room.Port}.");
        room.Wait();
    }
}
