namespace Engine.Physics;

/// <summary>Gives weight to its object and to the colliders on it and below.</summary>
public sealed class Body : Component;
