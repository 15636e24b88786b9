using GameServer.Stores;

namespace GameServer.Desks;

/// <summary>Brings friends together, and tells them when one of them comes or goes.</summary>
sealed class FriendDesk : Desk
{
    FriendStore Friends => field ??= Accounts.StoreOf<FriendStore>();

    public override void Init()
    {
        Answer<int>(Msg.FRIENDS_REQUEST_ADD, Ask);
        Answer<int, bool>(Msg.FRIENDS_CONFIRM_ADD, Confirm);
        Answer<int>(Msg.FRIENDS_REMOVE, Remove);
        Answer(Msg.CLIENTSTATE_BG, player => Notice(player, isAway: true));
        Answer(Msg.CLIENTSTATE_FG, player => Notice(player, isAway: false));
        Accounts.Entered += Welcome;
        Accounts.Left += TellFriends;
    }

    /// <summary>Shows a player's friends what he is called now: he takes his own place in their lists.</summary>
    public void TellName(Player player)
    {
        foreach (var id in Friends.FriendsOf(player.Id))
        {
            Accounts.Tell(id, Msg.FRIENDS_SYNC_REMOVE, player.Id);
            TellOf(id, player.Id);
        }
    }

    /// <summary>Tells a player's friends whether he is there.</summary>
    public void TellFriends(Player player)
    {
        var state = new Reply(player.Id, (int)Accounts.StateOf(player.Id));
        foreach (var id in Friends.FriendsOf(player.Id))
            Accounts.Tell(id, Msg.FRIENDS_SYNC_STATE, state);
    }

    /// <summary>Whoever is asked hears of it now, or when he logs in. Nobody is disturbed all day by who does not take a no.</summary>
    Reply Ask(Player player, int id)
    {
        var (mine, waiting) = (Friends.FriendsOf(player.Id), Friends.AskersOf(id));
        if (id == player.Id)
            return No(player, "friend_yourself");
        if (Accounts.Store.NameOf(id) == null)
            return No(player, "friend_not_here"); // each plays at home, until one goes to the other's server
        if (mine.Contains(id))
            return No(player, "friend_already");
        if (Friends.AskersOf(player.Id).Contains(id)) // they have asked each other: his game believes that a request is on its way
        {
            Confirm(player, id, isWanted: true);
            if (Friends.FriendsOf(player.Id).Contains(id))
                Explain(player, "friends_now");
            return Reply.None;
        }
        if (IsFull(mine) || IsFull(Friends.FriendsOf(id)) || IsFull(waiting))
            return No(player, "friends_full");
        Friends.Ask(player.Id, id); // perhaps once more: who has put the question off hears it again
        if (player.MayToday("friend_letters", Config_Common.MAX_FRIENDS_COUNT))
            Accounts.Tell(id, Msg.FRIENDS_REQUEST_ADD, new(player.Id, player.MainData!.nickname));
        return Reply.None;
    }

    Reply Confirm(Player player, int id, bool isWanted)
    {
        if (!Friends.Answer(asker: id, asked: player.Id) || !isWanted || Friends.FriendsOf(player.Id) is var mine && mine.Contains(id))
            return Reply.None;
        if (IsFull(mine) || IsFull(Friends.FriendsOf(id)))
            return No(player, "friends_full");
        Friends.Join(player.Id, id);
        TellOf(id, player.Id);
        TellOf(player.Id, id);
        return Reply.None;
    }

    Reply Remove(Player player, int id)
    {
        if (Friends.Part(player.Id, id))
        {
            Accounts.Tell(player, Msg.FRIENDS_SYNC_REMOVE, id);
            Accounts.Tell(id, Msg.FRIENDS_SYNC_REMOVE, player.Id);
        }
        return Reply.Done;
    }

    Reply Notice(Player player, bool isAway)
    {
        player.IsAway = isAway;
        TellFriends(player);
        return Reply.None;
    }

    void Welcome(Player player)
    {
        Accounts.Tell(player, Msg.FRIENDS_SYNC, new(Friends.FriendsOf(player.Id).ConvertAll(About)));
        foreach (var asker in Friends.AskersOf(player.Id))
            Accounts.Tell(player, Msg.FRIENDS_REQUEST_ADD, new(asker, Accounts.Store.NameOf(asker) ?? ""));
        TellFriends(player);
    }

    /// <summary>Tells a player of a new friend.</summary>
    void TellOf(int id, int friend) => Accounts.Tell(id, Msg.FRIENDS_SYNC_ADD, new(About(friend)));

    FriendEachDataClass About(int id) => new() { fid = id, friendName = Accounts.Store.NameOf(id) ?? "", clientState = (int)Accounts.StateOf(id) };

    Reply No(Player player, [TextKey] string why)
    {
        Explain(player, why);
        return Reply.None;
    }

    static bool IsFull(List<int> players) => players.Count >= Config_Common.MAX_FRIENDS_COUNT;
}
