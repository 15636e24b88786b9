namespace GameServer.Accounts;

// How players change: all that a request does comes to disk, or nothing.
sealed partial class AccountRegister
{
    /// <summary>What is done, but not on disk yet.</summary>
    readonly List<Deed> done = [];

    readonly Announcer announcer = new();
    readonly Crier crier = new();

    /// <summary>What is being done now.</summary>
    Deed? deed;

    /// <summary>
    /// Does something for players. All that it changes in those whom it has got from <see cref="With"/>, and in the stores, is brought to disk as one, and
    /// only then they are told of it. If anything fails, nothing has changed. Desks that answer a player are in the middle of this already.
    /// </summary>
    /// <param name="refuse">Called if it has gone well, but the disk then refuses.</param>
    public void Do(Action work, Action<Exception>? refuse = null)
    {
        if (deed != null)
        {
            work();
            return;
        }
        var mine = deed = new(refuse);
        try
        {
            database.Do(() =>
            {
                work();
                foreach (var player in mine.Players.Values)
                    Keep(player);
            });
            done.Add(mine);
        }
        catch (Exception error)
        {
            Recall([mine]);
            if (!database.IsWaiting)
                Undo(error); // it may have taken the others along
            throw;
        }
        finally
        {
            deed = null;
            mine.Gone.ForEach(Leave);
        }
        if (!database.IsWaiting)
            Settle();
    }

    /// <summary>Any player, to change him: also one who is not logged in. His day is today's. Null if there is none of this number.</summary>
    public Player? With(int id)
    {
        if (deed == null)
            throw new InvalidOperationException("What is changed outside of Do never comes to disk.");
        if (deed.Players.TryGetValue(id, out var player))
            return player;
        if (!online.TryGetValue(id, out player))
        {
            if (Store.Find(id) is not { } account)
                return null;
            player = new();
            player.Read(account);
        }
        player.BeginDay();
        return deed.Players[id] = player;
    }

    /// <summary>Sends a player something as soon as all that is being done is on disk. Who is not connected misses it.</summary>
    public void Tell(Player player, ushort message, Reply reply) => Then(() =>
    {
        if (player.conn is { } conn)
            reply.SendTo(conn, message);
    });

    /// <summary>The same for somebody who may not be here.</summary>
    public void Tell(int id, ushort message, Reply reply)
    {
        if (Online.TryGetValue(id, out var player))
            Tell(player, message, reply);
    }

    /// <summary>The same for everybody who is here. All hear it in the same order, but not in the same moment: they may be thousands.</summary>
    public void TellAll(ushort message, Func<Player, Reply> word) => Then(() => crier.Add(online.Values, message, word));

    /// <summary>Does something that can't be undone, as soon as all that is being done is on disk.</summary>
    public void Then(Action action)
    {
        if (deed != null)
            deed.Words.Add(action);
        else
            announcer.Say([action]);
    }

    /// <summary>Brings to disk what has been done since the last time, and then tells everybody: one write serves all who have asked in the same frame.</summary>
    public void Settle()
    {
        try
        {
            database.Commit();
        }
        catch (Exception error)
        {
            Undo(error);
            throw;
        }
        Deed[] deeds = [.. done];
        done.Clear();
        announcer.Say(deeds.SelectMany(static deed => deed.News.Concat(deed.Words)));
    }

    protected override void OnLateUpdate()
    {
        if (database.IsWaiting)
            Settle();
        crier.Cry();
    }

    void Keep(Player player)
    {
        var changes = player.TakeAllChanges();
        if (changes.Stored.Members.Count > 0)
            Store.Change(player.Id, changes.Stored);
        if (changes.Changed[S.tank] != null || changes.Changed[S.shell] != null)
            changes.Changed["task_record"] ??= new(); // tasks may count on them, and look again when they hear this name
        if (!changes.IsEmpty)
            deed!.News.Add(() =>
            {
                if (player.conn is { } conn)
                    changes.SendTo(conn);
            });
        if (player.IsDayNews)
            Tell(player, Msg.DAILY_REFRESH, Reply.Done);
        player.IsDayNews = false;
    }

    /// <summary>The disk has refused all that was waiting for it.</summary>
    void Undo(Exception error)
    {
        Deed[] deeds = [.. done];
        done.Clear();
        Recall(deeds);
        announcer.Say(deeds.Select(deed => (Action)(() => deed.Refuse?.Invoke(error))));
    }

    /// <summary>Makes players again what the disk knows of them.</summary>
    void Recall(Deed[] deeds)
    {
        foreach (var id in deeds.SelectMany(static deed => deed.Players.Keys).Distinct())
            try
            {
                online.GetValueOrDefault(id)?.Read(Store.Find(id)!);
            }
            catch (Exception error)
            {
                DLoger.LError($"{id}：{error.Message}");
                online[id].conn?.Disconnect(); // he will log in again, once that is possible
            }
    }
}
