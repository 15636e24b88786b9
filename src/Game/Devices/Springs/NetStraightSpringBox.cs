/*
 * Keeps only the height of the configured throw, for tanks and things alike.
 */
using Game.Combat;

namespace Game.Devices.Springs;

/// <summary>Throws everything straight up.</summary>
public sealed class NetStraightSpringBox : NetSpringBox
{
    /// <summary>
    /// UnitY zeroes X and Z; horMulti and verMulti are not applied.
    /// </summary>
    Vector3 Up => Config.GetSpringChangeVelocityByForwardVec(Object.Right) * Vector3.UnitY;

    public override Vector3 ThrowOf(NetTankBody tank) => Up;
    protected override Vector3 ThrowOf(Body thing) => Up;
}
