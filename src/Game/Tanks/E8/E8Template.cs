using Game.Combat.Effects;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.E8;

/// <summary>The Folding Fan, quick and hard to dodge: one of its three shells always comes where one flees to.</summary>
[Resource("0Tanks/E8")]
sealed class E8Template : TankTemplate<E8Model, E8Tank>
{
    /// <summary>A bell full of small flames.</summary>
    static readonly MuzzleFire Fire = new() { Size = 0.95f, Length = 1.1f, Petals = 10, Spread = new(18, 42), Smoke = 8, Drift = new(5, 45), Kick = 0.6f };

    protected override Vector3 Tower => new(1.6f, 0.36f, 1.2f);
    protected override float TowerPlace => 0.22f;
    protected override Sound Engine => TankSounds.LightEngine;

    protected override BaseTurret Arm(SceneObject turret) => new E8Turret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        launchSound = GunSounds.Bell,
        shotLight = Color.Hex(0xFF7A5A),
        shotBreadth = 0.7f,
        baseFX = turret.Fires("gun", Fire, seconds: 0.3f),
    };
}
