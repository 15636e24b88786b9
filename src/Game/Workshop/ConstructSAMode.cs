using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Showcase;

namespace Game.Workshop;

/// <summary>A map that players have built, played alone.</summary>
public sealed class ConstructSAMode : BaseSAPlayMode
{
    public override GamePlayModeType ModeType => GamePlayModeType.StandAlone;
    public override ReviveCondition RequestReviveCondition() => ReviveCondition.Free;

    public override void InitMode()
    {
        if (PlayerTankSetter.instance is not { Object.Children.Count: 0 } setter || CMapGameSceneModule.Instance is not { MapData: not null } module)
            return;
        var entrance = module.targetRoot.Find(int.Parse(CMapCommon.ENTRANCE_ID, null)).First();
        GameCtrl.CreateTank_StandAlone(module.targetRoot.TopOf(entrance.pos), Space.Turn(0, 90), ShowSingleTankController.GetSelectedOwnedTankType(), setter.Object);
        setter.Init();
    }
}
