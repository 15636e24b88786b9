namespace Game.Framework.Views;

/// <summary>
/// A place for something that floats over whatever screen is open at home. No screen has keys or words there, and none covers another: what is to float needs a
/// slot here.
/// <c>var (name, at, size) = Slot.Room; new(name, Anchor.Top, at, size) { … }</c>
/// </summary>
/// <param name="At">Units from the middle of the upper edge to that of the slot.</param>
public readonly record struct Slot(string Name, Vector2 At, Vector2 Size)
{
    /// <summary>Below the titles and the purse is a strip that all screens leave free.</summary>
    const float Strip = -70, StripHeight = 34;

    /// <summary>Leads back to the friends with whom the player shares a room.</summary>
    public static readonly Slot Room = new("back to the room", new(-193, Strip), new(250, StripHeight));

    /// <summary>Says that the game server is gone, and that it is back.</summary>
    public static readonly Slot Network = new("connection", new(81, Strip), new(278, StripHeight));

    /// <summary>What a screen is for that the player sees for the first time: between its title and the purse.</summary>
    public static readonly Slot Guide = new("what for", new(-214, -3), new(336, 66));

    /// <summary>What one says to everybody. Only the first screen has that.</summary>
    public static readonly Slot Comments = new("comment desk", new(64, -112), new(512, 138));

    public static IReadOnlyList<Slot> All => [Room, Network, Guide, Comments];
}
