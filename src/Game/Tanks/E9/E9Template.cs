using Game.Combat.Effects;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.E9;

/// <summary>The Doorstop lies in wait: hard to hurt from the front, and lost if somebody comes round it.</summary>
[Resource("0Tanks/E9")]
sealed class E9Template : TankTemplate<E9Model, E9Tank>
{
    /// <summary>Flat over the ground, with dust to both sides.</summary>
    static readonly MuzzleFire Fire = new() { Size = 1.15f, Length = 2.8f, Petals = 4, Spread = new(80, 90), Smoke = 12, Drift = new(20, 85), Kick = 1.5f };

    protected override Vector3 Tower => new(1.2f, 0.36f, 1.9f);

    protected override BaseTurret Arm(SceneObject turret) => new E9Turret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        launchSound = GunSounds.Hull,
        shotLight = Color.Hex(0xFF5030),
        shotBreadth = 1.35f,
        baseFX = turret.Fires("gun", Fire, seconds: 0.6f),
    };
}
