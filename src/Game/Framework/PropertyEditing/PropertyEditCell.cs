/*
 * One row edits one value: InitWithTitleAndType fills the controls and shows the one for the edit
 * type, and OnConfirm later reads that same control back. The answer gets a member only where the
 * value differs from origionV, so an untouched row adds nothing. The info is kept between the two
 * calls, which is why the row must be filled before it is confirmed.
 */
using System.Globalization;

namespace Game.Framework.PropertyEditing;

/// <summary>A row of the <see cref="PropertyEditView"/>. It has all controls, and shows the one that suits its value.</summary>
public sealed class PropertyEditCell : UiComponent
{
    PropertyEditInfo propertyInfo;

    public required Label title { get; init; }
    public required TextField inputField_string { get; init; }
    public required TextField inputField_int { get; init; }
    public required Toggle toggle_bool { get; init; }
    public required Dropdown dropDown_list { get; init; }

    /// <summary>
    /// Can be called again for another value: it sets the content of all controls, hidden ones too,
    /// so nothing stays from the value before.
    /// </summary>
    public void InitWithTitleAndType(string label, PropertyEditInfo info)
    {
        (title.Text, propertyInfo) = (label, info);
        // Each edit type is paired with one control, so exactly that one becomes active; a new
        // type needs a pair here and a case in OnConfirm.
        foreach (var (type, control) in new (PropertyEditType, Control)[]
        {
            (PropertyEditType.String, inputField_string), (PropertyEditType.Int, inputField_int),
            (PropertyEditType.Bool, toggle_bool), (PropertyEditType.DropDown, dropDown_list),
        })
            control.Object.SetActive(type == info.editType);
        inputField_string.MaxLength = info.maxLength > 0 ? info.maxLength : int.MaxValue;
        (inputField_string.Text, inputField_int.Text, toggle_bool.IsOn) = (info.origionV, info.origionV, info.origionV == "1");
        (dropDown_list.Options, dropDown_list.Index) = (info.dropDownInfos ?? [], info.dropDownIndex);
    }

    /// <summary>Writes the value into the answer, if the player has changed it.</summary>
    public void OnConfirm(JsonValue result)
    {
        var (name, old) = (propertyInfo.fieldName, propertyInfo.origionV);
        switch (propertyInfo.editType)
        {
            case PropertyEditType.String when inputField_string.Text != old:
                result[name] = inputField_string.Text;
                break;
            // Text that is empty, no whole number or too large for an int is left out without a
            // message. Numbers are compared, not spellings: "007" over an old "7" parses to 7 and
            // counts as unchanged.
            case PropertyEditType.Int when int.TryParse(inputField_int.Text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) && IsNew(number):
                result[name] = number;
                break;
            // Compared as 1 or 0, yet written as a boolean, so origionV has to be "1" or "0" here.
            case PropertyEditType.Bool when IsNew(toggle_bool.IsOn ? 1 : 0):
                result[name] = toggle_bool.IsOn;
                break;
            // The comparison is with origionV, not with dropDownIndex, so both must name the same
            // choice at first, such as "2" and 2.
            case PropertyEditType.DropDown when IsNew(dropDown_list.Index):
                WriteChoice(dropDown_list.Index, result);
                break;
        }
    }

    bool IsNew(int value) => value.ToString(CultureInfo.InvariantCulture) != propertyInfo.origionV;

    /// <summary>
    /// With an action the caller decides what is written, and under which name; without one the
    /// bare index goes under fieldName.
    /// </summary>
    void WriteChoice(int index, JsonValue result)
    {
        if (propertyInfo.writeToDicAction is { } write)
            write(index, result);
        else
            result[propertyInfo.fieldName] = index;
    }
}
