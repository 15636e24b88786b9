/*
 * Aims by the box's own right, so neither a tank's course nor a thing's position changes the
 * direction.
 */
using Game.Combat;

namespace Game.Devices.Springs;

/// <summary>Throws everything to its own right.</summary>
public sealed class NetDirectSpringBox : NetSpringBox
{
    /// <summary>
    /// Only tanks are scaled by horMulti and verMulti.
    /// </summary>
    public override Vector3 ThrowOf(NetTankBody tank) => Config.GetSpringChangeVelocityByForwardVec(Object.Right) * new Vector3(horMulti, verMulti, horMulti);
    protected override Vector3 ThrowOf(Body thing) => Config.GetSpringChangeVelocityByForwardVec(Object.Right);
}
