using Game.Presentation.Views;

namespace Game.Garage.Shells;

/// <summary>A wooden shelf before the tank, with a row of shells. It comes up when somebody wants to look at them.</summary>
static class ShellShelf
{
    /// <summary>What the row measures in.</summary>
    public const float UnitsPerMetre = 15;

    /// <summary>Metres from the camera of the garage: its top, a little to the left, where no panel is.</summary>
    static readonly Vector3 Place = new(-0.35f, -0.87f, 3.6f);

    /// <summary>How far it sinks when it goes.</summary>
    static readonly Vector3 Away = new(0, -1.1f, 0);

    /// <summary>The shelf of this scene, which is made when it is first asked for.</summary>
    public static ShowShellsController Row => ShowShellsController.instance ?? Build();

    public static void Show(bool isShown)
    {
        if (isShown || ShowShellsController.instance != null)
            Row.Object.FindAbove<VController>()!.Play(isShown);
    }

    static ShowShellsController Build()
    {
        var eye = HomeScreens.Find<GarageView>()!.camTransform!;
        var place = eye.PointToWorld(Place);
        Scene.Active.Add(new SceneObject("shells", at: place)
        {
            new VController(),
            new VPosition { from = place + Away, to = place, duration = 0.35f, animationCurve = Ease.Out },
            Model.Of<ShelfModel>().Stand(),
            new("rail", scale: new(1 / UnitsPerMetre)) { new("row") { new ShowShellsController { d = -1.3f }.As(out var row) } },
        });
        return row;
    }
}
