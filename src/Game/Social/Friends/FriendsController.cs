using System.Globalization;
using Game.Account.Friends;

namespace Game.Social.Friends;

/// <summary>Shows the player's friends, and follows them. Where there is a field for a number, it also asks others to become one.</summary>
public sealed class FriendsController : VComponent
{
    public TextField? friendIDInputFiled { get; init; }

    /// <summary>The first is the pattern for all others.</summary>
    public required List<FriendCell> cellsList { get; init; }

    public Label? friendsCountText { get; init; }

    /// <summary>Seen as long as he has none.</summary>
    public SceneObject? Nobody { get; init; }

    public void OnRequestAddPlayerButtonClick()
    {
        if (friendIDInputFiled == null)
            return;
        Focus.Set(friendIDInputFiled.Rect); // whoever reads that he has mistyped it goes on writing there
        if (int.TryParse(friendIDInputFiled.Text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var id))
            NetFriendsModule.Singleton?.RequestAddFriend(id);
        else
            AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_IncorrectID, null);
    }

    public void OnSyncFriendsEachData()
    {
        var friends = NetFriendsModule.friendsEachDataPool;
        VTool_Tank.RegularList(cellsList, friends.Count);
        foreach (var (i, friend) in friends.Index())
            cellsList[i].Init(friend);
        friendsCountText?.Text = $"{friends.Count}/{Config_Common.MAX_FRIENDS_COUNT}";
        Nobody?.SetActive(friends.Count == 0);
        if (friendIDInputFiled is { } field && friends.Exists(friend => field.Text == $"{friend.fid}"))
            field.Text = ""; // he has said yes
    }

    protected override void OnEnable()
    {
        if (friendIDInputFiled != null)
            NetFriendsModule.AskAgain();
    }

    protected override void OnStart()
    {
        OnSyncFriendsEachData();
        NetFriendsModule.onSyncFriendsEachData += OnSyncFriendsEachData;
    }

    protected override void OnDestroy() => NetFriendsModule.onSyncFriendsEachData -= OnSyncFriendsEachData;
}
