namespace Game.Data.Replies;

/// <summary>The answer to a new nickname.</summary>
public enum RenameErrcode : ushort { Success = 0, UnKnown = 10, NoRenameCard = 11, TooLong = 12, IllegalWord = 13, NotSafeStr = 14 }
