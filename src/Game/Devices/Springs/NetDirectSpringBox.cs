using Game.Combat;

namespace Game.Devices.Springs;

/// <summary>Throws everything to its own right.</summary>
public sealed class NetDirectSpringBox : NetSpringBox
{
    protected override void Throw(NetTankBody tank) => tank.AddAbsoluteVelocity(Config.GetSpringChangeVelocityByForwardVec(Object.Right) * new Vector3(horMulti, verMulti, horMulti));
    protected override Vector3 ThrowOf(Body thing) => Config.GetSpringChangeVelocityByForwardVec(Object.Right);
}
