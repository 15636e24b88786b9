namespace Game.Framework.Scenes;

/// <summary>Two wheels that turn in the dark when a scene keeps the player waiting. Short waits never show them.</summary>
public sealed class Clockwork : UiComponent
{
    /// <summary>Seconds until they are all there, once they appear.</summary>
    const float FadeTime = 0.4f;

    /// <summary>Degrees in a second.</summary>
    const float Speed = 70;

    double since;

    public required UiObject Large { get; init; }
    public required UiObject Small { get; init; }
    public required UiGroup Group { get; init; }

    /// <summary>Seconds before they appear.</summary>
    public float Patience { get; init; }

    /// <param name="below">What appears with them.</param>
    public static UiObject Wheels(float scale = 1, float patience = 0.9f, UiObject? below = null) => new("wheels", size: new Vector2(150, 110) * scale)
    {
        new UiGroup().As(out var group),
        new("large", out var large, at: new Vector2(-22, -10) * scale, size: new(96 * scale)) { new Icon("gear") { Color = Palette.Gold } },
        new("small", out var small, at: new Vector2(37, 23) * scale, size: new(64 * scale)) { new Icon("gear") { Color = Palette.Gold } },
        new Clockwork { Large = large, Small = small, Group = group, Patience = patience },
        below == null ? [] : [below],
    };

    protected override void OnEnable()
    {
        since = Time.RealNow;
        Group.Alpha = 0;
    }

    protected override void OnUpdate()
    {
        var age = (float)(Time.RealNow - since);
        Group.Alpha = Math.Clamp((age - Patience) / FadeTime, 0, 1);
        Large.LocalRotation = Space.Turn(0, 0, age * Speed);
        Small.LocalRotation = Space.Turn(0, 0, -age * Speed);
    }
}
