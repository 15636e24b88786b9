namespace Engine.Ui;

/// <summary>Fades its object and all below it together, and lets them rest from input. What has faded away altogether is not in the way either.</summary>
public sealed class UiGroup : UiComponent
{
    /// <summary>An <see cref="Alpha"/> with which nobody sees it, nor clicks at it. Its letters and icons are drawn all the same, and are ready when it appears.</summary>
    public const float Unseen = 0.002f;

    public float Alpha { get; set; } = 1;

    /// <summary>Whether pointers and the keyboard reach those below. If not, solid graphics are in the way all the same.</summary>
    public bool IsInteractive { get; set; } = true;

    /// <summary>Whether all of it is there only for who touches the screen, from his first touch on.</summary>
    public bool IsForFingers { get; init; }

    /// <summary>How much is to be seen now.</summary>
    internal float Presence => IsForFingers && !InputDevices.IsTouchInUse ? 0 : Alpha;

    protected override void OnEnable() => Rect.Group = this;
    protected override void OnDisable() => Rect.Group = null;
}
