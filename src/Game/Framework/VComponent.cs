namespace Game.Framework;

/// <summary>A component of the game. It has nothing that <see cref="Component"/> has not: either will do.</summary>
public abstract class VComponent : Component;
