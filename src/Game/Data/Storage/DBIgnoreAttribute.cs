namespace Game.Data.Storage;

/// <summary>No database keeps this.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class DBIgnoreAttribute : Attribute;
