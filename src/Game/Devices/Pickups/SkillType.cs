namespace Game.Devices.Pickups;

/// <summary>What a tank can do that needs a pause.</summary>
public enum SkillType { Fire, Skill1, Skill2 }
