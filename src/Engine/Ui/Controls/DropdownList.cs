/*
 * Builds the open list as an object filling the owner's canvas, with a scrolling panel of
 * DropdownOption rows on it. A picked row calls Choose, which closes the list and then sets the
 * owner's Index. Clicks that reach the filling object destroy it, and so does the owner becoming
 * inactive.
 */
namespace Engine.Ui.Controls;

/// <summary>The open list of a <see cref="Dropdown"/>. It lies above all of its canvas. A press beside it closes it, and Escape too.</summary>
sealed class DropdownList : UiComponent, IClickable, IFocusable
{
    const float RowHeight = 40, Margin = 6;
    const int MostRows = 7;

    required public Dropdown Owner { get; init; }

    /// <summary>Whether the player works with the keyboard, and so keeps it when the list is closed.</summary>
    required public bool HasKeys { get; init; }

    bool IFocusable.IsStop => false;

    public static void Open(Dropdown owner)
    {
        var canvas = owner.Rect.Canvas!.Rect;
        var rows = Math.Min(owner.Options.Count, MostRows);
        // Three options give 3 * 40 + 12 = 132 units of height; ten stop at seven rows, 292, and
        // the rest is scrolled to.
        var size = new Vector2(owner.Rect.Width, rows * RowHeight + Margin * 2);
        // HasKeys must be read here, because the focus moves from the owner to a row at the end.
        canvas.Add(new UiObject("options", Anchor.Fill)
        {
            new DropdownList { Owner = owner, HasKeys = owner.IsFocused }.As(out var list),
            new("list", out var panel, size: size)
            {
                new Panel(Looks.Dialog, 14),
                new("window", Anchor.Fill, size: new(-Margin * 2))
                {
                    new ScrollView().As(out var window),
                    new("rows", out var column, Anchor.AlongTop) { new Column { Gap = 0, Hugs = true }.As(out var rowsOfList) },
                },
            },
        });
        for (var i = 0; i < owner.Options.Count; i++)
            column.Add(new UiObject("option", size: new(size.X - Margin * 2, RowHeight)) { new DropdownOption { List = list, Index = i } });
        // The rows need their places before Reveal can measure where the chosen one lies.
        rowsOfList.Rebuild();
        panel.MoveCorner(CornerIn(canvas, owner.Rect, size));
        window.Reveal((UiObject)column.Children[owner.Index]);
        Focus.Set((UiObject)column.Children[owner.Index]);
    }

    public void Choose(int index)
    {
        // Closes first, so that a Chosen handler runs after the focus was handed back and can move
        // it elsewhere.
        Close();
        Owner.Index = index;
    }

    public void Close()
    {
        Object.Destroy();
        Focus.Set(HasKeys ? Owner.Rect : null);
    }

    public void OnClick(PointerEvent pointer) => Object.Destroy();

    public bool OnCancel()
    {
        Close();
        return true;
    }

    protected override void OnUpdate()
    {
        // The list hangs on the canvas, not below its owner, so it has to watch for this itself.
        if (!Owner.IsActive)
            Object.Destroy();
    }

    /// <summary>Below its owner if there is room, else above.</summary>
    static Vector2 CornerIn(UiObject canvas, UiObject owner, Vector2 size)
    {
        Vector2 Find(Vector2 point) => canvas.PointToLocal(owner.PointToWorld(new(point, 0))) is var place ? new(place.X, place.Y) : default;
        // Y grows upwards: an owner whose lower edge is at -200 puts a list 132 high at -338,
        // which fits if the canvas ends at -360 but not at -300.
        var below = Find(owner.Area.Min) - new Vector2(0, size.Y + Margin);
        return below.Y >= canvas.Area.Min.Y ? below : Find(new(owner.Area.Min.X, owner.Area.Max.Y + Margin));
    }
}
