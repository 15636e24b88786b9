using Game.Combat.Effects;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.E10;

/// <summary>The Sledgehammer: it holds a place, and lets nobody forget a hit.</summary>
[Resource("0Tanks/E10")]
sealed class E10Template : TankTemplate<E10Model, E10Tank>
{
    /// <summary>A short thick flame, and a wall of it to both sides.</summary>
    static readonly MuzzleFire Fire = new() { Size = 1.45f, Length = 1.9f, Petals = 8, Spread = new(76, 92), Smoke = 18, Drift = new(0, 60), Sparks = 14, Kick = 1.7f };

    protected override Vector3 Tower => new(1.2f, 0.46f, 1.3f);
    protected override float TowerPlace => -0.05f;
    protected override Sound Engine => TankSounds.HeavyEngine;

    protected override BaseTurret Arm(SceneObject turret) => new E10Turret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        launchSound = WeaponSounds.HeavyCannon,
        shotBreadth = 1.2f,
        baseFX = turret.Fires("gun", Fire, seconds: 0.8f),
    };
}
