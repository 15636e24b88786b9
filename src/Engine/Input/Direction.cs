namespace Engine.Input;

/// <summary>The main direction of a way on the screen; none for an exact diagonal.</summary>
public enum Direction : byte { None, Up, Down, Left, Right }
