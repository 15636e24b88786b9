namespace Game.Framework.PropertyEditing;

/// <summary>The fields of the dialog that edits properties.</summary>
public enum PropertyEditType { String = 0, Int = 1, Bool = 3, DropDown = 4 }
