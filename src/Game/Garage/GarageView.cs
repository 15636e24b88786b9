using Game.Garage.Home;
using Game.Garage.Unlocking;
using Game.Garage.Upgrades;
using Game.Presentation.Views;
using Game.Showcase;

namespace Game.Garage;

/// <summary>Where the player works on the tank on his stand. All that he can do there is a tab, marked <c>[TabOf(typeof(GarageView), 1)]</c>.</summary>
[HomeScreen(key: 1, ShowsStand = true)]
public sealed class GarageView : TabbedView
{
    /// <summary>Metres that the camera stands to the right, so that tabs have that side of the picture for themselves; and units that the stand moves by that.</summary>
    const float Aside = 0.62f, Shift = -112;

    VController? tools;

    public GarageView() : base("garage", "wrench") => camTransform = HomeStage.Front(Aside);

    public override Action<int> Turned => side =>
    {
        if (Current?.Turned is { } own)
            own(side);
        else
            ShowSingleTankController.instance?.ShowNextTank(side < 0);
    };

    public override UiObject[] Build() =>
    [
        Turntable.Build(),
        SwitchTankButton.Build(left: true, Shift - 260),
        SwitchTankButton.Build(left: false, Shift + 260),
        ShowTankTransformAniButton.Build(new(Shift + 260, 74)),
        GoToShowTankSkillButton.Build(new(Shift + 260, 146)),
        new("look around", Anchor.Centre, at: new(Shift - 260, 74), size: new(58, 64)) { new Button { Icon = "eye", Clicked = HomeScreens.Open<PropertyView> } },
        PurchaseTankButton.Build(Anchor.Centre, new(Shift, -150), leadsToShells: false),
        .. base.Build(),
    ];

    public override void PresentView(bool present)
    {
        if (present || tools != null)
            (tools ??= ToolBoard.Build()).Play(present);
        base.PresentView(present);
    }

    public override void PresentViewImmediatly(bool present)
    {
        if (present || tools != null)
            (tools ??= ToolBoard.Build()).PlayImmediately(present);
        base.PresentViewImmediatly(present);
    }

    protected override void OnEnable()
    {
        ShowSingleTankController.onTankChanged += NameTank;
        NameTank();
    }

    protected override void OnDisable() => ShowSingleTankController.onTankChanged -= NameTank;

    void NameTank()
    {
        Heading.Key = $"{ShowSingleTankController.CurrentTankType}";
        Renew(); // not every tank can have everything
    }
}
