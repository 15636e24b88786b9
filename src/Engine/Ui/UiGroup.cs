namespace Engine.Ui;

/// <summary>Fades its object and all below it together, and lets them rest from input. What has faded away altogether is not in the way either.</summary>
public sealed class UiGroup : UiComponent
{
    public float Alpha { get; set; } = 1;

    /// <summary>Whether pointers and the keyboard reach those below. If not, solid graphics are in the way all the same.</summary>
    public bool IsInteractive { get; set; } = true;

    protected override void OnEnable() => Rect.Group = this;
    protected override void OnDisable() => Rect.Group = null;
}
