namespace Engine.Net;

/// <summary>A <see cref="WireAttribute"/> struct that can also travel by itself, outside objects: see <see cref="Network.SendToServer"/>.</summary>
[AttributeUsage(AttributeTargets.Struct)]
public sealed class MessageAttribute : Attribute;
