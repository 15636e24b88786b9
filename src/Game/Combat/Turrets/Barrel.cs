using Game.Presentation.Effects;

namespace Game.Combat.Turrets;

/// <summary>A barrel of a turret.</summary>
/// <param name="Root">What it turns on; its forward is where it fires.</param>
/// <param name="Muzzle">Projectiles begin here, and fly along its forward.</param>
/// <param name="Fire">What is seen and heard when it fires.</param>
public sealed record Barrel(SceneObject Root, SceneObject Muzzle, BaseFX? Fire = null);
