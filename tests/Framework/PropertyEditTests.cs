/*
 * Checks the property editor, which shows a cell for each value and on confirming answers with a
 * JSON object of what has changed. Open presents the values and has the answer written to the
 * journal; the tests then edit cells, confirm or cancel, and compare. One view serves one opening
 * after another, so nothing of an earlier edit may be left in it.
 */
namespace Tests.Framework;

public class PropertyEditTests
{
    static readonly string[] Modes = ["team", "brawl", "flags"];

    static PropertyEditView Open(params PropertyEditInfo[] values)
    {
        // The view is made on first use and then taken again. The dictionary's keys are the titles
        // of the rows, while the answer goes by fieldName; two values with the same name would
        // throw here.
        if (PropertyEditView.Singleton == null)
            Template.Make("System/PropertyEditor");
        PropertyEditView.Singleton!.PresentViewAndSetPropery("Map", values.ToDictionary(value => $"The {value.fieldName}"), result => Probe.Write(result.ToJson()));
        return PropertyEditView.Singleton;
    }

    [GameTest]
    public void Only_what_has_changed_is_told()
    {
        // Takes the place of the usual writing: it gets the chosen index and puts the mode's name
        // under a key of its own.
        void WriteName(int index, JsonValue result) => result["mode name"] = Modes[index];
        // Old values come as text, also for numbers and switches, but are compared by meaning:
        // "03" equals 3 and is no change, " 5" is read as 5, and "many" is no number and leaves
        // the old value.
        foreach (var (type, old, edit, expected) in new (PropertyEditType, string, Action<PropertyEditCell>, string)[]
        {
            (PropertyEditType.String, "hill", cell => cell.inputField_string.Text = "dale", """{"it":"dale"}"""),
            (PropertyEditType.String, "hill", cell => cell.inputField_string.Text = "hill", "{}"),
            (PropertyEditType.Int, "3", cell => cell.inputField_int.Text = " 5", """{"it":5}"""),
            (PropertyEditType.Int, "3", cell => cell.inputField_int.Text = "03", "{}"),
            (PropertyEditType.Int, "3", cell => cell.inputField_int.Text = "many", "{}"),
            (PropertyEditType.Bool, "0", cell => cell.toggle_bool.IsOn = true, """{"it":true}"""),
            (PropertyEditType.Bool, "1", cell => cell.toggle_bool.IsOn = false, """{"it":false}"""),
            (PropertyEditType.Bool, "0", cell => { }, "{}"),
            (PropertyEditType.DropDown, "1", cell => cell.dropDown_list.Index = 2, """{"it":2}"""),
            (PropertyEditType.DropDown, "1", cell => cell.dropDown_list.Index = 1, "{}"),
        })
        {
            var view = Open(new PropertyEditInfo("it", old, type, Modes, null, 1));
            edit(view.cells[0]);
            view.OnConfirmButtonClick();
            AssertJournal(expected);
        }
        var named = Open(new PropertyEditInfo("it", "1", PropertyEditType.DropDown, Modes, WriteName, 1));
        named.cells[0].dropDown_list.Index = 0;
        named.OnConfirmButtonClick();
        // Index 0 gives Modes[0], "team", and the field's own name "it" is not in the answer.
        AssertJournal("""{"mode name":"team"}""");
    }

    [GameTest]
    public void Each_value_has_a_row_with_its_control_alone()
    {
        var view = Open(new("a", "x", PropertyEditType.String), new("b", "3", PropertyEditType.Int), new("c", "1", PropertyEditType.Bool), new("d", "0", PropertyEditType.DropDown, Modes));
        Assert.That(view.cells.Select(cell => cell.title.Text), Is.EqualTo(new[] { "The a", "The b", "The c", "The d" }));
        for (var i = 0; i < 4; i++)
        {
            var cell = view.cells[i];
            Control[] controls = [cell.inputField_string, cell.inputField_int, cell.toggle_bool, cell.dropDown_list];
            // The controls stand in the order of the four types opened above, so in row i just
            // control i may be active.
            Assert.That(controls.Select(control => control.Object.IsActive), Is.EqualTo(Enumerable.Range(0, 4).Select(place => place == i)));
        }
        (view.cells[0].inputField_string.Text, view.cells[1].inputField_int.Text) = ("y", "4");
        view.OnConfirmButtonClick();
        // The third and fourth rows were not touched and are missing from the answer.
        AssertJournal("""{"a":"y","b":4}""");
        Assert.That(Open(new PropertyEditInfo("a", "x", PropertyEditType.String)).cells, Has.Count.EqualTo(1));
    }

    [GameTest]
    public void Where_nothing_can_be_edited_an_old_edit_answers_nothing()
    {
        Open(new PropertyEditInfo("a", "x", PropertyEditType.String)).cells[0].inputField_string.Text = "y";
        // The first edit is left open without an answer. Opening again with no values must drop
        // its cell, or "a" would turn up in the result.
        Open().OnConfirmButtonClick();
        AssertJournal("{}");
    }

    [GameTest]
    public void Who_cancels_has_changed_nothing()
    {
        var view = Open(new PropertyEditInfo("a", "x", PropertyEditType.String));
        view.cells[0].inputField_string.Text = "y";
        view.OnCancelButtonClick();
        // Confirming after cancelling must not even write "{}", so the journal stays empty.
        view.OnConfirmButtonClick();
        AssertJournal("");
    }
}
