using System.Security.Cryptography;
using GameServer.Stores;

namespace GameServer.Accounts;

/// <summary>Knows everybody who is logged in.</summary>
sealed partial class AccountRegister(Database database) : ObjectInActor
{
    readonly Dictionary<int, Player> online = [];

    /// <summary>Somebody has come in, and has been welcomed.</summary>
    public event Action<Player>? Entered;

    /// <summary>Somebody has gone, in whatever way. All that he has can still be read; to change it, ask <see cref="With"/>.</summary>
    public event Action<Player>? Left;

    /// <summary>Another number each time the server starts. Games know by it that their battles and rooms are gone.</summary>
    public int ServerRun { get; } = RandomNumberGenerator.GetInt32(1, int.MaxValue);

    public AccountStore Store { get; } = database.Get<AccountStore>();

    /// <summary>What a feature keeps for itself. Its changes belong to what is being done, as those of players do.</summary>
    public T StoreOf<T>() where T : Store => database.Get<T>();

    /// <summary>Those who are logged in, by their numbers.</summary>
    public IReadOnlyDictionary<int, Player> Online => online;

    /// <summary>Whether a player of this number is there, and has time.</summary>
    public ClientState StateOf(int id) => online.GetValueOrDefault(id) switch
    {
        null => ClientState.OffLine,
        { IsInBattle: true } => ClientState.InBattle,
        { IsAway: true } => ClientState.BackGround,
        _ => ClientState.OnLine,
    };

    /// <summary>
    /// Lets a player in, as a part of what is being done. If he is here already, on another device, that one hears of it and is logged out. It stays
    /// connected: a game whose connection breaks logs in again, and the two devices would take the account from each other for ever.
    /// </summary>
    /// <param name="password">What he will log in with next time.</param>
    /// <param name="news">What he tells about himself, by the names of his columns.</param>
    /// <param name="welcome">Answers him, before anybody else hears that he is here.</param>
    public void Enter(Player player, Account account, string password, JsonValue news, Action welcome)
    {
        With(account.Id); // he finds a new day
        var (record, before) = (new PlayerDataClass { Sync = true }, (account.Data["last_login_date"] ?? account.Data[S.register_date])!.To<DateTime>());
        record.Set(news);
        record.last_login_date = Time.Date.UtcDateTime;
        record.login_times = (account.Data[S.login_times]?.To<int>() ?? 0) + 1;
        Store.Change(account.Id, record.GetChangeJdata());
        Then(() =>
        {
            player.PlaysSince = before;
            Admit(player, account.Id, password, welcome);
        });
    }

    /// <summary>Forgets that somebody is logged in; in the middle of a request, when that is done.</summary>
    public void Leave(Player player)
    {
        if (deed != null)
        {
            deed.Gone.Add(player);
            return;
        }
        if (!player.IsLoggedIn)
            return;
        if (online.GetValueOrDefault(player.Id) == player)
            online.Remove(player.Id);
        Tell(Left, player);
        (player.playerData, player.IsInBattle) = (null, false);
    }

    /// <summary>Forgets somebody who stays connected, and knows of it.</summary>
    public void LogOut(Player player)
    {
        Leave(player);
        player.HasLeft = true;
    }

    void Admit(Player player, int id, string password, Action welcome)
    {
        if (player.IsDisposed)
            return; // he has hung up meanwhile
        Leave(player);
        player.Read(Store.Find(id)!, password);
        var other = online.GetValueOrDefault(id);
        online[id] = player;
        (player.Register, player.HasLeft) = (this, false);
        player.conn?.LongestMessage = Server.LongestRequest;
        if (other != null)
        {
            other.Send(Msg.LOGOUT_NEW_DEVICE, new());
            LogOut(other);
        }
        welcome();
        Tell(Entered, player);
    }

    protected override void OnDestroy()
    {
        Settle();
        database.Dispose();
    }

    /// <summary>One listener that fails hinders no other, and what he has begun is undone.</summary>
    void Tell(Action<Player>? listeners, Player player)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try
            {
                if (player.IsLoggedIn)
                    Do(() => listener(player));
            }
            catch (Exception error)
            {
                DLoger.LError($"{listener.Method.DeclaringType}：{error.Message}\r\n{error.StackTrace}");
            }
    }
}
