using Game.Net;
using Game.Net.Addresses;

namespace Game.Account;

/// <summary>
/// The game server of a friend, on which the player plays for as long as he likes. What he wins there stays there, and all that he has at home, which is the
/// server of this build, waits for him: whatever this device keeps for a player carries the <see cref="Mark"/>.
/// </summary>
public static class FriendServer
{
    const string Key = "friend_server";

    /// <summary>Null while he is at home.</summary>
    public static Invitation? Current
    {
        get => Invitation.Read(LocalDBCtrl.GetString(Key));
        internal set => LocalDBCtrl.SetString(Key, $"{value}");
    }

    /// <summary>Opens the player's own server to his friends. Null, as its answer may be, if it is none of his.</summary>
    [field: ThreadStatic] public static Func<Task<Invitation>?>? Invite { get; set; }

    /// <summary>Tells what belongs to this server from what belongs to others. Empty at home.</summary>
    public static string Mark => LocalDBCtrl.GetString(Key).Split('#') is [_, var seal] ? $"_{seal}" : "";

    /// <summary>Whether the player has just set out for a server, and need not say again that he wants to get in.</summary>
    [field: ThreadStatic] static bool IsArriving { get; set; }

    /// <summary>Leads the player to a friend's server, or home if there is none.</summary>
    public static void GoTo(Invitation? server)
    {
        NetPlayerLoginModule.Singleton.Alive()?.LogOut();
        BaseAppController.Instance.Alive()?.LogOut();
        BaseSceneController.GoBehindBlackImage(() =>
        {
            VNetworkManager.instance.Alive()?.Object.DestroyNow(); // the next scene makes it anew, for the other server
            (Current, IsArriving) = (server, true);
            LocalDBCtrl.Save();
            return Scene.Load(VNetworkManager.SceneName_Start);
        });
        BaseSceneController.WayBack = null; // nobody is at home any more
    }

    /// <summary>Lets a player in who has come by <see cref="GoTo"/>, as soon as there is a connection.</summary>
    public static void Welcome()
    {
        if (IsArriving)
            NetPlayerLoginModule.Singleton?.RequestLogin();
        IsArriving = false;
    }
}
