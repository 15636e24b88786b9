using Game.Combat;
using Game.Devices.Detectors;

namespace Game.Devices.Wormholes;

/// <summary>Swallows tanks and spits them out of another one. Back goes only who drives into that again. Giants don't fit.</summary>
public partial class NetWormhole : NetTankEnterDetector, ITwin
{
    /// <summary>Metres: how much room a tank needs around its middle, and how far aside it comes out if somebody still stands there.</summary>
    const float Room = 1.25f, Aside = 2.8f;

    /// <summary>What may be in its way.</summary>
    static readonly Layers Obstacles = [Layer.Default, Layer.Bound, Layer.Tank, Layer.TankBig];

    public NetWormhole() => disableAfterEnter = false;

    public NetWormhole? anotherHole { get; set; }

    /// <summary>What swirls in it.</summary>
    public WormHoleFX? Swirl { get; init; }

    /// <summary>What draws tanks into it, if anything does.</summary>
    ConveyorCenter? Whirl => field ??= Object.Find<ConveyorCenter>();

    public override bool CheckTankCanTrigger(NetTankBody tank) => !tank.IsGiant;

    protected override void OnTankEnter(NetTankBody tank)
    {
        if (anotherHole.Alive() is not { } exit)
            return;
        exit.CountInside(tank);
        exit.Release(tank);
        Tell(null);
        exit.Tell(tank);
    }

    /// <summary>Whoever plays alone is no client, but wants to see it, too.</summary>
    void Tell(NetTankBody? guest)
    {
        RpcSwallow(guest);
        if (!Network.IsClient)
            OnRpcSwallow(guest);
    }

    /// <summary>Server: lets out who has come from the other one.</summary>
    protected virtual void Release(NetTankBody tank)
    {
        Whirl?.Spare(tank);
        tank.ChangePosition(FindRoom(tank));
    }

    /// <param name="guest">Who comes out of it, if anybody: it does not draw him back at once.</param>
    [ClientCall] public partial void RpcSwallow(NetTankBody? guest);
    void OnRpcSwallow(NetTankBody? guest)
    {
        enterSound?.PlayAt(Object.Position);
        Swirl?.StartFX();
        if (guest == null)
            return;
        Whirl?.Spare(guest);
        if (guest == BaseCampObject.localCampObject)
            Steering.LetGo(); // the way by which he drove in may lead over an edge here
    }

    /// <summary>Its own place or, if somebody still stands there, the first free one beside it.</summary>
    Vector3 FindRoom(NetTankBody tank)
    {
        var here = Object.Position;
        if (IsFree(here, tank))
            return here;
        foreach (var turn in new[] { 90, -90, 45, -45, 0, 135, -135, 180 })
            if (here + Vector3.Transform(Object.Forward, Space.Turn(0, turn)) * Aside is var place && IsFree(place, tank) && HasGround(place))
                return place;
        return here;
    }

    static bool IsFree(Vector3 place, NetTankBody tank)
    {
        using var _ = VListPool<Collider>.Rent(out var near);
        World.FindInSphere(place + new Vector3(0, Room + 0.1f, 0), Room, near, Obstacles, triggers: false);
        return near.TrueForAll(part => part.Body == tank.RigidBody);
    }

    static bool HasGround(Vector3 place) => World.Ray(place + Vector3.UnitY, -Vector3.UnitY, out var hit, Layer.Default, 1.5f, triggers: false) && hit.Normal.Y > 0.9f;

    void ITwin.Meet(int team, SceneObject twin) => anotherHole = twin.Get<NetWormhole>();
}
