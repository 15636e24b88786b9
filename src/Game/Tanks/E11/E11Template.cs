/*
 * Arms E11Model with an E11Turret and prepares the place for its drum. The number of shots is not
 * set here: BaseE11Cpnt enters it into the turret's cooldown when it is initialised.
 */
using Game.Combat.Effects;
using Game.Combat.Equipment;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.E11;

/// <summary>The Carousel fires four quick shots, and then has to be patient: who counts them knows when to attack.</summary>
[Resource("0Tanks/E11")]
sealed class E11Template : TankTemplate<E11Model, E11Tank>
{
    static readonly MuzzleFire Fire = new() { Size = 0.92f, Length = 2.5f, Petals = 5, Spread = new(60, 85), Smoke = 8, Kick = 0.8f };

    protected override Vector3 Tower => new(1.2f, 0.56f, 1.7f);
    protected override float TowerPlace => -0.22f;

    protected override BaseTurret Arm(SceneObject turret) => new E11Turret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        launchSound = GunSounds.Drum,
        shotLight = Color.Hex(0xC8FF5A),
        shotBreadth = 0.9f,
        baseFX = turret.Fires("gun", Fire, seconds: 0.45f),
    };

    /// <summary>
    /// BaseE11Cpnt turns its parent object, so with this root the shells drawn on "drum" ride round
    /// with it.
    /// </summary>
    protected override void Finish(SceneObject tank) => tank.Add(new TankCpntController { cpntRoot = tank.Part("drum") });
}
