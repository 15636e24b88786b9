namespace Game.Data.Storage;

/// <summary>What a column of the game server's database holds. A <see cref="String"/> is short, a <see cref="TEXT"/> as long as it likes.</summary>
public enum DBDataType { Int, Float, String, Bool, Date, TEXT, JSON }
