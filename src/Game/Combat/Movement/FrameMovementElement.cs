namespace Game.Combat.Movement;

/// <summary>A step of a tank, as its driver tells the others.</summary>
/// <param name="frame">By the driver's own clock.</param>
/// <param name="movetype">'0': it stands still. '1': the bytes are a <see cref="SnapShootMovement"/>.
/// '2': they are a <see cref="Data.Battles.PhysicMovement"/>.</param>
[Wire]
public partial record struct FrameMovementElement(int frame, char movetype, Payload bytes);
