using Game.Combat;
using Game.Devices.Wormholes;

namespace Game.Workshop.Things;

/// <summary>Swallows tanks, and lets them out of the other one.</summary>
public sealed class Construct_WormHole : ConstructObject_Paired<Construct_WormHole>
{
    /// <summary>Alone it swallows nobody.</summary>
    [TextKey] public override string? Question => another == null ? "wormhole_wants_end" : null;

    /// <summary>Whichever of the two comes last finds the other one there.</summary>
    public override void OnPutInScene()
    {
        base.OnPutInScene();
        if (SubNetObject?.Get<NetWormhole>() is { } hole && another?.SubNetObject?.Get<NetWormhole>() is { } other)
        {
            (hole.anotherHole, other.anotherHole) = (other, hole);
            hole.Spares = other.Spares = SparesGuard;
            hole.TakesGiants = other.TakesGiants = true; // it may be the only way to the exit
        }
    }

    /// <summary>No guard is lost because the other end hangs over nothing.</summary>
    bool SparesGuard(NetTankBody tank) => !tank.controledByPlayer && !(ElbowRoom.HasGround(Object.Position) && another is { } exit && ElbowRoom.HasGround(exit.Object.Position));
}
