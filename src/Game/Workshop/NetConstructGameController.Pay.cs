using Game.Battle;
using Game.Data.Store;
using Game.Net;
using Game.Workshop.Talk;

namespace Game.Workshop;

// What a run brings: the game server hears how it went, and the player reads what he has got for it.
public sealed partial class NetConstructGameController
{
    /// <summary>Seconds of real time that the game server has to answer.</summary>
    const float Patience = 8;

    /// <summary>What maps are paid in, and how much of it he had before the game server first heard of the run.</summary>
    (string Name, int Count)[]? purse;

    /// <summary>Whether the game server has been told of the run as it is.</summary>
    bool isReported;

    int FinishedMaps => saReport.dicMaps.Values.Count(static map => map.passed);

    /// <summary>Whoever is already on his way through several maps would have to begin with the first one again.</summary>
    internal string? LossOfEnding =>
        FinishedMaps > 0 && !saReport.allPassed ? Localization.Get("challenge_would_end", FinishedMaps, CMapCenter.CurrentSAMapDic?.Count) : null;

    /// <summary>He stands on the podium, and leaves when he has read what that has brought.</summary>
    IEnumerator<Wait> Settle()
    {
        bool? isCounted = null;
        var askedAt = Time.RealNow;
        Report(isHeard => isCounted = isHeard);
        yield return Wait.Until(() => isCounted != null || Time.RealNow > askedAt + Patience);
        if (isCounted == true)
            AlertView.ShowAlertView(Praise(), static _ => NetGameController.instance?.QuitStandAlone(), confirm: "leave_battle", icon: "trophy", more: Opinions());
        else
            AlertView.ShowQueryView(Localization.Get("challenge_not_counted"), AlertView.IfYes(() => Run(Settle()), () => NetGameController.instance?.QuitStandAlone()), wantsAnswer: true);
    }

    /// <summary>He does not go on. If he has finished a map before, he reads what that has brought; who does not play for pay is told nothing.</summary>
    /// <param name="then">Called when he has.</param>
    internal void SettleEarly(Action then)
    {
        if (isReported || !CMapCenter.IsRunCounted || FinishedMaps == 0)
        {
            then();
            return;
        }
        Report(isHeard =>
        {
            isReported = isHeard;
            if (isHeard)
                AlertView.ShowAlertView(saReport.allPassed ? Praise() : Earnings(Localization.Get("challenge_ended_early", FinishedMaps, CMapCenter.CurrentSAMapDic?.Count)),
                    _ => then(), confirm: "go_on", icon: "trophy", more: Opinions());
            else
                AlertView.ShowQueryView(Localization.Get("challenge_not_counted"), AlertView.IfYes(() => SettleEarly(then), then));
        });
    }

    /// <summary>Whoever has driven past the thumb and the heart of a bridge still finds them on the result.</summary>
    IEnumerable<UiObject> Opinions() =>
        from map in CMapCenter.CurrentSAMapDic?.Values ?? []
        where CMapCenter.AsksFor(map.map_id) && saReport.dicMaps.GetValueOrDefault(map.map_id) is { passed: true }
        select MapOpinion.Build(map, saReport.dicMaps[map.map_id], Report);

    static (string Name, int Count)[] Purse() => [.. from name in new[] { S.coin, S.diamond, S.common_components } select (name, PlayerData.Singleton.MainData?.GetInt(name) ?? 0)];

    string Praise() =>
        Earnings(Localization.Get(NetGameController.instance?.CurrentPlayMode is ConstructSAMode { reviveCount: > 0 } ? "challenge_completed_mended" : "challenge_completed"));

    /// <param name="word">How the run has gone.</param>
    string Earnings(string word)
    {
        var (pay, lines) = (new JsonValue(), new List<string> { word });
        foreach (var ((name, count), (_, had)) in Purse().Zip(purse!))
            if (count > had)
                pay[name] = count - had;
        if (pay.Members.Count > 0)
            lines.Add(Localization.Get("challenge_pay", NetExchangeCodeModule.GetJsonContent(pay)));
        if (CMapCommon.CanGetDailyGiftAfterFinishTask(PlayerData.Singleton))
            lines.Add(Localization.Get("challenge_gift_waits"));
        return string.Join("\n\n", lines);
    }

    /// <summary>Tells the game server how the run went, if it has given it out.</summary>
    /// <param name="heard">Called with whether it counts.</param>
    void Report(Action<bool>? heard)
    {
        isReported = true;
        purse ??= Purse();
        if (!CMapCenter.IsRunCounted || NetCMapModule.Singleton is not { } server)
            heard?.Invoke(true);
        else if (CMapCenter.SABattleMode)
            server.RequestFinishPlaySAMapTask(saReport, heard);
        else
            server.RequestFinishePlayByMapCode(saReport, heard);
    }
}
