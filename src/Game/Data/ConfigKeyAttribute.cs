namespace Game.Data;

/// <summary>Marks a text that holds the key of a setting.</summary>
/// <param name="containerType">The class whose constants are the keys to choose from.</param>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ConfigKeyAttribute(Type containerType) : Attribute
{
    public readonly Type containerType = containerType;
}
