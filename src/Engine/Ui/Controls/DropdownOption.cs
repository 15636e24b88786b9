/*
 * Paints one entry and passes a click or submit to DropdownList.Choose, which destroys the list
 * with this row in it. Text and mark are read from the owner at each painting, so Index must stay
 * valid in its Options.
 */
namespace Engine.Ui.Controls;

/// <summary>One row of an open <see cref="DropdownList"/>.</summary>
sealed class DropdownOption : Control, IClickable
{
    const float Margin = 12;

    readonly Caption caption = new();

    required public DropdownList List { get; init; }
    required public int Index { get; init; }

    public void OnClick(PointerEvent pointer) => List.Choose(Index);
    public override void OnSubmit() => List.Choose(Index);

    protected internal override void Paint(Brush brush)
    {
        var area = Rect.Area;
        // The chosen row keeps its own colour even while hovered or focused.
        if (Index == List.Owner.Index)
            brush.Box(area.Grow(-1), Tone.Blue.Chip, 9);
        else if (IsHovered || IsFocused)
            brush.Box(area.Grow(-1), Tone.Slate.Chip, 9);
        caption.Write(brush, new(area.Min + new Vector2(Margin, 0), area.Max - new Vector2(Margin, 0)), List.Owner.Options[Index], TextStyles.Name,
            align: Anchor.Left);
    }
}
