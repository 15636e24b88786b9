namespace Game.Data.Replies;

/// <summary>The answer to the daily signing in.</summary>
public enum SignRewardErrorCode : ushort { Success = 0, AlreadySigned = 10 }
