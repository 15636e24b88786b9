namespace Game.Garage.Talents;

/// <summary>What a talent makes better. Each has an icon and a text of its name.</summary>
public enum TalentNodeType
{
    Health,
    Armor,
    Damage,
    InnerDefence,
    Skill1CD,
    Skill1Damage,
    Skill2CD,
    Skill2Damage,
    Speed,
    CD,
    TiltArmor,
    Explosion,
    DepletedUraniumArmor,
    CompositeArmor,
    PartsRecycling,
    EnergyAccumulation,
    RepairRobot,
}
