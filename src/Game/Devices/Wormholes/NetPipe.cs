using Game.Combat;

namespace Game.Devices.Wormholes;

/// <summary>A pipe that swallows who drives into it, and spits him out of another one. It opens ahead.</summary>
public sealed class NetPipe : NetWormhole
{
    /// <summary>Metres per second.</summary>
    const float Ahead = 8, Up = 14;

    /// <summary>Who only drives past turns his side to it.</summary>
    public override bool CheckTankCanTrigger(NetTankBody tank) => base.CheckTankCanTrigger(tank) && Math.Abs(Vector3.Dot(tank.Object.Forward, Object.Forward)) > 0.7f;

    protected override void Release(NetTankBody tank)
    {
        base.Release(tank);
        tank.AddAbsoluteVelocity(Object.Forward * Ahead + Vector3.UnitY * Up);
    }
}
