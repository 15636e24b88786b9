namespace Game.Ai.Tutorials;

/// <summary>What a hand shows the player.</summary>
public enum GestureType { None, Tap, SwipUp, SwipDown }
