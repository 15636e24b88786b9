namespace Game.Workshop.Bridge;

/// <summary>What a bridge is there for: to get onto the first map, from one map to the next, or off the last one.</summary>
public enum CMapBridgeMode { EntranceOnly, EntranceAndExit, End }
