using Game.Battle.Modes;
using Game.Combat;
using Game.Data.Battles;

namespace Game.Battle.Peers;

/// <summary>Server: the places of a battle, and whose they are.</summary>
public sealed class Seats
{
    readonly PVPRoomSeat[] seats = [.. Enumerable.Range(0, Config.maxPlayerCount).Select(static _ => new PVPRoomSeat())];

    public PVPRoomSeat this[int seat] => seats[seat];

    /// <summary>How all have fought, people and computers: one for each place. A computer that still has to make room does not count any more.</summary>
    public IEnumerable<PVPPlayerBattleReport> Reports => Enumerable.Range(0, seats.Length).Select(static seat => TankOf(seat)?.serReport).OfType<PVPPlayerBattleReport>();

    static IEnumerable<BaseLifeObject> Tanks => NetGameController.playersObjectPool.Concat(NetGameController.aiObjectPool);

    /// <summary>
    /// The place for somebody who comes: his former one, or else the one that he wants, or else one in the smaller team; if they are equal, in the one
    /// that needs him more. If he can, he leaves those free whose players may come back. Null if people have all of them.
    /// </summary>
    public int? Find(AddTankMessage wish, BaseGamePlayMode mode)
    {
        var free = Enumerable.Range(0, mode.PeopleSeats).Where(seat => !seats[seat].playerEnterd).ToList();
        if (free.Count == 0)
            return null;
        if (free.FindIndex(seat => IsHis(seats[seat].playerData, wish)) is >= 0 and var former)
            return free[former];
        if (wish.seatID > 0 && free.Contains(wish.seatID))
            return wish.seatID;
        return free.MinBy(seat => (mode.IsTeamMode ? People(seat) : 0, mode.IsTeamMode ? Points(seat) : 0, seats[seat].playerData != null, seat));
    }

    /// <summary>Somebody takes a place; whoever had it before is forgotten.</summary>
    public void Take(int seat, PVPPlayerData player, PVPPlayerBattleReport report) =>
        (seats[seat].playerData, seats[seat].report, seats[seat].playerEnterd) = (player, report, true);

    public void Leave(int seat)
    {
        if (seat >= 0 && seat < seats.Length)
            seats[seat].playerEnterd = false;
    }

    static BaseLifeObject? TankOf(int seat) => Tanks.FirstOrDefault(tank => tank.seatID == seat && !tank.IsDestroyed);

    static bool IsHis(PVPPlayerData? player, AddTankMessage wish) => player?.ppw is { Length: > 0 } word && word == wish.ppw && player.id == wish.id;

    int People(int seat) => seats.Skip(seat / Config.teamSize * Config.teamSize).Take(Config.teamSize).Count(static other => other.playerEnterd);

    static int Points(int seat) => NetGameController.instance is not { } game ? 0 : seat < Config.teamSize ? game.teamAScore : game.teamBScore;
}
