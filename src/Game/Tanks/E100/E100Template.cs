using Game.Combat.Effects;
using Game.Combat.Melee;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.E100;

/// <summary>The Castle, a keep on tracks: slow, and there is no way past it.</summary>
[Resource("0Tanks/E100")]
sealed class E100Template : TankTemplate<E100Model, E100Tank>
{
    /// <summary>In which a gun slides back and home again.</summary>
    const float Seconds = 0.9f;

    static readonly MuzzleFire Fire = new() { Size = 1.3f, Length = 2.1f, Petals = 6, Spread = new(60, 90), Smoke = 14, Drift = new(0, 45), Sparks = 10, Kick = 1.4f };

    protected override Vector3 Tower => new(1.56f, 1.02f, 1.62f);
    protected override Sound Engine => TankSounds.HeavyEngine;

    protected override BaseTurret Arm(SceneObject turret) => new E100Turret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        launchSound = GunSounds.Keep,
        baseFX = turret.Fires("gun", Fire, Seconds),
        moreBarrels = [turret.Barrel("gun 2", Fire, Seconds), turret.Barrel("gun 3", Fire, Seconds)],
        gap = 0.2f,
    };

    /// <summary>It rolls over whoever does not get out of its way.</summary>
    protected override void Finish(SceneObject tank) => tank.Add(new SceneObject("roller", layer: Layer.IgnoreRays)
    {
        new BoxCollider { Center = new(0, 0.3f, 0), Size = new(2, 0.5f, 3.5f), IsTrigger = true },
        new RollOverController { rollOverDamage = new() { damage = 250 } },
    });
}
