using GameServer.Stores;

namespace GameServer.Accounts;

/// <summary>Knows everybody who is logged in, and keeps what becomes of him.</summary>
sealed class AccountRegister(Database database) : ObjectInActor
{
    /// <summary>The texts that make up a player's data, his own first.</summary>
    static readonly string[] Parts = [.. new PlayerData().ToContent().Members.Keys];

    readonly Dictionary<int, Player> online = [];

    public AccountStore Store { get; } = database.Get<AccountStore>();

    /// <summary>Those who are logged in, by their numbers.</summary>
    public IReadOnlyDictionary<int, Player> Online => online;

    /// <summary>
    /// Lets a player in. If he is here already, on another device, that one hears of it and is logged out. It stays connected: a game whose connection
    /// breaks logs in again, and the two devices would take the account from each other for ever.
    /// </summary>
    /// <param name="password">What he will log in with next time.</param>
    /// <param name="news">What he tells about himself, by the names of his columns.</param>
    public void Enter(Player player, Account account, string password, JsonValue news)
    {
        Leave(player);
        Read(player, account, password);
        try
        {
            var record = player.MainData!;
            record.Set(news);
            record.reg_days = STool.RegistrationDays(record.register_date, record.time_zone);
            record.last_login_date = Time.Date.UtcDateTime;
            record.login_times++;
            Store.Change(account.Id, player.TakeChanges().Stored);
        }
        catch
        {
            player.playerData = null;
            throw;
        }
        if (online.TryGetValue(account.Id, out var other))
        {
            other.Send(Msg.LOGOUT_NEW_DEVICE, new());
            LogOut(other);
        }
        online[account.Id] = player;
        (player.Left, player.HasLeft) = (Leave, false);
    }

    /// <summary>Forgets that somebody is logged in.</summary>
    public void Leave(Player player)
    {
        if (online.GetValueOrDefault(player.Id) == player)
            online.Remove(player.Id);
        player.playerData = null;
    }

    /// <summary>Forgets somebody who stays connected, and knows of it.</summary>
    public void LogOut(Player player)
    {
        Leave(player);
        player.HasLeft = true;
    }

    /// <summary>Brings to disk what has changed in a player's data, and then tells him.</summary>
    public void Keep(Player player)
    {
        var changes = player.TakeChanges();
        if (changes.IsEmpty)
            return;
        if (changes.Stored.Members.Count > 0)
            Store.Change(player.Id, changes.Stored);
        if (player.conn is not { } conn)
            return;
        if (changes.Changed[S.tank] != null || changes.Changed[S.shell] != null)
            changes.Changed["task_record"] ??= new(); // tasks may count on them, and look again when they hear this name
        changes.SendTo(conn);
    }

    /// <summary>Undoes whatever has not come to disk.</summary>
    public void Recall(Player player)
    {
        try
        {
            Read(player, Store.Find(player.Id)!, player.GetString(S.ppw));
        }
        catch
        {
            player.conn?.Disconnect(); // he will log in again, once that is possible
            throw;
        }
    }

    protected override void OnDestroy() => database.Dispose();

    static void Read(Player player, Account account, string password)
    {
        var data = account.Data;
        (data[S.id], data[S.ppw]) = (account.Id, password);
        var content = new JsonValue();
        foreach (var part in Parts)
            content[part] = data[part]?.ToJson() ?? "{}";
        content[Parts[0]] = data.ToJson();
        player.InitByJsonString(content);
        player.MainData!.reg_days = STool.RegistrationDays(player.MainData.register_date, player.MainData.time_zone);
        player.StartSync();
    }
}
