namespace Game.Combat.Damages;

/// <summary>How something died.</summary>
public enum DeadType { DamageDead, DrownDead, FallDead }
