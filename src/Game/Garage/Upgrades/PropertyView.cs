using Game.Garage.Home;
using Game.Presentation.Cameras;
using Game.Presentation.Views;
using Game.Showcase;

namespace Game.Garage.Upgrades;

/// <summary>
/// Nothing but the tank on its stand: the player goes round it, and near. A click lets it show how it changes its shape; a double click leads back.
/// </summary>
[HomeScreen(ShowsStand = true)]
public sealed class PropertyView : ScreenView
{
    /// <summary>Metres from the camera to the middle of the tank.</summary>
    const float Away = 6.76f;

    /// <summary>What the camera goes round.</summary>
    readonly SceneObject showTankFocusTrans = new("focus", at: new(0, 0, Away));

    /// <summary>Real time of a click that may yet become a double one.</summary>
    double? waitForSimpleTap;

    public PropertyView() : base("look_around") => camTransform = HomeStage.Front();

    public override UiObject[] Build()
    {
        camTransform!.Add(showTankFocusTrans);
        return [];
    }

    public override void PresentView(bool present)
    {
        base.PresentView(present);
        waitForSimpleTap = null;
        if (present)
            AlertView.ShowAlertViewByLocalizeKey("enter_view_mode_double_click_exit_single_click_transform", null);
        else
            CameraController.instance?.SetFocusMode(false, null);
    }

    protected override void OnTweenFinished(bool forward)
    {
        base.OnTweenFinished(forward);
        if (forward)
            CameraController.instance?.SetFocusMode(true, showTankFocusTrans);
    }

    protected override void OnEnable()
    {
        Gestures.Tapped += OnSimpleTap;
        Gestures.DoubleTapped += OnDoubleTap;
    }

    protected override void OnDisable()
    {
        Gestures.Tapped -= OnSimpleTap;
        Gestures.DoubleTapped -= OnDoubleTap;
    }

    protected override void OnUpdate()
    {
        if (!(Time.RealNow - waitForSimpleTap > Gestures.DoubleTapTime))
            return;
        waitForSimpleTap = null;
        ShowSingleTankController.Folding?.Demonstrate();
    }

    void OnSimpleTap(Gesture gesture) => waitForSimpleTap = Time.RealNow;

    void OnDoubleTap(Gesture gesture)
    {
        waitForSimpleTap = null;
        HomeSceneController.instance?.TryGoBack();
    }
}
