namespace Game.Framework.Scenes;

/// <summary>Escape in the dark: it leads back from a scene that does not come, and who has waited for a while reads so.</summary>
public sealed class TurnBackKey : UiComponent
{
    /// <summary>Seconds before the word appears, and until it is all there.</summary>
    const float Patience = 2, FadeTime = 0.4f;

    double since;

    public required UiGroup Group { get; init; }

    public static UiObject Build() => new("turn back", at: new(0, -104), size: new(500, 28))
    {
        new UiGroup().As(out var group),
        new TurnBackKey { Group = group },
        new Label { Key = "escape_leads_back", Style = TextStyles.Detail, Shrinks = true },
    };

    protected override void OnEnable()
    {
        since = Time.RealNow;
        Group.Alpha = 0;
    }

    protected override void OnUpdate()
    {
        var age = (float)(Time.RealNow - since);
        Group.Alpha = BaseSceneController.WayBack != null && !InputDevices.IsTouchInUse ? Math.Clamp((age - Patience) / FadeTime, 0, 1) : 0;
        if (age > 0 && InputDevices.WasPressed(Key.Escape)) // at age 0 it is the one that closed a dialog, and so led here
            BaseSceneController.TurnBack();
    }
}
