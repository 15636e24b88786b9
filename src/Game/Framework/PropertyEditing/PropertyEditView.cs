namespace Game.Framework.PropertyEditing;

/// <summary>Lets the player edit some values at once, and answers with those that he has changed.</summary>
public sealed class PropertyEditView : BaseView
{
    Action<JsonValue>? cbJdata;

    /// <summary>Null in scenes where nothing can be edited: <c>Template.Make("System/PropertyEditor")</c> brings it.</summary>
    [field: ThreadStatic] public static PropertyEditView? Singleton { get; private set; }

    public required Label title { get; init; }

    /// <summary>One for each value. The first is the pattern of the others.</summary>
    public required List<PropertyEditCell> cells { get; init; }

    /// <param name="entries">By what the player reads beside them, in their order.</param>
    /// <param name="cbJson">Gets an object with the new values; without members if nothing has changed. Not called if the player cancels.</param>
    public void PresentViewAndSetPropery(string theTitle, IReadOnlyDictionary<string, PropertyEditInfo> entries, Action<JsonValue>? cbJson)
    {
        (title.Text, cbJdata) = (theTitle, cbJson);
        VTool.RegularList(cells, entries.Count);
        foreach (var (cell, (label, info)) in cells.Zip(entries))
        {
            cell.InitWithTitleAndType(label, info);
            cell.inputField_string.Submitted = cell.inputField_int.Submitted = OnConfirmButtonClick;
        }
        PresentView(true);
        Object.Get<Modal>().First = cells[0].inputField_string is { Object.IsActive: true } text ? text.Rect : null; // he can write at once
    }

    /// <summary>Opens once more as the player has left it: he has thought better of it.</summary>
    /// <inheritdoc cref="PresentViewAndSetPropery"/>
    public void PresentAgain(Action<JsonValue> cbJson)
    {
        cbJdata = cbJson;
        PresentView(true);
    }

    public void OnConfirmButtonClick()
    {
        var (callBack, result) = (cbJdata, new JsonValue());
        if (callBack != null)
            foreach (var cell in cells.Where(static cell => cell.IsActive)) // the pattern rests if there is nothing to edit
                cell.OnConfirm(result);
        OnCancelButtonClick();
        callBack?.Invoke(result);
    }

    public void OnCancelButtonClick()
    {
        cbJdata = null;
        PresentView(false);
    }

    protected override void OnCreate()
    {
        Singleton = this;
        base.OnCreate();
    }
}
