namespace Game.Net;

/// <summary>
/// Marks a feature's talk with the game server, a <see cref="ClientMsgHandler"/>: it lives as long as the program, beside all others, and nobody else needs
/// to name it.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ClientModuleAttribute : Attribute;
