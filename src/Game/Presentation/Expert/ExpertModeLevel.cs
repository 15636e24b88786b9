namespace Game.Presentation.Expert;

/// <summary>How much of the interface the player does without while he fights.</summary>
public enum ExpertModeLevel { None = 0, Simple = 1, Expert = 2 }
