namespace Game.Framework.Scenes;

/// <summary>Escape in the dark: it leads back from a scene that does not come, and who has waited for a while reads so.</summary>
public sealed class TurnBackKey : UiComponent
{
    /// <summary>Seconds before the word appears, and until it is all there.</summary>
    const float Patience = 2, FadeTime = 0.4f;

    /// <summary>Seconds in which one more press belongs to the one before: whoever leaves by a hasty double press wants to leave.</summary>
    const float Hasty = 0.5f;

    double since, lastLeft = double.NegativeInfinity;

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
        var now = Time.RealNow;
        Group.Alpha = BaseSceneController.WayBack != null && !InputDevices.IsTouchInUse ? Math.Clamp((float)(now - since - Patience) / FadeTime, 0, 1) : 0;
        if (!InputDevices.WasPressed(Key.Escape))
            return;
        if (now > since && now > lastLeft + Hasty)
            BaseSceneController.TurnBack();
        else
            lastLeft = now; // this press has led here, or belongs to the one that has
    }
}
