/*
 * Builds the tree that HealthStripManager works on: a canvas on the screen with the red flash and
 * the flat strips, a canvas in the scene for strips that stand there, and the manager with
 * references to both. The manager adds a new strip to one of the two roots, according to its
 * is3DUI. Each root has its own fade, and both fades share one group with the
 * GameCanvas3DController.
 */
namespace Game.Combat.Strips;

/// <summary>The canvas of all strips, below the other displays. Each battle scene needs one.</summary>
[Resource("System/HealthStrips")]
public sealed class HealthStripCanvas : Template
{
    const int BelowOthers = -10;

    static readonly BoxLook Flash = new() { BorderWidth = 1, Border = Color.Hex(0xFF2A2A, 0.6f), Glow = 150, GlowColor = Color.Hex(0xFF1E1E, 0.75f) };

    /// <summary>
    /// The flash and the two roots are built before the manager that takes them, so this order has
    /// to stay.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new UiObject("on the screen")
        {
            new Canvas { Order = BelowOthers },
            new("FullScreenRedFlickUI_A", Anchor.Fill)
            {
                new Box(Flash),
                new VController { StartsHidden = true, resetOnPlay = true, disableAfterFowardFinish = true }.As(out var redFlicker),
                new VCanvasGroup { from = 1, to = 0, duration = 0.45f, animationCurve = Ease.Linear },
            },
            new("strips", out var onScreen, Anchor.Fill) { new UiGroup().As(out var flat) },
        },
        new UiObject("in the scene", out var inScene) { new Canvas { IsInScene = true, ShowsThrough = true }, new UiGroup().As(out var standing) },
        new("strips")
        {
            new HealthStripManager { redFlicker = redFlicker, OnScreen = onScreen, InScene = inScene },
            new VCanvasGroup { duration = 0.2f, group = GameCanvas3DController.Own, canvasGroup = flat },
            new VCanvasGroup { duration = 0.2f, group = GameCanvas3DController.Own, canvasGroup = standing },
            new GameCanvas3DController { disableAfterFinish = false, group = GameCanvas3DController.Own },
        },
    };
}
