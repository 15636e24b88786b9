namespace Game.Showcase.Labels;

/// <summary>A lock over something that stands at the player's home.</summary>
public sealed class TankHomeUI : BaseObjectInfoUI;
