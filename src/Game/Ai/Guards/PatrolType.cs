namespace Game.Ai.Guards;

/// <summary>How a guard makes its rounds: anywhere on the map, around its post, or from point to point.</summary>
public enum PatrolType { NavPathPatrol, RectPatrol, WayPointPatrol }
