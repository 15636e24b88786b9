using Game.Battle;
using Game.Battle.Peers;
using Game.Data.Scenes;
using Game.Net;

namespace Game.Workshop.Talk;

/// <summary>Talks with the game server about maps that players have handed in, and about what others say of them. Only those hear of the first who may judge them.</summary>
[ClientModule]
public sealed class NetCMapReviewModule : ClientMsgHandler
{
    [field: ThreadStatic] public static NetCMapReviewModule? Instance { get; private set; }

    /// <summary>Whether maps wait for the player's verdict, and how many.</summary>
    [field: ThreadStatic] public static bool HasMapToReview { get; private set; }

    /// <inheritdoc cref="HasMapToReview"/>
    [field: ThreadStatic] public static int WaitReviewCount { get; private set; }

    /// <summary>Now others wait, or none any more.</summary>
    [field: ThreadStatic] public static event Action? onHasMapReviewCB;

    static bool MayReview => PlayerData.Singleton.HasReviewPermission;

    public override void Init() => Instance = this;

    /// <summary>Asks how many maps wait: see <see cref="onHasMapReviewCB"/>.</summary>
    public void RequestHasMapToReview()
    {
        if (MayReview)
            Ask(Msg.CMAP_RV_HAS_MAP_TO_REVIEW, [], static (bool isThere, int count) =>
            {
                if ((isThere, count) == (HasMapToReview, WaitReviewCount))
                    return;
                (HasMapToReview, WaitReviewCount) = (isThere, count);
                onHasMapReviewCB?.Invoke();
            });
    }

    /// <summary>Fetches one of them, and takes the player there, unless he has left home by then.</summary>
    public void RequestReviewAMap()
    {
        if (MayReview)
            Ask(Msg.CMAP_RV_REVIEW_A_MAP, [], static (int review, JsonValue? answer) =>
            {
                if (review < 0 || JsonValue.ReadOrNull(() => CMapContent.Read(answer)) is not { } map)
                {
                    AlertView.ShowAlertViewByLocalizeKey("no_maps_to_review", null);
                    Instance?.RequestHasMapToReview(); // others have decided about those of which his key tells
                    return;
                }
                if (!SceneFacts.Here.IsBetweenBattles)
                    return;
                CMapCenter.BeginReview(review, map);
                TankBaseSceneController.GoToStandAloneScene(SceneFacts.BuiltScene);
            });
    }

    /// <summary>Hands in what the player says about the map on which he is. When the game server has it, he leaves.</summary>
    public void RequestFinishReviewMap(int review, CMapReviewResult result)
    {
        if (MayReview)
            Ask(Msg.CMAP_RV_FINISH_REVIEW_A_MAP, [review, result], static (int code) => Tell(isCounted: code >= 0), static () => Tell(isCounted: false));
    }

    /// <summary>Asks what a reviewer has written about an own map that was refused.</summary>
    /// <param name="told">Called with his words. They are empty if he has written none.</param>
    public void RequestGetMapRejectInfo(int map, Action<string>? told) => Ask(Msg.CMAP_RV_GET_REJECT_EXTRA_INFO, [map], (string words) => told?.Invoke(words));

    /// <summary>A map that is no longer under review takes no verdict: so there is always a way out.</summary>
    static void Tell(bool isCounted)
    {
        if (isCounted)
            AlertView.ShowAlertView(Localization.Get("review_completed"), static _ => Leave(), icon: "stamped");
        else
            AlertView.ShowQueryView(Localization.Get("review_not_counted"), AlertView.IfYes(Leave), yes: "leave_battle", no: "review_back");
    }

    static void Leave()
    {
        if (!SceneFacts.Here.IsBetweenBattles)
            NetGameController.instance?.QuitStandAlone();
    }
}
