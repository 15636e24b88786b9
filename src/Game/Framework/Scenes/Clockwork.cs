namespace Game.Framework.Scenes;

/// <summary>Two wheels that turn in the dark when a scene keeps the player waiting. Short waits never show them.</summary>
public sealed class Clockwork : UiComponent
{
    /// <summary>Seconds of darkness before they appear, and until they are all there.</summary>
    const float Patience = 0.9f, FadeTime = 0.4f;

    /// <summary>Degrees in a second.</summary>
    const float Speed = 70;

    double since;

    public required UiObject Large { get; init; }
    public required UiObject Small { get; init; }
    public required UiGroup Group { get; init; }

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
