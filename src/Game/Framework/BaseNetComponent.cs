namespace Game.Framework;

/// <summary>The usual networked component of a battle.</summary>
public abstract class BaseNetComponent : NetComponent;
