namespace Game.Framework.Languages;

/// <summary>A place in the code that asks for a text by a key that is written there.</summary>
/// <param name="Values">How many values it brings for the text.</param>
sealed record KeyUse(string Key, int Values, string Place);
