using Game.Battle.Peers;
using Game.Data.Scenes;
using Game.Showcase;

namespace Game.Garage;

/// <summary>Leads to a little theatre, where the tank on the stand shows what it can. Tanks without a skill have none.</summary>
public sealed class GoToShowTankSkillButton : ViewButton
{
    static readonly Vector2 Size = new(58, 64);

    static string Scene => $"Game_SHOW_{ShowSingleTankController.CurrentTankType}";

    /// <param name="at">From the middle of the screen.</param>
    public static UiObject Build(Vector2 at) => new("show", Anchor.Centre, at, Size)
    {
        new Button { Icon = "theatre" },
        new GoToShowTankSkillButton(),
    };

    public override void OnClick()
    {
        if (Template.Has(Scene))
            TankBaseSceneController.GoToShowTankScene(ShowSingleTankController.CurrentTankType);
    }

    protected override void OnEnable()
    {
        ShowSingleTankController.onTankChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => ShowSingleTankController.onTankChanged -= Refresh;

    void Refresh() => Object.Get<Button>().IsUsable = Template.Has(Scene);
}
