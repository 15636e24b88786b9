namespace Game.Tanks.T61;

/// <summary>The strokes of two oars, by where they are done.</summary>
public enum T61PaddleState { ForWard, Backward, Left, Right, LeftForward, RightForward }
