namespace Game.Battle;

/// <summary>Where a battle is fought; the moon has little gravity.</summary>
public enum BattleSceneType { Normal, Moon }
