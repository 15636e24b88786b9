namespace Game.Data.Records;

/// <summary>A date that may lie ahead: until then something holds. All others tell when something has happened.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class AheadAttribute : Attribute;
