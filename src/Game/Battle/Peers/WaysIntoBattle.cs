using Game.Account;
using Game.Data.Battles;
using Game.Data.Scenes;
using Game.Net;

namespace Game.Battle.Peers;

/// <summary>The ways into battles, alone and with others, and out of them. They are called as if the scene controllers had them.</summary>
public static class WaysIntoBattle
{
    /// <summary>Seconds for which one waits at home for a game server that was lost with its battle: it may have started anew, and knows what has become of that.</summary>
    const float Patience = 6;

    /// <summary>Seconds after the login in which it says whether the battle goes on.</summary>
    const float Word = 0.5f;

    /// <summary>Where the player was when he set out to join somebody; null if he did not.</summary>
    [ThreadStatic] static string? cameFrom;

    [ThreadStatic] static bool isExplaining;

    /// <summary>Where one is between battles: at home, or at the start if nobody is logged in.</summary>
    static string Home => PlayerData.Singleton.playerData != null ? VNetworkManager.SceneName_Home : VNetworkManager.SceneName_Start;

    extension(TankBaseSceneController)
    {
        /// <summary>Whether the player is about to read why he is no longer in a battle.</summary>
        public static bool IsExplaining => isExplaining;

        /// <summary>Enters a scene whose battle this program leads itself: a level, the training ground, a show.</summary>
        public static void GoToStandAloneScene(string sceneName) => BaseSceneController.GoBehindBlackImage(() =>
        {
            if (Network.Role == Role.Offline)
                BaseSceneController.WayBack += StopNetwork;
            TankNetWorkManager.SharedManager.ApiStartClient_Standalone(sceneName);
            return Network.SceneLoad;
        });

        /// <summary>Enters a level.</summary>
        /// <param name="tType">Its chapter.</param>
        /// <param name="levelIndex">From 0.</param>
        public static void GoToStandAloneScene(TankType tType, int levelIndex) =>
            TankBaseSceneController.GoToStandAloneScene(Campaign.SceneOf(tType, levelIndex));

        /// <summary>Enters a level if the game server lets the player.</summary>
        public static void GoToLevel(TankType chapter, int level) =>
            NetPlayerInfoModule.Singleton?.RequestPlayLevel(chapter, level, () => TankBaseSceneController.GoToStandAloneScene(chapter, level));

        /// <summary>Enters the show of what a tank can do.</summary>
        public static void GoToShowTankScene(TankType tType) => TankBaseSceneController.GoToStandAloneScene($"Game_SHOW_{tType}");

        /// <summary>Leads a battle that the player takes part in, and others on his network if they like.</summary>
        /// <param name="isPublic">Whether they can join at once; then he reads what they have to enter.</param>
        public static void GoToOwnOnlineScene(BattleOrder order, bool isPublic = true) => BaseSceneController.GoBehindBlackImage(() =>
        {
            StopNetwork();
            var manager = TankNetWorkManager.SharedManager;
            manager.ApiStartHost(order, isPublic);
            if (isPublic && Network.SceneLoad is { } load)
                manager.Run(Say(load, () => Localization.Get("PG_IsOpen", manager.Invitation ?? "?")));
            return Network.SceneLoad;
        });

        /// <summary>Joins a battle that somebody else leads. If that fails, the player is back where he was, and reads why.</summary>
        /// <param name="address">His machine, by its number or name, and perhaps a port: 192.168.0.7:2078.</param>
        /// <param name="matched">Given if the game server has named it, and has a place for the player there.</param>
        public static void GoToOnlineSceneOf(string address, MatchedBattle? matched = null)
        {
            cameFrom = matched != null ? null : Scene.ActivePath; // the game server's battles lead home
            BaseSceneController.Darken(() => // until he says which scene it is
            {
                StopNetwork();
                BaseSceneController.WayBack = static () => TankBaseSceneController.ReturnFromOnline(why: null);
                (Network.Address, Network.Port) = TankNetWorkManager.ReadAddress(address);
                TankNetWorkManager.SharedManager.ApiStartClient_Online(matched);
            });
        }

        /// <summary>A battle that somebody else leads is over for the player: he is where he came from.</summary>
        /// <param name="why">What he reads, if he did not want that. He can then try again.</param>
        public static void ReturnFromOnline([TextKey] string? why)
        {
            var place = cameFrom ?? Home;
            cameFrom = null;
            TankBaseSceneController.waitMode = HomeSceneWaitMode.SelectGameMode; // wherever he goes on, he comes home from a battle
            BaseSceneController.GoBehindBlackImage(() =>
            {
                StopNetwork();
                var load = Scene.Load(place);
                if (why != null)
                    TankNetWorkManager.SharedManager.Run(OfferReturn(load, why));
                return load;
            });
            BaseSceneController.WayBack = null; // the battle here has ended already
        }

        /// <summary>Ends the battle that this program leads or takes part in.</summary>
        /// <param name="place">Where one goes; home, unless given.</param>
        public static void LeaveBattle(string? place = null)
        {
            cameFrom = null;
            BaseSceneController.GoBehindBlackImage(() =>
            {
                StopNetwork();
                return Scene.Load(place ?? Home);
            });
        }
    }

    /// <summary>Tells the player something as soon as he is there.</summary>
    static IEnumerator<Wait> Say(SceneLoad load, Func<string> word)
    {
        yield return Wait.For(load);
        AlertView.ShowAlertView(word(), null);
    }

    /// <summary>Tells the player why he is no longer in a battle, and takes him there again if he likes.</summary>
    static IEnumerator<Wait> OfferReturn(SceneLoad load, string why)
    {
        isExplaining = true;
        try
        {
            var (address, manager, isOtherVersion) = ($"{Network.Address}:{Network.Port}", TankNetWorkManager.SharedManager, Network.IsOtherVersion);
            yield return Wait.For(load);
            if (manager.IsMatched && !VNetworkManager.Logined)
            {
                var end = Time.RealNow + Patience;
                yield return Wait.Until(() => VNetworkManager.Logined || Time.RealNow > end);
                yield return Wait.RealSeconds(Word);
                if (Network.Role != Role.Offline)
                    yield break; // the player fights again
            }
            if (isOtherVersion)
                AlertView.Explain(Localization.Get(why)); // he would come no farther again
            else if (!manager.IsMatched)
                AlertView.ShowQueryView(Localization.Get(why), AlertView.IfYes(() => TankBaseSceneController.GoToOnlineSceneOf(address)), yes: "PG_JoinAgain", no: "ok", isReason: true);
            else if (VNetworkManager.Logined && NetMatchTeamModule.HasBattle)
                AlertView.ShowQueryView(Localization.Get("MB_Lost"), AlertView.IfYes(static () => NetMatchTeamModule.Singleton?.StartMatch()), yes: "PG_JoinAgain", no: "ok", isReason: true);
            else if (manager.IsGone)
                AlertView.Explain(Localization.Get("server_anew"), Localization.Get("MB_ServerGone"));
            else
                AlertView.Explain(Localization.Get("MB_Lost"));
        }
        finally
        {
            isExplaining = false;
        }
    }

    /// <summary>Ends the battle here, so that there is no way back to it.</summary>
    static void StopNetwork()
    {
        BaseSceneController.WayBack = null;
        var home = Network.OfflineScene;
        Network.OfflineScene = null;
        Network.Stop(keepObjects: true); // nobody sees them go before the next scene comes
        Network.OfflineScene = home;
    }
}
