namespace Game.Tanks.KongFuTank;

/// <summary>What a fighter does: nothing, plain punches, a move of a chain, or the golden one.</summary>
public enum KongFuState { Idle, Punch, ComboMode, SuperComboMode }
