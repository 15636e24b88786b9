using Game.Battle.Peers;
using Game.Data.Scenes;

namespace Game.Garage;

/// <summary>Leads to the theatre in which one tank shows what it can. It is only there if that tank has a show.</summary>
public sealed class ShowTargetTankSkillButton : ViewButton
{
    /// <summary>Whose show.</summary>
    public TankType tankType
    {
        get;
        set
        {
            field = value;
            Object.SetActive(Template.Has($"Game_SHOW_{value}"));
        }
    }

    public override void OnClick() => TankBaseSceneController.GoToShowTankScene(tankType);
}
