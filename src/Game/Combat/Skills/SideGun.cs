using Game.Combat.Turrets;

namespace Game.Combat.Skills;

/// <summary>A gun in the side of a hull. It points where it does: the whole tank has to aim.</summary>
/// <param name="Barrel">What is seen of it.</param>
/// <param name="Velocity">With which its shells leave, as seen from the tank. Asked at each shot: mortars throw farther where less pulls down.</param>
/// <param name="Shell">What it fires; what the turret does, unless given.</param>
public sealed record SideGun(Barrel Barrel, Func<Vector3> Velocity, ExplosionObjectType? Shell = null);
