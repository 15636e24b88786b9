namespace Game.Data.Replies;

/// <summary>The answer to an exchange code.</summary>
public enum ExchangeErrorCode : ushort { Success = 0, NotFound = 10, AlreadyGot = 11, OneTimeCodeCantDouble = 12, Expired = 13 }
