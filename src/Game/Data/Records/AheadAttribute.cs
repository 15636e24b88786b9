namespace Game.Data.Records;

/// <summary>A date that may lie ahead: until then something holds, or it is one of the player's own calendar. All others tell when something has happened.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class AheadAttribute : Attribute;
