namespace Game.Data.Replies;

/// <summary>The answer to claiming a newcomer's gift.</summary>
public enum NewPlayerGiftErrorCode : ushort { Success = 0, AlreadySigned = 10 }
