namespace Engine.Ui.Texts;

/// <summary>All that a text's layout depends on.</summary>
/// <param name="Room">The rectangle it has to fit into, in units.</param>
/// <param name="Align">Where it sits in the room, in parts of it from the lower left corner.</param>
/// <param name="Wraps">Whether lines break at the room's width.</param>
/// <param name="Shrinks">Whether letters get smaller where the room is too small, and at last the end is cut off.</param>
/// <param name="IsPlain">Whether signs for colours count as text like any other, as in what players write.</param>
/// <param name="Shown">How much of the text is to be seen; the rest only takes its room.</param>
public readonly record struct TextForm(string Text, TextStyle Style, float Size, Vector2 Room, Vector2 Align, bool Wraps = false, bool Shrinks = false, bool IsPlain = false,
    int Shown = int.MaxValue);
