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

    protected override void OnTankEnter(NetTankBody tank)
    {
        if (anotherHole.Alive() is not { } exit)
            return;
        exit.CountInside(tank);
        exit.Release(tank);
        RpcSwallow();
        exit.RpcSwallow();
    }

    /// <summary>Server: lets out who has come from the other one.</summary>
    protected virtual void Release(NetTankBody tank) => tank.ChangePosition(Object.Position);

    [ClientCall] public partial void RpcSwallow();
    void OnRpcSwallow()
    {
        enterSound?.PlayAt(Object.Position);
        Swirl?.StartFX();
    }

    void ITwin.Meet(int team, SceneObject twin) => anotherHole = twin.Get<NetWormhole>();
}
