/*
 * Joins E1Model to the plain NetTankBody and BaseTurret, with no tank or turret type of its own.
 * Arm fetches "gun" and "gun muzzle" by name, so the model must provide both.
 */
using Game.Combat;
using Game.Combat.Effects;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.E1;

/// <summary>Pip, everybody's first tank: no weakness, and an honest gun.</summary>
[Resource("0Tanks/E1")]
sealed class E1Template : TankTemplate<E1Model, NetTankBody>
{
    protected override Vector3 Tower => new(0.96f, 0.42f, 0.96f);

    protected override BaseTurret Arm(SceneObject turret) => new()
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        launchSound = WeaponSounds.LightCannon,
        baseFX = turret.Fires("gun", new MuzzleFire()),
    };
}
