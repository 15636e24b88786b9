namespace Engine.Ui.Pointing;

/// <summary>Can have the keyboard to itself.</summary>
public interface IFocusable : IPointerTarget
{
    bool TakesFocus => true;

    /// <summary>Whether Tab and the arrows lead to it. Who only has the keyboard for those below it, such as a dialog, does not want that.</summary>
    bool IsStop => true;

    /// <summary>Whether a press gives it the keyboard too. Keys do not want that: after a click, the game steers on.</summary>
    bool TakesPress => false;

    /// <summary>Whether it keeps all keys for itself and those below it, as a text field or a dialog does. The game must not steer by them then.</summary>
    bool IsTyping => false;

    void OnFocus() { }

    /// <summary>Runs every frame while it has the keyboard.</summary>
    void OnFocused() { }

    void OnBlur() { }

    /// <summary>An arrow was pressed: x or y is 1 or -1. Answer true to keep it; else the next neighbour gets the keyboard.</summary>
    bool OnMove(Vector2 direction) => false;

    /// <summary>Enter was pressed.</summary>
    void OnSubmit() { }

    /// <summary>Escape was pressed, and nobody below it wanted that. Answer true to keep the keyboard all the same.</summary>
    bool OnCancel() => false;
}
