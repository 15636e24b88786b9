/*
 * Assembles the T34 from T34Model and T34Tank: Arm makes the gun, Skills the module skill and the
 * fuel skill, and Finish adds the controller that has the turret's module mark as its root.
 */
using Game.Combat.Effects;
using Game.Combat.Equipment;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.T34;

/// <summary>The Backpacker has everything with him that he could need, and hurries.</summary>
[Resource("0Tanks/T34")]
sealed class T34Template : TankTemplate<T34Model, T34Tank>
{
    static readonly MuzzleFire Fire = new() { Length = 2.4f, Petals = 5, Spread = new(55, 80) };

    protected override Vector3 Tower => new(1.06f, 0.46f, 1.06f);

    protected override BaseTurret Arm(SceneObject turret) => new T34Turret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        launchSound = GunSounds.Bell,
        baseFX = turret.Fires("gun", Fire),
    };

    /// <summary>
    /// The turret that Arm returns has to be on the stand by now, or ModuleSkill gets no gun.
    /// </summary>
    protected override Skill[] Skills(SceneObject stand) =>
    [
        new ModuleSkill { Gun = stand.FindBelow<T34Turret>()! },
        new FuelTanks { fuelTanks = [stand.Part("fuel 0"), stand.Part("fuel 1"), stand.Part("fuel 2")] },
    ];

    protected override void Finish(SceneObject tank) => tank.Add(new TankCpntController { cpntRoot = tank.Part("module") });
}
