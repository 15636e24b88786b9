namespace Engine.Animation;

/// <summary>Moves the parts below its object by named clips.</summary>
public sealed class ClipPlayer : Component;
