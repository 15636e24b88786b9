using Game.Battle.Modes;
using Game.Combat;
using Game.Data.Battles;

namespace Game.Battle.Peers;

/// <summary>Server: the places of a battle, and whose they are.</summary>
public sealed class Seats
{
    /// <summary>From then on one knows whether somebody who is there does anything.</summary>
    const int SecondsToTell = 30;

    readonly PVPRoomSeat[] seats = [.. Enumerable.Range(0, Config.maxPlayerCount).Select(static _ => new PVPRoomSeat())];

    /// <summary>Of those who are away, by places.</summary>
    readonly Wear?[] wears = new Wear?[Config.maxPlayerCount];

    /// <summary>Somebody has come to his place, for the first time or again.</summary>
    [field: ThreadStatic] public static event Action<int>? onCame;

    /// <summary>Somebody has gone: because he wanted to, or because his line has broken.</summary>
    [field: ThreadStatic] public static event Action<int, bool>? onGone;

    public PVPRoomSeat this[int seat] => seats[seat];

    /// <summary>Whether the game server has named somebody who has not been here yet.</summary>
    public bool AreAwaited => seats.Any(static seat => seat is { playerData: not null, report: null });

    /// <summary>How all have fought, people and computers: one for each place. A computer that still has to make room does not count any more.</summary>
    public IEnumerable<PVPPlayerBattleReport> Reports => Enumerable.Range(0, seats.Length).Select(static seat => TankOf(seat)?.serReport).OfType<PVPPlayerBattleReport>();

    /// <summary>The accounts of those who have done nothing. Who was gone at once has not, either.</summary>
    public IEnumerable<int> Idlers =>
        from seat in seats
        where seat.report is { battleStatics: { IsIdle: true } deeds } && (!seat.playerEnterd || deeds.ready_seconds >= SecondsToTell)
        select seat.report!.id;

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

    /// <summary>The place that the game server has named for somebody; null if he is not who he says.</summary>
    public int? FindExpected(AddTankMessage wish) =>
        Array.FindIndex(seats, seat => seat.playerData is { } player && PlayerProof.IsOf(player, wish, Network.Port, NetGameControllerBase.Order.Number)) is >= 0 and var place ? place : null;

    /// <summary>Keeps a place for somebody, unless another one is there.</summary>
    public void Expect(int seat, PVPPlayerData player)
    {
        if (seats[seat].playerData is { } known && known.id == player.id)
            known.ppw = player.ppw; // he goes on with what he has, but his password may be new
        else if (seats[seat].playerEnterd)
            Log.Error($"Place {seat} is not free for player {player.id}.");
        else
            (seats[seat].playerData, seats[seat].report) = (player, null);
    }

    /// <summary>Nobody knows him here any more.</summary>
    /// <returns>Where he was; null if he had no place.</returns>
    public int? Forget(int player)
    {
        var place = Array.FindIndex(seats, seat => seat.playerData?.id == player);
        if (place < 0)
            return null;
        (seats[place].playerData, seats[place].report) = (null, null);
        return place;
    }

    /// <summary>The team that has nobody against it any more, now that somebody has given up his place; null if the battle goes on.</summary>
    public int? WinnerWithout(int seat, BaseGamePlayMode mode)
    {
        int[] teams = [.. Enumerable.Range(0, seats.Length).Where(other => seats[other].playerData != null).Select(mode.GetTeamIDBySeatID)];
        return teams.Length > 0 && (mode.IsTeamMode ? !teams.Contains(mode.GetTeamIDBySeatID(seat)) : teams.Length == 1) ? teams[0] : null;
    }

    /// <summary>What somebody has used up who comes back to his place; null if he had died, and begins anew.</summary>
    public Wear? WearOf(int seat) => wears[seat];

    /// <summary>A new battle begins, with new tanks for all, and nobody has done anything in it. That holds for those who are away, too.</summary>
    public void ForgetDeeds()
    {
        Array.Clear(wears);
        foreach (var seat in seats)
            if (seat.report is { } report)
                (report.score, report.battleStatics) = (0, new());
    }

    /// <summary>Somebody takes a place; whoever had it before is forgotten.</summary>
    public void Take(int seat, PVPPlayerData player, PVPPlayerBattleReport report)
    {
        (seats[seat].playerData, seats[seat].report, seats[seat].playerEnterd, wears[seat]) = (player, report, true, null);
        onCame.Tell(player.id);
    }

    /// <param name="isWanted">Whether he wanted to go.</param>
    /// <param name="wear">What he has used up. It waits for him.</param>
    public void Leave(int seat, bool isWanted, Wear? wear)
    {
        if (seat < 0 || seat >= seats.Length || !seats[seat].playerEnterd)
            return;
        (seats[seat].playerEnterd, wears[seat]) = (false, wear);
        if (seats[seat].playerData is { } player)
            onGone.Tell(player.id, isWanted);
    }

    static BaseLifeObject? TankOf(int seat) => Tanks.FirstOrDefault(tank => tank.seatID == seat && !tank.IsDestroyed);

    static bool IsHis(PVPPlayerData? player, AddTankMessage wish) => player?.ppw is { Length: > 0 } word && word == wish.ppw && player.id == wish.id;

    int People(int seat) => seats.Skip(seat / Config.teamSize * Config.teamSize).Take(Config.teamSize).Count(static other => other.playerEnterd);

    static int Points(int seat) => NetGameController.instance is not { } game ? 0 : seat < Config.teamSize ? game.teamAScore : game.teamBScore;
}
