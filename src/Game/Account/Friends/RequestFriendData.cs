namespace Game.Account.Friends;

/// <summary>Somebody wants to be the player's friend.</summary>
/// <param name="id">His number.</param>
public readonly record struct RequestFriendData(int id, string nickName);
