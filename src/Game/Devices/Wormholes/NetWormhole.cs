using Game.Combat;
using Game.Devices.Detectors;

namespace Game.Devices.Wormholes;

/// <summary>Swallows tanks and spits them out of another one. Back goes only who drives into that again.</summary>
public partial class NetWormhole : NetTankEnterDetector, ITwin
{
    public NetWormhole() => disableAfterEnter = false;

    public NetWormhole? anotherHole { get; set; }

    /// <summary>What swirls in it.</summary>
    public WormHoleFX? Swirl { get; init; }

    /// <summary>What draws tanks into it, if anything does.</summary>
    ConveyorCenter? Whirl => field ??= Object.Find<ConveyorCenter>();

    /// <summary>Where there is another way, giants drive over it.</summary>
    public bool TakesGiants { get; set; }

    /// <summary>Whom it leaves alone though he would fit in. Nobody, unless given.</summary>
    public Predicate<NetTankBody>? Spares { get; set; }

    public override bool CheckTankCanTrigger(NetTankBody tank) => (TakesGiants || !tank.IsGiant) && Spares?.Invoke(tank) != true;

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
        tank.ChangePosition(ElbowRoom.At(Object.Position, Object.Forward, tank));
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

    void ITwin.Meet(int team, SceneObject twin) => anotherHole = twin.Get<NetWormhole>();
}
