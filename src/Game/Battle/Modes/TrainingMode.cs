using Game.Battle.Levels;
using Game.Showcase;

namespace Game.Battle.Modes;

/// <summary>The training ground: the player tries out the tank that he has chosen in his garage, for as long as he likes.</summary>
public sealed class TrainingMode : BaseSAPlayMode
{
    public override GamePlayModeType ModeType => GamePlayModeType.Training;
    [TextKey] public override string InGameModeKey => "GMIT_In_Training";

    public override ReviveCondition RequestReviveCondition() => ReviveCondition.Free;

    /// <summary>There are no stars to lose.</summary>
    public override string PriceOfReturn(bool hasComeBack) => Localization.Get("come_back_free");

    /// <summary>Brings the player's tank, unless the scene has one.</summary>
    public override void InitMode()
    {
        if (PlayerTankSetter.instance is not { Object.Children.Count: 0 } setter)
            return;
        GameCtrl.CreateTank_StandAlone(TeamStartPosition.teamAPoses[0].Position, Quaternion.Identity, ShowSingleTankController.GetSelectedOwnedTankType(),
            setter.Object);
        setter.Init();
    }
}
