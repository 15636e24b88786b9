/*
 * Works the tank on its stand with the mouse and watches the camera, the folding and the open
 * screen, in one run whose steps build on each other. Pauses decide what a click means: with 40
 * frames after it, it stands alone, while two without a pause make a double click.
 */
using Game.Garage.Home;
using Game.Garage.Upgrades;
using Game.Showcase;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>The player goes round his tank.</summary>
public sealed class PropertyViewTests
{
    static readonly Vector2 Middle = new(640, 300);

    static BaseView? Screen => HomeSceneController.instance!.canvas3D.currentView;

    [GameTest]
    public void A_click_changes_its_shape_and_a_double_click_leads_back()
    {
        Scene.Load($"Gallery/Home/{nameof(PropertyView)}");
        Frames(60);
        AlertView.instance!.OnConfirmButtonClick();
        ShowSingleTankController.instance!.ShowTargetTank(TankType.T1);
        Frames(40);
        var camera = Camera.Main!.Object;
        var (place, tank) = (camera.Position, ShowSingleTankController.instance.Object.Position);
        UiPlay.Drag(Middle, Middle + new Vector2(150, 0), Middle + new Vector2(300, 0));
        Assert.That(Vector3.Distance(camera.Position, place), Is.GreaterThan(3), "round it");
        // With Y set to 0 this is the horizontal radius, which must stay the same within 0.1 while
        // the camera goes round; its height is left open.
        Assert.That(Vector3.Distance(camera.Position with { Y = 0 }, tank with { Y = 0 }), Is.EqualTo(Vector3.Distance(place with { Y = 0 }, tank with { Y = 0 })).Within(0.1f));
        Frames(40);
        // A drag with a single point ends where it began, so it is a click.
        UiPlay.Drag(Middle);
        Assert.That(ShowSingleTankController.Folding!.IsShown, Is.False, "it may become a double click");
        Frames(40);
        Assert.That(ShowSingleTankController.Folding.IsShown);
        UiPlay.Drag(Middle);
        UiPlay.Drag(Middle);
        Frames(40);
        Assert.That(Screen, Is.Not.TypeOf<PropertyView>());
    }
}
