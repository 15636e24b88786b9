namespace Game.Data.Records;

/// <summary>A friend of the player.</summary>
public sealed class FriendDataClass : SubDataFlager
{
    /// <summary>His player id.</summary>
    public int friend_id { get; set => Keep(ref field, value); }
    public string friend_nickname { get; set => Keep(ref field, value); } = "";

    /// <summary>A <see cref="ClientState"/>. It is told to the player and never stored.</summary>
    [DBIgnore] public int friend_clientstate { get; set => Keep(ref field, value, ref changJdataToClientOnly); }
}
