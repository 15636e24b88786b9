namespace Game.Framework.Tools;

/// <summary>What a member of an enumeration is called on the screen.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class EnumNameAttribute(string name) : Attribute
{
    public string name { get; } = name;

    /// <summary>Null if it has none.</summary>
    public static string? Get(Enum? enumValue) => enumValue?.Mark<EnumNameAttribute>()?.name;
}
