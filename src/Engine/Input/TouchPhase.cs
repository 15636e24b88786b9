namespace Engine.Input;

/// <summary>Where a <see cref="Touch"/> is on its way from coming to going.</summary>
public enum TouchPhase : byte { Pressed, Held, Released }
