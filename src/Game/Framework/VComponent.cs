namespace Game.Framework;

/// <summary>The base of the game's own components.</summary>
public abstract class VComponent : Component;
