using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.T100;

/// <summary>The Battleship: as a tank it closes in; as a ship it rules over all that is far away, and waits for those who get near.</summary>
[Resource("0Tanks/T100")]
sealed class T100Template : TankTemplate<T100Model, T100Tank>
{
    static readonly MuzzleFire Fire = new() { Size = 0.85f, Length = 2, Petals = 5, Spread = new(40, 70), Smoke = 6 };

    static readonly MuzzleFire BigFire = new()
    {
        Size = 1.3f,
        Length = 2.6f,
        Petals = 7,
        Spread = new(50, 85),
        Smoke = 16,
        Drift = new(0, 40),
        Sparks = 12,
        Kick = 1.5f,
    };

    /// <summary>In which a big gun slides back and home again.</summary>
    const float Recoil = 0.9f;

    protected override Vector3 Tower => new(1.1f, 0.42f, 1.06f);
    protected override Sound Engine => TankSounds.HeavyEngine;

    protected override BaseTurret Arm(SceneObject turret)
    {
        var hull = turret.FindAbove<Combat.RunningGear.DamperBody>()!.Object;
        return new T100Turret
        {
            gunRoot = hull.Part("gun"),
            shellOriginRoot = hull.Part("gun muzzle"),
            launchSound = GunSounds.Twin,
            baseFX = hull.Fires("gun", Fire),
            moreBarrels = [hull.Barrel("gun 2", Fire)],
            gap = 0.4f,
            BigGuns = [BigGun("gun middle"), BigGun("gun left"), BigGun("gun right")],
        };

        Barrel BigGun(string name)
        {
            turret.Part(name).Add(new T100Gun());
            return turret.Barrel(name, BigFire, Recoil);
        }
    }

    protected override Skill[] Skills(SceneObject stand) => [new Battleship
    {
        Turret = stand.FindBelow<T100Turret>()!,
        Folding = stand.Add(Unfolding.Make()),
    }];
}
