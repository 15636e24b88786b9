namespace Game.Framework.PropertyEditing;

/// <summary>A value that the player may edit.</summary>
/// <param name="fieldName">Its name in the answer.</param>
/// <param name="origionV">What it is now, as a text: "1" or "0" for what is on or off, and the index of a choice.</param>
/// <param name="editType">What it is edited with.</param>
/// <param name="dropDownInfos">What there is to choose from.</param>
/// <param name="writeToDicAction">Writes a choice into the answer, where its index would tell nothing.</param>
/// <param name="dropDownIndex">What is chosen at first.</param>
/// <param name="maxLength">Characters of a text; 0 for any number.</param>
public readonly record struct PropertyEditInfo(string fieldName, string origionV, PropertyEditType editType,
    IReadOnlyList<string>? dropDownInfos = null, Action<int, JsonValue>? writeToDicAction = null, int dropDownIndex = 0, int maxLength = 0);
