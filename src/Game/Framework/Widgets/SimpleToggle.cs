namespace Game.Framework.Widgets;

/// <summary>A tick that others set: a click only tells them.</summary>
public sealed class SimpleToggle : VButton
{
    public required Graphic checkMark { get; init; }

    /// <summary>Hears of each click, and decides what <see cref="isOn"/> becomes.</summary>
    public Action? onClick { get; set; }

    public bool isOn { get => checkMark.IsEnabled; set => checkMark.IsEnabled = value; }

    public override void OnClick() => onClick?.Invoke();
}
