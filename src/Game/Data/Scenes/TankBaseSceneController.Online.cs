using Game.Battle.Peers;
using Game.Garage.Home;
using Game.Net;

namespace Game.Data.Scenes;

// The way into battles with others, and out of them.
public abstract partial class TankBaseSceneController
{
    /// <summary>Where the player was when he set out to join somebody; null if he did not.</summary>
    [ThreadStatic] static string? cameFrom;

    /// <summary>Where one is between battles: at home, or at the start if nobody is logged in.</summary>
    static string Home => PlayerData.Singleton.playerData != null ? VNetworkManager.SceneName_Home : VNetworkManager.SceneName_Start;

    /// <summary>Leads a battle that the player takes part in, and others on his network if they like. He reads what they have to enter.</summary>
    public static void GoToOwnOnlineScene(string sceneName) => GoBehindBlackImage(() =>
    {
        StopNetwork();
        Network.OnlineScene = sceneName;
        var manager = TankNetWorkManager.SharedManager;
        manager.ApiStartHost(isPublic: true);
        if (Network.SceneLoad is { } load)
            manager.Run(Say(load, () => Localization.Get("PG_IsOpen", manager.Invitation ?? "?")));
        return Network.SceneLoad;
    });

    /// <summary>Joins a battle that somebody else leads. If that fails, the player is back where he was, and reads why.</summary>
    /// <param name="address">His machine, by its number or name, and perhaps a port: 192.168.0.7:2078.</param>
    public static void GoToOnlineSceneOf(string address)
    {
        cameFrom = Scene.ActivePath;
        loadState = null;
        BlackImage.ShowBlackImage(true, () => // it stays dark until he says which scene it is
        {
            StopNetwork();
            WayBack = static () => ReturnFromOnline(why: null);
            (Network.Address, Network.Port) = TankNetWorkManager.ReadAddress(address);
            TankNetWorkManager.SharedManager.ApiStartClient_Online();
        });
    }

    /// <summary>A battle that somebody else leads is over for the player: he is where he came from.</summary>
    /// <param name="why">What he reads, if he did not want that.</param>
    public static void ReturnFromOnline([TextKey] string? why)
    {
        var place = cameFrom ?? Home;
        cameFrom = null;
        HomeSceneController.waitMode = HomeSceneWaitMode.SelectGameMode; // wherever he goes on, he comes home from a battle
        GoBehindBlackImage(() =>
        {
            StopNetwork();
            var load = Scene.Load(place);
            if (why != null)
                TankNetWorkManager.SharedManager.Run(Say(load, () => Localization.Get(why)));
            return load;
        });
        WayBack = null; // the battle here has ended already
    }

    /// <summary>Ends the battle that this program leads or takes part in, and goes home.</summary>
    public static void LeaveBattle()
    {
        cameFrom = null;
        GoBehindBlackImage(static () =>
        {
            StopNetwork();
            return Scene.Load(Home);
        });
    }

    /// <summary>Tells the player something as soon as he is there.</summary>
    static IEnumerator<Wait> Say(SceneLoad load, Func<string> word)
    {
        yield return Wait.For(load);
        AlertView.ShowAlertView(word(), null);
    }

    /// <summary>Ends the battle here, so that there is no way back to it.</summary>
    static void StopNetwork()
    {
        WayBack = null;
        var home = Network.OfflineScene;
        Network.OfflineScene = null;
        Network.Stop(keepObjects: true); // nobody sees them go before the next scene comes
        Network.OfflineScene = home;
    }
}
