/*
 * Shows a tank's remaining health on a small bar in the scene, driven by the Damaged and Broken
 * events of its Health. The event handlers only move the time of the last hit; each late update
 * derives the opacity from it, and places the bar only while it can be seen.
 */
namespace Game.Battlefield.Trial;

/// <summary>A bar that appears over a tank when it has been hit, and turns to the camera.</summary>
public sealed class HealthSign : Component
{
    /// <summary>Seconds.</summary>
    const float Shown = 3.5f, Fading = 0.5f;

    const float Height = 1.9f;

    double lastHit = double.NegativeInfinity;

    public required Health Health { get; init; }
    public required ProgressBar Bar { get; init; }
    public required UiGroup Group { get; init; }

    public static SceneObject Build(Health health) => new("health sign")
    {
        new UiObject("canvas", size: new(150, 18), scale: 0.0125f)
        {
            new Canvas { IsInScene = true },
            new UiGroup { Alpha = 0 }.As(out var group),
            new("bar", Anchor.Fill) { new ProgressBar { Tone = Tone.Red, Segments = 4 }.As(out var bar) },
        },
        new HealthSign { Health = health, Bar = bar, Group = group },
    };

    protected override void OnEnable()
    {
        Health.Damaged += Show;
        Health.Broken += Hide;
    }

    protected override void OnDisable()
    {
        Health.Damaged -= Show;
        Health.Broken -= Hide;
    }

    protected override void OnLateUpdate()
    {
        Bar.Value = Health.Share;
        // A hit at second 10 gives (13.5 - now) / 0.5: full until 13, gone at 13.5. The initial
        // negative infinity clamps to 0, so an unhurt tank shows no bar.
        Group.Alpha = (float)Math.Clamp((lastHit + Shown - Time.Now) / Fading, 0, 1);
        if (Group.Alpha == 0 || Camera.Main is not { } camera)
            return;
        Object.Rotation = camera.Object.Rotation;
        Object.Position = Object.Parent!.Position + new Vector3(0, Height, 0);
    }

    void Show(float damage) => lastHit = Time.Now;
    /// <summary>
    /// Leaves just the half second of fading. Min keeps an older time, so a bar that has already
    /// gone does not flash up when the tank breaks.
    /// </summary>
    void Hide() => lastHit = Math.Min(lastHit, Time.Now - Shown + Fading);
}
