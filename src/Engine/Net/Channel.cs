namespace Engine.Net;

/// <summary>How a message travels.</summary>
public enum Channel : byte
{
    /// <summary>Each message arrives, and in its order.</summary>
    Reliable = 0,

    /// <summary>It may be lost, late or overtaken, but it never waits for another.</summary>
    Unreliable = 1,
}
