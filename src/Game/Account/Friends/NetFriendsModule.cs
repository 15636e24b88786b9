using Game.Net;

namespace Game.Account.Friends;

/// <summary>The player's friends, as the game server knows them, and those who want to be.</summary>
[ClientModule]
public sealed class NetFriendsModule : ClientMsgHandler
{
    [field: ThreadStatic] public static NetFriendsModule? Singleton { get => field.Alive(); private set; }

    /// <summary>Those who are there come first.</summary>
    [field: ThreadStatic] public static List<FriendEachDataClass> friendsEachDataPool { get => field ??= []; private set; }

    /// <summary>Requests that the player has not seen yet, the oldest first.</summary>
    [field: ThreadStatic] public static Queue<RequestFriendData> cacheRequestQueue { get => field ??= []; private set; }

    /// <summary>Whom he has sent away without an answer.</summary>
    [field: ThreadStatic] static List<RequestFriendData> postponed { get => field ??= []; set; }

    /// <summary>Somebody has become a friend, or is none any more, has come or gone.</summary>
    [field: ThreadStatic] public static event Action? onSyncFriendsEachData;

    /// <summary>Somebody wants to be a friend.</summary>
    [field: ThreadStatic] public static event Action? onReceiveRequestADDFriend;

    public static bool HasFriend(int fid) => friendsEachDataPool.Exists(friend => friend.fid == fid);

    /// <summary>Begins with nobody: it may be another server than before.</summary>
    public override void Init()
    {
        (Singleton, friendsEachDataPool, cacheRequestQueue, postponed) = (this, [], [], []);
        RegisterHandler<int, string>(Msg.FRIENDS_REQUEST_ADD, OnReceiveRequestADDFriend);
        RegisterHandler<List<FriendEachDataClass>>(Msg.FRIENDS_SYNC, OnReceiveSyncFriendsEachData);
        RegisterHandler<FriendEachDataClass>(Msg.FRIENDS_SYNC_ADD, OnReceiveAddFriendsEachData);
        RegisterHandler<int>(Msg.FRIENDS_SYNC_REMOVE, OnReceiveRemoveFriendsEachData);
        RegisterHandler<int, int>(Msg.FRIENDS_SYNC_STATE, OnReceiveSyncFriendsState);
    }

    public void RequestAddFriend(int fid)
    {
        AlertView.ShowAlertViewByLocalizeKey(client.conn.IsOpen ? AltKey.Alt_RequestSent : AltKey.Alt_Failed, null);
        Send(Msg.FRIENDS_REQUEST_ADD, fid);
    }

    public void ConfirmAddFriend(int friendID, bool confirm) => Send(Msg.FRIENDS_CONFIRM_ADD, friendID, confirm);

    /// <summary>The player has seen somebody's request. If he logged in again meanwhile, there is a copy of it.</summary>
    public static void ForgetRequest(int friendID)
    {
        cacheRequestQueue = new(cacheRequestQueue.Where(request => request.id != friendID));
        postponed.RemoveAll(request => request.id == friendID);
    }

    /// <summary>The player does not want to answer somebody now: see <see cref="AskAgain"/>.</summary>
    public static void Postpone(RequestFriendData request) => postponed.Add(request);

    /// <summary>He has a moment for those whom he has sent away.</summary>
    public static void AskAgain()
    {
        foreach (var request in postponed)
            cacheRequestQueue.Enqueue(request);
        postponed = [];
        onReceiveRequestADDFriend.Tell();
    }

    /// <summary>What becomes of the list comes by itself.</summary>
    public void RequestRemoveFriend(int friendID) => Ask(Msg.FRIENDS_REMOVE, [friendID]);

    void OnReceiveRequestADDFriend(int id, string nickName)
    {
        cacheRequestQueue.Enqueue(new(id, nickName));
        onReceiveRequestADDFriend.Tell();
    }

    /// <summary>It comes after each login, and after it all requests that have no answer yet.</summary>
    void OnReceiveSyncFriendsEachData(List<FriendEachDataClass> friends)
    {
        (friendsEachDataPool, cacheRequestQueue, postponed) = (friends, [], []);
        SortPool();
        onSyncFriendsEachData.Tell();
    }

    void OnReceiveAddFriendsEachData(FriendEachDataClass friend)
    {
        friendsEachDataPool.Add(friend);
        ForgetRequest(friend.fid); // they have asked each other
        SortPool();
        onSyncFriendsEachData.Tell();
    }

    void OnReceiveRemoveFriendsEachData(int fid)
    {
        if (friendsEachDataPool.Find(friend => friend.fid == fid) is { } gone)
            friendsEachDataPool.Remove(gone);
        onSyncFriendsEachData.Tell();
    }

    void OnReceiveSyncFriendsState(int fid, int state)
    {
        friendsEachDataPool.Find(friend => friend.fid == fid)?.clientState = state;
        SortPool();
        onSyncFriendsEachData.Tell();
    }

    static void SortPool() =>
        friendsEachDataPool = [.. friendsEachDataPool.OrderBy(static friend => friend.clientState == (int)ClientState.OffLine).ThenBy(static friend => friend.clientState)];
}
