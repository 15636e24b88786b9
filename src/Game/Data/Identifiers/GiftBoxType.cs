namespace Game.Data.Identifiers;

/// <summary>The loot boxes. The names are columns of the player's record.</summary>
public enum GiftBoxType { normal_gift_box, battle_gift_box, royal_gift_box }
