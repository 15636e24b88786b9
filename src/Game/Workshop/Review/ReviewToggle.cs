namespace Game.Workshop.Review;

/// <summary>An answer that one can give on the report: a red pencil marks it.</summary>
public abstract class ReviewToggle : VButton
{
    /// <summary>Round what has the keyboard: the usual ring is white, as the paper.</summary>
    static readonly BoxLook Focused = new() { BorderWidth = 3, Border = Color.Hex(0x2C6FED), Top = Color.Hex(0x2C6FED, 0.08f) };

    public required SceneObject checkMark { get; init; }

    public void SetSelected(bool isSelected) => checkMark.SetActive(isSelected);

    protected override void OnCreate() => SetSelected(false);

    protected override void Paint(Brush brush)
    {
        if (IsFocused)
            brush.Box(Rect.Area.Grow(-1), Focused, 12);
    }
}
