namespace Engine.Ui.Controls;

/// <summary>A line that the player can write in.</summary>
public sealed partial class TextField : Control, IDraggable
{
    readonly TextEdit edit = new();
    readonly Words placeholder = new();
    string before = "";
    int frameOfFocus;

    /// <summary>What it holds. Setting it does not tell <see cref="Changed"/>: that is for what the player writes.</summary>
    public string Text
    {
        get => edit.Text;
        set => edit.Reset(value);
    }

    /// <summary>What it says while it is empty.</summary>
    public string Placeholder { get => placeholder.Text; set => placeholder.Text = value; }

    /// <summary>The name of a placeholder that comes in the player's language.</summary>
    [TextKey] public string? PlaceholderKey { get => placeholder.Key; set => placeholder.Key = value; }

    /// <summary>Characters that fit.</summary>
    public int MaxLength { get => edit.MaxLength; set => edit.MaxLength = value; }

    /// <summary>Whether it takes digits and a sign only.</summary>
    public bool IsNumber { get; set; }

    /// <summary>The player has written or taken away something.</summary>
    public Action<string>? Changed { get; set; }

    /// <summary>The player is done: has pressed Enter, or gone elsewhere.</summary>
    public Action<string>? Ended { get; set; }

    /// <summary>The player has pressed Enter; after <see cref="Ended"/>.</summary>
    public Action? Submitted { get; set; }

    public override bool TakesPress => IsUsable;
    public override bool IsTyping => true;

    /// <summary>What the player writes takes the place of all, unless he chooses a place by a press. In a number that needs a second one:
    /// who clicks on 1 and writes 15 does not want 115.</summary>
    public override void OnFocus()
    {
        (before, frameOfFocus) = (Text, Time.Frame);
        edit.SelectAll();
        blink = Time.RealNow;
    }

    /// <summary>What the player writes comes after what stands there.</summary>
    public void GoToEnd() => edit.GoTo(Text.Length, selects: false);

    public override void OnBlur()
    {
        composition.End();
        edit.GoTo(edit.Caret, selects: false);
        Ended?.Invoke(Text);
    }

    public override void OnSubmit()
    {
        if (composition.IsUnderWay)
            return;
        ReportUse();
        Focus.Set(null);
        Submitted?.Invoke();
    }

    /// <summary>Escape ends what is being composed, or else brings back what was there.</summary>
    public override bool OnCancel()
    {
        if (composition.IsUnderWay)
        {
            composition.End();
            return true;
        }
        var last = Text;
        edit.Reset(before);
        Say(last);
        return false;
    }

    public override void OnPress(PointerEvent pointer)
    {
        base.OnPress(pointer);
        if (!IsNumber || frameOfFocus != Time.Frame)
            edit.GoTo(IndexUnder(pointer), selects: InputDevices.IsHeld(Key.Shift));
        blink = Time.RealNow;
    }

    public void OnDrag(PointerEvent pointer) => edit.GoTo(IndexUnder(pointer), selects: true);

    void Say(string last)
    {
        blink = Time.RealNow;
        if (Text != last)
            Changed?.Invoke(Text);
    }
}
