namespace Game.Data.Identifiers;

/// <summary>What a player pays with. The names are the columns of the player's record and the cost types of the tables.</summary>
public enum CurrencyType { coin, cube, diamond, point }
