namespace Game.Garage.Boxes;

/// <summary>Fades the whole screen that it belongs to, while nothing should draw the eye away. The purse goes too: it would tell what is in a box.</summary>
sealed class StepAside : UiComponent
{
    const float Seconds = 0.25f;

    float shown = 1;
    SceneObject? purse;

    public required Func<bool> IsNeeded { get; init; }

    /// <summary>That of the screen, and not of one of its tabs.</summary>
    UiGroup Screen
    {
        get
        {
            for (var place = Object.Parent; field == null || place?.FindAbove<UiGroup>() != null; place = field.Object.Parent)
                field = place!.FindAbove<UiGroup>()!;
            return field;
        }
    }

    protected override void OnUpdate()
    {
        var goal = IsNeeded() ? 0 : 1;
        if (shown == goal)
            return;
        shown = Math.Clamp(shown + Time.RealDelta / (goal == 0 ? -Seconds : Seconds), 0, 1);
        Screen.Alpha = shown;
        purse ??= Scene.FindNamed("purse");
        purse?.SetActive(goal == 1);
    }

    protected override void OnDisable()
    {
        shown = 1;
        purse?.SetActive(true);
    }
}
