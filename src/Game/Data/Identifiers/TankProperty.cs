namespace Game.Data.Identifiers;

/// <summary>What the player improves on a tank, level by level.</summary>
public enum TankProperty
{
    TankLevel,
    Health,
    Armor,
    Damage,
    InnerDefence,
    Skill1,
    Skill2,
}
