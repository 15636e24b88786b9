namespace Engine.Net;

/// <summary>What part this process plays in a battle.</summary>
public enum Role : byte { Offline, Server, Client, Host }
