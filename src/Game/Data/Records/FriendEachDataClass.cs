namespace Game.Data.Records;

/// <summary>A friend, as the game server lists them.</summary>
public sealed class FriendEachDataClass
{
    public int fid;
    public string friendName = "";

    /// <summary>A <see cref="ClientState"/>.</summary>
    public int clientState;
}
