namespace Game.Data.Replies;

/// <summary>The answer to a request whose domain has no codes of its own.</summary>
public enum ErrorCode : ushort { Success = 0, Failed = 10 }
