namespace Engine.Ui.Texts;

/// <summary>
/// Marks where the key of a translated text is wanted, or a class whose constants are such keys.
/// <c>clatterfield check</c> then finds keys in the code that have no text.
/// </summary>
[AttributeUsage(AttributeTargets.Parameter | AttributeTargets.Property | AttributeTargets.Class)]
public sealed class TextKeyAttribute : Attribute;
