using Game.Data.Battles;

namespace Game.Combat;

/// <summary>
/// What fights on a side. It knows its enemies, who drives it, and how it has done so far. The server sets its properties before it
/// is spawned, and all clients see them.
/// </summary>
public abstract partial class BaseCampObject : BeManageredNetBehaviour
{
    /// <summary>0 is no team: everybody's enemy.</summary>
    [Sync] public partial int teamID { get; set; }

    /// <summary>The name above it.</summary>
    [Sync] public partial string nickName { get; set; } = "";

    /// <summary>Set <see cref="Score"/> instead, which the player's report follows.</summary>
    [Sync] public partial int score { get; set; }

    /// <summary>Whether it belongs to a player, and not to the computer.</summary>
    [Sync] public partial bool controledByPlayer { get; set; } = true;

    /// <summary>The player's place in the room.</summary>
    [Sync] public partial int seatID { get; set; }

    /// <summary>What it has been fitted with.</summary>
    [Sync] public partial TankBattleData tankBattleData { get; set; }

    /// <summary>Its own team may shoot at it, and it at them.</summary>
    public bool forceIndieObject { get; set; }

    /// <summary>Server and owner have changed places: whoever drove it before only looks on.</summary>
    public bool lostLocalControl { get; set; }

    /// <summary>How good the computer is that drives it.</summary>
    public int aiLevel { get; set; }

    /// <summary>Whether this process drives it, unless somebody takes that away.</summary>
    public bool IsRealHolderObject => IsLocalPlayer || Network.IsServer && Net.Owner == null;

    /// <summary>Whether this process drives it now, and tells the others where it is.</summary>
    public bool IsHeldObject => IsRealHolderObject ^ lostLocalControl;

    public override int ExecuteWeight() => 10;

    /// <summary>Whether the two may hurt each other. Who does not exist is an enemy.</summary>
    public bool IsHostile(BaseCampObject? o) => o == null || forceIndieObject || o.forceIndieObject || IsHostile(o.teamID) && !AreFriends(o);

    public bool IsHostile(int teamID) => this.teamID == 0 || teamID == 0 || this.teamID != teamID;

    /// <summary>Whether they are on different sides, even if others may be hurt too.</summary>
    public bool IsRealHostile(BaseCampObject? o) => o == null || IsHostile(o.teamID) && !AreFriends(o);

    /// <summary>Whether they are on the same side, as everybody is with himself.</summary>
    public bool IsAlly(BaseCampObject o) => o == this || !IsHostile(o.teamID) || AreFriends(o);

    /// <summary>Whether it is on somebody's side though neither has a team: a player who fights alone has none, and may still have company.</summary>
    protected virtual bool IsFriendOf(BaseCampObject other) => false;

    bool AreFriends(BaseCampObject other) => IsFriendOf(other) || other.IsFriendOf(this);
}
