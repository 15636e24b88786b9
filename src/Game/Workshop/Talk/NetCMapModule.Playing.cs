using System.Text.Json;
using Game.Battle.Peers;
using Game.Data.Scenes;
using Game.Data.Store;
using Game.Net;
using Game.Presentation.Audio;

namespace Game.Workshop.Talk;

/// <content>Runs through maps that others have built.</content>
public sealed partial class NetCMapModule
{
    /// <summary>The challenge of the day: three maps in a row.</summary>
    public void RequestPlaySAMapTask() =>
        AskForRawStr(Msg.CMAP_PL_REQUEST_BATTLE_TASK, [new RqCMapCondition()], static answer => Play(answer, isChallenge: true, "failed_to_get_map", "daily_request_limit_exceeded", null));

    /// <summary>One map, by the code that somebody has told the player.</summary>
    /// <param name="unknown">Called once the player has read that there is none.</param>
    public void RequestPlayByMapCode(string code, Action? unknown = null) =>
        AskForRawStr(Msg.CMAP_PL_REQUEST_BATTLE_MAP_CODE, [code], answer => Play(answer, isChallenge: false, "failed_to_request_map", "map_not_found", unknown));

    /// <summary>Tells how a run has gone.</summary>
    /// <param name="heard">Called with whether the game server counts it; with false, too, if the line breaks before it answers.</param>
    public void RequestFinishPlaySAMapTask(CMapBattleTotalReport report, Action<bool>? heard = null) =>
        Report(Msg.CMAP_PL_REQUEST_FINISHE_BATTLE_TASK, report, "完成工坊关卡", heard);

    /// <inheritdoc cref="RequestFinishPlaySAMapTask"/>
    public void RequestFinishePlayByMapCode(CMapBattleTotalReport report, Action<bool>? heard = null) =>
        Report(Msg.CMAP_PL_REQUEST_FINISH_BATTLE_MAP_CODE, report, "完成地图挑战", heard);

    /// <summary>What three finished maps of a day bring.</summary>
    public void RequestGetGiftAfterFinishTask() => Claim(Msg.CMAP_PL_REQUEST_GET_GIFT_TASK, [], static (ErrorCode code, JsonValue? rewards) =>
    {
        if (code != ErrorCode.Success)
        {
            AlertView.ShowAlertViewByLocalizeKey("unable_to_get_now", null);
            return;
        }
        AudioController.PlayCubeSound();
        AlertView.ShowNews(Localization.Get("daily_workshop_challenge_completed", NetExchangeCodeModule.GetJsonContent(rewards)), icon: "gift");
    });

    void Report(ushort message, CMapBattleTotalReport report, string word, Action<bool>? heard)
    {
        DLogDetail.L(() => $"发送完成地图对战请求：{JsonValue.From(report).ToJson()}");
        Ask(message, [report], (ErrorCode code) =>
        {
            DLogDetail.L(() => word);
            heard?.Invoke(code == ErrorCode.Success);
        }, () => heard?.Invoke(false));
    }

    /// <summary>Sets out for what has come, unless the player has left home by then: he plays something else.</summary>
    static void Play(string? answer, bool isChallenge, [TextKey] string empty, [TextKey] string refused, Action? unknown)
    {
        if (!SceneFacts.Here.IsBetweenBattles)
            return;
        if (JsonValue.ReadOrNull(() => Read(answer)) is not { } response)
            AlertView.ShowAlertViewByLocalizeKey("failed_to_get_map", null);
        else if (response.err != CMap_ErrorCode.Success)
            AlertView.ShowAlertViewByLocalizeKey(refused, unknown == null ? null : _ => unknown());
        else if (response.dicMaps.Count == 0)
            AlertView.ShowAlertViewByLocalizeKey(empty, null);
        else if (response.dicMaps.Values.Any(static map => map.data.FindEntrance() == null || map.data.PositionsOf(CMapCommon.EXIT_ID).Count == 0))
            AlertView.ShowAlertViewByLocalizeKey("cmap_fault_entrance", null); // a friend is still building it
        else
        {
            CMapCenter.BeginRun(response.dicMaps.Values, isChallenge, isCounted: true);
            TankBaseSceneController.GoToStandAloneScene(SceneFacts.BuiltScene);
        }
    }

    /// <exception cref="JsonException">One of the maps is none for a run.</exception>
    static CMapBattleResponse? Read(string? answer)
    {
        var response = JsonValue.Parse(answer ?? "{}").To<CMapBattleResponse?>();
        foreach (var map in response?.dicMaps.Values.AsEnumerable() ?? [])
            if (CMapData.Checked(map.data) is not { mode: CMapGameMode.SinglePlay })
                throw new JsonException($"Nobody plays map {map.map_id} alone.");
        return response;
    }
}
