using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Combat;

namespace Game.Workshop;

/// <summary>A map that players have built, played alone.</summary>
public sealed class ConstructSAMode : BaseSAPlayMode
{
    /// <summary>How often he may come back on a run.</summary>
    const int Returns = 5;

    /// <summary>How often the player has lost a tank on this run.</summary>
    public int reviveCount { get; private set; }

    public override GamePlayModeType ModeType => GamePlayModeType.StandAlone;

    public override void InitMode()
    {
        if (PlayerTankSetter.instance is { Object.Children.Count: 0 })
            CMapGameSceneModule.Instance?.CreateTankInSAModeGameScene();
    }

    /// <summary>In a run, he comes back five times. Who tries a map out comes back as often as he likes, unless that is what it is to be judged by.</summary>
    public override ReviveCondition RequestReviveCondition()
    {
        if (CMapCenter.CurrentGameSceneMode != CMapGameSceneMode.BattleMode)
            return CMapCenter.CurrentGameSceneMode == CMapGameSceneMode.SelfReviewMode ? ReviveCondition.NotAllowed : ReviveCondition.Free;
        reviveCount++;
        DLog.L(() => $"当前复活次数:{reviveCount}");
        return reviveCount switch
        {
            <= 2 => ReviveCondition.Free,
            3 => ReviveCondition.NeedAd,
            <= Returns => ReviveCondition.NeedPay,
            _ => ReviveCondition.NotAllowed,
        };
    }

    /// <summary>What he has finished before pays all the same.</summary>
    public override void OnEndedEarly(Action then)
    {
        if (Scene.Find<NetConstructGameController>() is { } run)
            run.SettleEarly(then);
        else
            then();
    }

    public override string? LossOfEnding => Scene.Find<NetConstructGameController>()?.LossOfEnding;

    public override string PriceOfReturn(bool hasComeBack) =>
        CMapCenter.CurrentGameSceneMode == CMapGameSceneMode.BattleMode ? Localization.Get("come_back_left", Returns + 1 - reviveCount) : Localization.Get("come_back_free");

    public override void GetRevivePosAndRotation(NetTankBody tank, out Vector3 revivePos, out Quaternion rotation)
    {
        (revivePos, rotation) = (default, Quaternion.Identity);
        CMapGameSceneModule.Instance?.GetSARevivePos(ref revivePos, ref rotation);
    }
}
