namespace Game.Combat.Buffs;

/// <summary>Which buffs something takes.</summary>
public enum BuffLimitType { NoLimit, OnlyPositive, OnlyNegative, CantAdd }
