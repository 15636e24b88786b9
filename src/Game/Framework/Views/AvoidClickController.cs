namespace Game.Framework.Views;

/// <summary>Keeps the player's fingers off while something must not be interrupted. Write it last on the canvas, as large as the canvas.</summary>
public sealed class AvoidClickController : VComponent
{
    [field: ThreadStatic] public static AvoidClickController? instance { get; private set; }

    /// <summary>What lies over everything meanwhile; an invisible sheet, unless given.</summary>
    public SceneObject? go { get; set; }

    /// <summary>Whether it does so now.</summary>
    public static bool IsActivated => instance.Alive() is { go.IsActive: true };

    /// <summary>Lays the sheet over the interface, or takes it away. Nothing happens in a scene that has none.</summary>
    public static void ActivateAvoid(bool activate)
    {
        if (instance.Alive() is not { } controller)
            return;
        controller.go!.SetActive(activate);
        if (activate)
            Focus.Set(null);
    }

    protected override void OnCreate()
    {
        instance = this;
        go ??= Object.Add(new UiObject("sheet", Anchor.Fill, active: false) { new Box { Color = Color.Clear, IsSolid = true } });
    }
}
