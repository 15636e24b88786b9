using Game.Combat.FlyOuts;
using Game.Combat.Frames;
using Game.Combat.Skills;

namespace Game.Tanks.TigerTank;

/// <summary>
/// The Tiger lays one hoop around itself, and throws the other to where its driver points. Its order says where the one lies, and the way to the other.
/// </summary>
public sealed class HoopThrow : Skill<Aimed>
{
    /// <summary>How far a hoop flies, and how far the tank may have driven on since its driver pressed the key, in metres.</summary>
    const float Reach = 60, Drift = 3;

    public required TigerTankTurret Gun { get; init; }
    public required QuantanTransSysCtrl Hoops { get; init; }

    protected override int DueFrame => NetFrame.CurrentFrame;

    protected override bool GoesOn => Hoops.Far.CtrlState != TankFlyOutCtrl.State.Idle;

    protected override Aimed Aim(Vector2 touch) => Tank.PointAt(touch) with { from = Tank.Object.Position };

    protected override bool Allows(ref Aimed order)
    {
        if (Vector3.Distance(order.from, Tank.Object.Position) > Drift)
            order.from = Tank.Object.Position;
        return Tank.turret == Gun && order.way.Length() < Reach;
    }

    protected override void Do(in Aimed order) => Hoops.StartQuantanTransportSystem(order.from + order.way, order.from);
}
