namespace Game.Workshop.Design;

/// <summary>A mouse that clicks where the next click leads on: at the gap of the practice table, and then, with the eye of the player behind it, at the key that leads onto the map.</summary>
sealed class GuidingMouse : UiComponent
{
    /// <summary>Seconds from click to click, and the share of them for which the button is down.</summary>
    public const float Beat = 1.5f;
    const float Click = 0.22f;

    /// <summary>Share of the way to another place in a second.</summary>
    const float Pace = 6;

    /// <summary>Units: its side, and where it hangs, seen from the middle of what it clicks at.</summary>
    const float Side = 76;
    static readonly Vector2 Beside = new(44, -32);

    SceneObject? goal;

    /// <summary>What it clicks at; null if the player finds his way.</summary>
    public required Func<SceneObject?> Goal { get; init; }

    public required UiGroup Group { get; init; }
    public required UiObject Pressed { get; init; }

    /// <summary>How much of a beat is over, from 0 to 1.</summary>
    public static float Part => (float)(Time.RealNow / Beat % 1);

    public static UiObject Build(Func<SceneObject?> goal) => new("guiding mouse", size: new(Side))
    {
        new UiGroup { Alpha = UiGroup.Unseen, IsInteractive = false }.As(out var group),
        new("rest", Anchor.Fill) { new Icon("mouse") },
        new("click", out var pressed, Anchor.Fill) { new Icon("mouse_click") },
        new GuidingMouse { Goal = goal, Group = group, Pressed = pressed },
    };

    protected override void OnLateUpdate()
    {
        var (before, isClicking) = (goal, Part < Click);
        goal = Goal();
        Group.Alpha = goal == null || InputDevices.IsTouchInUse ? UiGroup.Unseen : 1;
        Pressed.SetActive(isClicking);
        Object.LocalScale = new(isClicking ? 0.9f : 1);
        if (goal == null || Rect.Canvas is not { } canvas)
            return;
        var place = ScreenPlace.On(canvas, goal) + Beside;
        Rect.At = before == null ? place : Vector2.Lerp(Rect.At, place, Math.Min(1, Pace * Time.RealDelta));
    }
}
