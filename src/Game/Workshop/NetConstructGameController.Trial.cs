using Game.Battle;
using Game.Combat;
using Game.Data.Scenes;
using Game.Workshop.Review;
using Game.Workshop.Talk;

namespace Game.Workshop;

// A single map that somebody tries out: his own, or one that he is to judge.
public sealed partial class NetConstructGameController
{
    /// <summary>The player has done all that there is to do on the map.</summary>
    internal static void FinishTrial()
    {
        (BaseCampObject.localCampObject as BaseLifeObject)?.SerSetInvincible = true;
        switch (CMapCenter.CurrentGameSceneMode)
        {
            case CMapGameSceneMode.ReviewMode:
                CMapReviewScoreView.ShowView(pauseMode: false);
                break;
            case CMapGameSceneMode.SelfReviewMode:
                if (PlayerData.Singleton.TryGetOneCmap_infoData(CMapCenter.CurrentDesignMapID, out var map))
                    MapCopies.Pass(map); // he may hand it in another day
                AlertView.ShowQueryView(Localization.Get("test_completed_submit_review"), HandIn, wantsAnswer: true);
                break;
            default:
                AlertView.ShowAlertView(Localization.Get(Module.MapData is { mode: CMapGameMode.SinglePlay } ? "completed_click_exit" : "test_completed_click_ok"),
                    static _ => Leave(), confirm: SceneFacts.Here.IsTrial ? "edit" : "leave_battle", icon: "trophy");
                break;
        }
    }

    /// <summary>He leaves when he has read whether the game server takes the map: it may name faults. Without an answer he may ask again, and need not win again.</summary>
    static void HandIn(bool isWanted)
    {
        var isTaken = PlayerData.Singleton.TryGetOneCmap_infoData(CMapCenter.CurrentDesignMapID, out var map) && map.open_state != CMapCommon.MAP_STATE_IN_DESIGN_0; // only the answer was lost
        if (isWanted && !isTaken && NetCMapModule.Singleton is { } server)
            server.RequestReviewControl(CMapCenter.CurrentDesignMapID, CMapReviewControl.RequestReview, Leave, static () => AlertView.ShowQueryView(Localization.Get("map_not_handed_in"), HandIn));
        else
            Leave();
    }

    static void Leave() => NetGameController.instance?.QuitStandAlone();

    /// <summary>A reviewer need not finish the map: he may have seen enough.</summary>
    static void OnShowPauseView()
    {
        if (CMapCenter.CurrentGameSceneMode == CMapGameSceneMode.ReviewMode)
            CMapReviewScoreView.ShowView(pauseMode: true);
    }
}
