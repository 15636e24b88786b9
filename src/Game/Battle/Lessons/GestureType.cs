namespace Game.Battle.Lessons;

/// <summary>What a hand shows the player.</summary>
public enum GestureType { None, Tap, SwipUp, SwipDown }
