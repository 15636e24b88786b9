using Game.Net;
using Game.Net.Connections;

namespace Game.Data;

/// <summary>What the server has changed in a player's data, for the player and for a database: some values are only told, and some only stored.</summary>
public sealed class PlayerChanges
{
    /// <summary>Numbers of things that the player has no more, by the names of their tables.</summary>
    public JsonValue Removed { get; } = new();

    /// <summary>Texts of new things, by the names of their tables and by their numbers.</summary>
    public JsonValue Added { get; } = new();

    /// <summary>New values of the player's own columns, and of those of his things.</summary>
    public JsonValue Changed { get; } = new();

    /// <summary>What a database has to change: new values under the names that they have in the player's data. Null takes a thing away.</summary>
    public JsonValue Stored { get; } = new();

    public bool IsEmpty => Removed.Members.Count + Added.Members.Count + Changed.Members.Count + Stored.Members.Count == 0;

    /// <summary>Tells the player. Do it before you answer what he has asked for: the answer says no more than that it is done.</summary>
    public void SendTo(BaseConn player)
    {
        Send(Msg.CHANGE_PROPERTY_REMOVE_SUB_DATA, Removed);
        Send(Msg.CHANGE_PROPERTY_ADD_SUB_DATA, Added);
        Send(Msg.CHANGE_PROPERTY, Changed);

        void Send(ushort id, JsonValue part)
        {
            if (part.Members.Count > 0)
                player.Send(id, part);
        }
    }
}
