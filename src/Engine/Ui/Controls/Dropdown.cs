/*
 * Shows the chosen entry of Options and steps through them with sideways moves. A click or submit
 * goes through Open to DropdownList, whose rows set Index when picked, so both ways of choosing
 * end in the setter that calls Chosen.
 */
namespace Engine.Ui.Controls;

/// <summary>Shows what is chosen, and opens a list to choose another one.</summary>
public sealed class Dropdown : Control, IClickable
{
    const float Margin = 14, IconSize = 20;

    readonly Caption caption = new();
    int index;

    public IReadOnlyList<string> Options { get; set; } = [];

    /// <summary>What is chosen. Setting it tells <see cref="Chosen"/> too, if it changes.</summary>
    public int Index
    {
        // Clamped on reading, so a list that has become shorter still gives a valid entry: a
        // stored 5 with three options reads as 2, and with none as 0.
        get => Math.Clamp(index, 0, Math.Max(0, Options.Count - 1));
        set
        {
            if (Index == value)
                return;
            index = value;
            Chosen?.Invoke(Index);
        }
    }

    public Action<int>? Chosen { get; set; }

    public void OnClick(PointerEvent pointer) => Open();

    public override void OnSubmit() => Open();

    public override bool OnMove(Vector2 direction)
    {
        if (direction.X == 0)
            return false;
        Index = Math.Clamp(Index + (int)direction.X, 0, Options.Count - 1);
        // A sideways move counts as used even at either end, where Index stays the same.
        return true;
    }

    protected internal override void Paint(Brush brush)
    {
        var (area, radius) = (Rect.Area, Math.Min(12, Rect.Height / 2));
        PaintFocus(brush, area, radius);
        brush.Box(area, IsHovered ? Looks.HeaderLit : Looks.Header, radius);
        brush.Icon("down", Area.Around(new(area.Max.X - Margin - IconSize / 2, area.Centre.Y), new(IconSize)));
        if (Options.Count > 0)
            caption.Write(brush, new(area.Min + new Vector2(Margin, 0), area.Max - new Vector2(Margin * 2 + IconSize, 0)), Options[Index], TextStyles.Name,
                align: Anchor.Left);
    }

    void Open()
    {
        // DropdownList.Open focuses the row at Index, so it needs at least one option.
        if (!IsUsable || Options.Count == 0)
            return;
        ReportUse();
        DropdownList.Open(this);
    }
}
