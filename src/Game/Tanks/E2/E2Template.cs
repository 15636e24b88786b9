using Game.Combat.Effects;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.E2;

/// <summary>The Twin has two small guns: whoever moves on after the first shot runs into the second.</summary>
[Resource("0Tanks/E2")]
sealed class E2Template : TankTemplate<E2Model, E2Tank>
{
    static readonly MuzzleFire Fire = new() { Size = 0.78f, Length = 1.7f, Petals = 4, Smoke = 6, Kick = 0.6f };

    protected override Vector3 Tower => new(1.4f, 0.38f, 0.76f);

    protected override BaseTurret Arm(SceneObject turret) => new E2Turret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        launchSound = GunSounds.Twin,
        shotLight = Color.Hex(0xFFE25A),
        shotBreadth = 0.75f,
        baseFX = turret.Fires("gun", Fire, seconds: 0.3f),
        moreBarrels = [turret.Barrel("gun 2", Fire, seconds: 0.3f)],
        gap = 0.4f,
    };
}
