namespace Game.Devices.Forces;

/// <summary>An axis of the world.</summary>
public enum Axis { up, forward, right }
