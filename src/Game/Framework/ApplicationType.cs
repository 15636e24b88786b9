namespace Game.Framework;

/// <summary>What a program is in the battles it takes part in.</summary>
public enum ApplicationType { Client, FightServer }
