/*
 * Builds the dialog once with a single row, which is both the first line of the list and the
 * pattern that the view multiplies when it is presented. Row makes the controls and hands them to
 * a PropertyEditCell; Build puts the row into a scrolling window and gives its cell to the view.
 * The view is made before the frame, since the frame and both buttons call its methods.
 */
using static Game.Framework.Dialogs.DialogFrame;

namespace Game.Framework.PropertyEditing;

/// <summary>The dialog of the <see cref="PropertyEditView"/>, for the scenes that need one.</summary>
[Resource("System/PropertyEditor")]
sealed class PropertyEditor : Template
{
    const float RowHeight = 46, ControlWidth = 270;

    protected override SceneObject Build(string name)
    {
        // Kept in a variable because it is needed twice: as a child of "rows", and for the cell
        // that starts the view's list.
        var first = SceneObject.From(Row);
        // The window grows with its rows up to 330, and scrolls beyond that. Seven rows of 46 take
        // 322, so an eighth no longer fits. The -16 leaves room for the mark at the right, and
        // matches the width in Row.
        var window = new UiObject("values", size: new(TextWidth, 0))
        {
            new ScrollView().As(out var scroll),
            new ScrollFit { MostHeight = 330 },
            new("rows", Anchor.AlongTop, size: new(-16, 0)) { new Column { Hugs = true, Across = 0 }, first },
            new("mark", Anchor.AlongRight, size: new(5, 0)) { new ScrollMark { View = scroll } },
        };
        var head = Banner(out var title);
        var view = new PropertyEditView { StartsHidden = true, title = title, cells = [first.Get<PropertyEditCell>()] };
        // One below the order of the scene's dialogs, so those appear over this one.
        return new UiObject(name)
        {
            new Canvas { Order = SceneDialogs.Order - 1 },
            Frame("editor", view, new() { WantsAnswer = true, Dismissed = view.OnCancelButtonClick, Submitted = view.OnConfirmButtonClick }, head,
                window, Keys(Key(Tone.Slate, "cancel", view.OnCancelButtonClick), Key(Tone.Yellow, "ok", view.OnConfirmButtonClick))),
        };
    }

    /// <summary>
    /// The four controls lie over each other at the right edge, which works because the cell shows
    /// one at a time. The title gets what the widest control leaves, less a gap of 12.
    /// </summary>
    static UiObject Row() => new("value", size: new(TextWidth - 16, RowHeight))
    {
        new("title", Anchor.Left, size: new(TextWidth - 16 - ControlWidth - 12, RowHeight))
        {
            new Label { Size = 17, Wraps = true, Shrinks = true }.As(out var title),
        },
        new("text", Anchor.Right, size: new(ControlWidth, RowHeight)) { new TextField().As(out var text) },
        new("number", Anchor.Right, size: new(ControlWidth, RowHeight)) { new TextField { IsNumber = true }.As(out var number) },
        new("switch", Anchor.Right, size: new(74, 36)) { new Toggle().As(out var toggle) },
        new("choice", Anchor.Right, size: new(ControlWidth, RowHeight)) { new Dropdown().As(out var choice) },
        new PropertyEditCell { title = title, inputField_string = text, inputField_int = number, toggle_bool = toggle, dropDown_list = choice },
    };
}
