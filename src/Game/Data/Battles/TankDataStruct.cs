namespace Game.Data.Battles;

/// <summary>A player's tank as the battle server knows it: the levels of all that he has improved.</summary>
public record struct TankDataStruct(int tank_id, int tank_level, int health, int armor, int damage, int inner_defence, int skill1, int skill2);
