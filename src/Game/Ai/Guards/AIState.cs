namespace Game.Ai.Guards;

/// <summary>What a guard is doing.</summary>
public enum AIState { Patrol, Locking, CD, LostTarget }
