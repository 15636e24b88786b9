using Game.Combat.FlyOuts;
using Game.Combat.Skills;

namespace Game.Tanks.T3;

/// <summary>The Surveyor's mast flies to where its driver points, and stands there as a mirror: so its beams go round corners.</summary>
public sealed class MirrorThrow : Skill<Place>
{
    /// <summary>Metres from the tank beyond which no beam reaches a mirror.</summary>
    const float BeamReach = 200;

    public required T3ReflectPillarCtrl Pillar { get; init; }

    protected override bool GoesOn => Pillar.CtrlState != TankFlyOutCtrl.State.Idle;

    protected override Place Aim(Vector2 touch) => Tank.PlaceAt(touch);

    protected override bool Allows(ref Place order) => Vector3.Distance(order.at, Tank.Object.Position) < BeamReach;

    protected override void Do(in Place order) => Pillar.OpenFlyOutSystem(order.at);
}
