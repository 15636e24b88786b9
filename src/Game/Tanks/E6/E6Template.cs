using Game.Combat.Effects;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.E6;

/// <summary>The Pike hits from afar before anybody has seen it come.</summary>
[Resource("0Tanks/E6")]
sealed class E6Template : TankTemplate<E6Model, E6Tank>
{
    /// <summary>A needle, with two wings from the brake.</summary>
    static readonly MuzzleFire Fire = new() { Size = 0.95f, Length = 3.8f, Petals = 2, Spread = new(84, 90), Smoke = 7, Drift = new(0, 9), Sparks = 12, Kick = 1.3f };

    protected override Vector3 Tower => new(0.82f, 0.32f, 1.4f);
    protected override float TowerPlace => -0.14f;

    protected override BaseTurret Arm(SceneObject turret) => new E6Turret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        launchSound = GunSounds.Long,
        shotLight = Color.Hex(0xFFF0C8),
        shotBreadth = 0.8f,
        baseFX = turret.Fires("gun", Fire, seconds: 0.7f),
    };
}
