/*
 * Puts the Galleon together: a brass turret of its own inside an ArmadaTurret, the guillotine and
 * side guns as skills, and the paddle wheels. All parts are found by the names that
 * ArmadaTankModel gives them. Finish needs the turret from Arm, because TurretThief takes it as
 * its roof.
 */
using Game.Combat.Damages;
using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.ArmadaTank;

/// <summary>The Galleon: it takes the turrets off several tanks at once, and fights on with them.</summary>
[Resource("0Tanks/ArmadaTank")]
sealed class ArmadaTankTemplate : TankTemplate<ArmadaTankModel, ArmadaTank>
{
    /// <summary>Of the shells from its side, in metres per second.</summary>
    const float SideSpeed = 12;

    static readonly MuzzleFire Fire = new() { Size = 1, Length = 1.8f, Petals = 7, Spread = new(35, 65), Smoke = 12, Kick = 1.2f };
    static readonly MuzzleFire SideFire = new() { Size = 0.75f, Length = 1.6f, Petals = 5, Spread = new(30, 60), Smoke = 14, Drift = new(0, 40) };

    protected override Vector3 Tower => new(0.98f, 0.3f, 0.98f);
    protected override Sound Engine => TankSounds.HeavyEngine;

    protected override BaseTurret Arm(SceneObject turret)
    {
        // Both turrets share this one object, so a damage value set through either counts for
        // both.
        var damage = new DamageInfo();
        var own = turret.Part("brass turret").Add(new BaseTurret
        {
            gunRoot = turret.Part("gun"),
            shellOriginRoot = turret.Part("gun muzzle"),
            baseFX = turret.Fires("gun", Fire),
            shellDamage = damage,
            depressionDeg = 12,
        });
        return new ArmadaTurret { Own = own, turrets = [own], shellDamage = damage, launchSound = GunSounds.Bell };
    }

    protected override Skill[] Skills(SceneObject stand)
    {
        // The same Folding goes into the guillotine's Along and to PortSide; two separate ones
        // would break that link.
        var ports = ArmadaTankClips.Ports();
        var frame = stand.Add(ArmadaTankClips.Guillotine(ports));
        // Side shells get -12 m/s along X, to the left, where the ports are.
        return
        [
            new GuillotineLaunch { Frame = frame, missileOrigin = stand.Part("blade muzzle") },
            new PortSide
            {
                Guns = new()
                {
                    Ports = stand.Add(ports),
                    Guns = [.. Enumerable.Range(1, 3).Select(i => new SideGun(stand.Barrel($"gun port {i}", SideFire), static () => new(-SideSpeed, 0, 0)))],
                },
            },
        ];
    }

    protected override void Finish(SceneObject tank)
    {
        tank.Add(new TurretThief { Roof = tank.FindBelow<ArmadaTurret>()! });
        // It sits below the tank because it searches upwards for the body whose movement turns the
        // wheels.
        tank.Part("hull").Add(new ArmadaRotateAxis { axises = [tank.Part("left wheel"), tank.Part("right wheel")] });
    }
}
