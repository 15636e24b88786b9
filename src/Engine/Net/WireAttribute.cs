namespace Engine.Net;

/// <summary>A partial struct that can be written and read: its fields, little-endian, in the order of declaration, and nothing else.</summary>
[AttributeUsage(AttributeTargets.Struct)]
public sealed class WireAttribute : Attribute;
