using Game.Combat;

namespace Game.Devices.Springs;

/// <summary>Throws everything straight up.</summary>
public sealed class NetStraightSpringBox : NetSpringBox
{
    Vector3 Up => Config.GetSpringChangeVelocityByForwardVec(Object.Right) * Vector3.UnitY;

    protected override void Throw(NetTankBody tank) => tank.AddAbsoluteVelocity(Up);
    protected override Vector3 ThrowOf(Body thing) => Up;
}
