using Game.Combat.Effects;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.E5;

/// <summary>The Coal Scuttle reaches whoever feels safe behind a wall.</summary>
[Resource("0Tanks/E5")]
sealed class E5Template : TankTemplate<E5Model, E5Tank>
{
    /// <summary>A cough of smoke that climbs after the shell.</summary>
    static readonly MuzzleFire Fire = new() { Size = 1.25f, Length = 1.1f, Petals = 7, Spread = new(30, 60), Smoke = 20, Drift = new(0, 40), Sparks = 4, Kick = 1.3f };

    protected override Vector3 Tower => new(1.16f, 0.44f, 1.1f);

    protected override BaseTurret Arm(SceneObject turret) => new E5Turret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        launchSound = GunSounds.Howitzer,
        baseFX = turret.Fires("gun", Fire, seconds: 0.7f),
    };
}
