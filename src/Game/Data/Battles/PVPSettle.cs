namespace Game.Data.Battles;

/// <summary>What a player gets for a battle.</summary>
public record struct PVPSettle(int id, int coin, int exp, int honor);
