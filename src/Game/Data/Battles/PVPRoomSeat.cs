namespace Game.Data.Battles;

/// <summary>A place of a battle, and who has it. It remembers him when he has gone, until somebody else comes.</summary>
public sealed class PVPRoomSeat
{
    public PVPPlayerData? playerData { get; set; }
    public PVPPlayerBattleReport? report { get; set; }

    /// <summary>Whether he is there.</summary>
    public bool playerEnterd { get; set; }

    /// <summary>Whether the computer drives here.</summary>
    public bool hasAI { get; set; }
}
