using Game.Combat;

namespace Game.Devices.Springs;

/// <summary>Throws a tank to where it looks, whichever way it rolls.</summary>
public sealed class NetObjDirSpringBox : NetSpringBox
{
    protected override void Throw(NetTankBody tank) => tank.AddVelocity();
    public override Vector3 ThrowOf(NetTankBody tank) => Config.GetSpringChangeVelocityByForwardVec(tank.SpringJumpForward);
}
