using Game.Data.Battles;

namespace Tests.GameServer;

/// <summary>A battle without tanks, which a test leads by hand: its players come, go and win when the test says so.</summary>
sealed class TestRoom(BattleOrder order, IBattleListener listener, int port) : IBattleRoom
{
    public BattleOrder Order => order;
    public int Port => port;

    /// <summary>Who is expected, by his place.</summary>
    public SortedDictionary<int, PVPPlayerData> Seats { get; } = [];

    public bool IsClosed { get; private set; }

    /// <summary>How long it lasts.</summary>
    public int Seconds { get; set; } = 180;

    /// <summary>Who does nothing there.</summary>
    public int[] Idlers { get; set; } = [];

    /// <summary>What the game server has answered at the end: once, as it should be.</summary>
    public List<IReadOnlyList<PVPSettle>> Pay { get; } = [];

    public void Expect(int seat, PVPPlayerData player)
    {
        if (Seats.TryGetValue(seat, out var other) && other.id != player.id)
            throw new InvalidOperationException($"Place {seat} is taken.");
        Seats[seat] = player;
    }

    public void Forget(int player) => Seats.Remove(SeatOf(player));

    public void Dispose() => IsClosed = true;

    public int SeatOf(int player) => Seats.Single(seat => seat.Value.id == player).Key;

    /// <summary>It listens, and those who are expected come.</summary>
    public void Open(bool doAllCome = true)
    {
        listener.OnOpen(this, port);
        if (doAllCome)
            Come([.. Seats.Values.Select(static player => player.id)]);
    }

    public void Come(params int[] players) => Array.ForEach(players, player => listener.OnCame(this, player));

    public void Go(int player, bool isWanted) => listener.OnGone(this, player, isWanted);

    /// <summary>It ends with these lines; places that have none get one of the computer without a point.</summary>
    public void End(GamePlayModeType mode, params PVPPlayerBattleReport[] lines)
    {
        var computers = Enumerable.Range(0, 6 - lines.Length).Select(static seat => new PVPPlayerBattleReport { id = -1 - seat, result = -1 });
        listener.OnOver(this, new() { mode = mode, playerReports = [.. lines, .. computers], idlers = Idlers, seconds = Seconds }, Pay.Add);
    }

    /// <summary>It is over as soon as it has begun: those on the first places have won.</summary>
    public void PlayAll()
    {
        Open();
        End(GamePlayModeType.TeamFight, [.. Seats.Select(static seat => new PVPPlayerBattleReport { id = seat.Value.id, result = seat.Key < 3 ? 1 : -1 })]);
        Close();
    }

    public void Close(string? why = null) => listener.OnClosed(this, why);
}
