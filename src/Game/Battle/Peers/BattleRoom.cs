using System.Collections.Concurrent;
using System.Diagnostics;
using System.Runtime.ExceptionServices;
using Game.Account;
using Game.Data.Battles;

namespace Game.Battle.Peers;

/// <summary>
/// A battle on a thread of its own, without a player of its own: all come over the network. It lives beside other battles, a game server and a game.
/// </summary>
public sealed class BattleRoom : IBattleRoom
{
    /// <summary>Seconds until a battle of the game server ends that nobody is in.</summary>
    const double LongestAbsence = 60;

    /// <summary>Seconds between two looks at the network while nobody is there, and all stands still.</summary>
    const double Doze = 0.05;

    readonly BattleOrder order;
    readonly IBattleListener? listener;
    readonly Thread thread;
    readonly TaskCompletionSource<int> start = new();
    readonly ConcurrentQueue<Action<NetGameController>> requests = [];
    ExceptionDispatchInfo? failure;
    volatile bool isEnding;

    BattleRoom(BattleOrder order, IBattleListener? listener, int port, bool isPublic)
    {
        (this.order, this.listener) = (order, listener);
        thread = new(() => Run(port, isPublic)) { Name = $"battle on {order.Map}", IsBackground = true };
        thread.Start();
    }

    /// <summary>Waits until it listens.</summary>
    /// <exception cref="ArgumentException">There is no such scene.</exception>
    /// <exception cref="IOException">No port is free.</exception>
    public int Port => start.Task.GetAwaiter().GetResult();

    /// <summary>Begins to start one.</summary>
    /// <param name="listener">Hears how it goes, and pays. Without one, the players see the results at once.</param>
    /// <param name="port">If it is taken, the next free one is good too; 0 is any.</param>
    /// <param name="isPublic">Whether other machines can join.</param>
    public static BattleRoom Begin(BattleOrder order, IBattleListener? listener = null, int port = 0, bool isPublic = false) =>
        new(order, listener, port, isPublic);

    public void Expect(int seat, PVPPlayerData player) => requests.Enqueue(game => game.Seats.Expect(seat, player));

    public void Forget(int player) => requests.Enqueue(game => game.Forget(player));

    /// <summary>Waits until it is over. What it has failed of comes out here.</summary>
    public void Wait()
    {
        thread.Join();
        failure?.Throw();
    }

    public void Dispose()
    {
        isEnding = true;
        if (Thread.CurrentThread != thread)
            thread.Join();
    }

    void Run(int port, bool isPublic)
    {
        string? why;
        try
        {
            using var application = new Application(typeof(BattleRoom).Assembly);
            Open(port, isPublic);
            CodeAhead.Compile(application.Content);
            why = Lead(application);
        }
        catch (Exception error)
        {
            (why, failure) = (error.Message, ExceptionDispatchInfo.Capture(error));
            if (!start.TrySetException(error) && listener != null)
                Log.Error($"The battle on {order.Map} has failed.", error);
        }
        listener?.OnClosed(this, why);
    }

    void Open(int port, bool isPublic)
    {
        if (!Template.Has(order.Map))
            throw new ArgumentException($"There is no scene \"{order.Map}\".");
        TableReader.UseAuthoredTables();
        (AppController.Type, Network.Port) = (ApplicationType.FightServer, port);
        if (listener != null)
        {
            Seats.onCame += player => listener.OnCame(this, player);
            Seats.onGone += (player, isWanted) => listener.OnGone(this, player, isWanted);
            NetGameController.Paymaster = (report, pay) => listener.OnOver(this, report, settles => requests.Enqueue(_ => pay(settles)));
        }
        TankNetWorkManager.SharedManager.ApiStartDedicateServer(order, isPublic);
        start.SetResult(Network.Port);
        listener?.OnOpen(this, Network.Port);
    }

    /// <summary>Lets the battle go on until it is over.</summary>
    /// <returns>Why it has ended too early; null if it has not.</returns>
    string? Lead(Application application)
    {
        var (clock, last, absence, load) = (Stopwatch.StartNew(), 0.0, 0.0, Network.SceneLoad);
        while (!application.IsQuitting)
        {
            var now = clock.Elapsed.TotalSeconds;
            while (NetGameController.instance is { } game && requests.TryDequeue(out var request))
                request(game);
            application.Frame((float)(now - last));
            last = now;
            // Clients, as somebody may still be on his way into the scene. And after the machine has slept, all lines are dead at once, but nobody has left.
            absence = Network.Clients.Count > 0 ? 0 : absence + Time.RealDelta;
            if (isEnding)
                return "Whoever has ordered it has ended it.";
            if (load?.Error is { } error)
                throw new InvalidOperationException($"The scene cannot be loaded: {error.Message}", error);
            if (order.IsMatched && absence > LongestAbsence)
                return $"Nobody has been there for {LongestAbsence} seconds.";
            var isAlone = Network.Clients.Count == 0 && Network.SceneLoad == null;
            TimeSpeedController.Pause(isAlone);
            application.Rest((int)Math.Max(0, (now + (isAlone ? Doze : Time.Step) - clock.Elapsed.TotalSeconds) * 1000));
        }
        return null;
    }
}
