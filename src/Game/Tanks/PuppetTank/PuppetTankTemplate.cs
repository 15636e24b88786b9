/*
 * Puts the Puppeteer together from its model: the clips move parts by name, Arm adds the
 * components that play them and steer the puppet, and Skills hands those components to the two
 * skills. The names are the ones that PuppetTankModel gives its parts, so a part renamed there
 * must be renamed here, in clips as in lookups. Skills looks for what Arm has added, so Arm has to
 * come first.
 */
using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.PuppetTank;

/// <summary>The Puppeteer: whoever hangs on its strings dances as it drives, and shoots his friends.</summary>
[Resource("0Tanks/PuppetTank")]
sealed class PuppetTankTemplate : TankTemplate<PuppetTankModel, PuppetTank>
{
    static readonly MuzzleFire Fire = new() { Size = 1, Length = 1.5f, Petals = 6, Spread = new(30, 60), Smoke = 12, Sparks = 8 };

    /// <summary>It kicks, is free, and turns over twice, while the cross rises until a tank has room below it.</summary>
    static readonly Clip Flip = new Clip("flip")
        .Turn("flip", [(0, default), (0.12f, new(-18, 0, 0)), (1.08f, new(732, 0, 0)), (1.2f, new(720, 0, 0))])
        .Scale("flip", [(0, Vector3.One), (0.12f, new(1.1f, 0.78f, 1.1f)), (0.26f, new(0.9f, 1.2f, 0.9f)), (1, Vector3.One), (1.1f, new(1.15f, 0.8f, 1.15f)), (1.2f, Vector3.One)])
        .Turn("leg 0", [(0, default), (0.1f, new(-80, 0, 0)), (0.2f, new(35, 0, 0)), (0.32f, new(-80, 0, 0)), (0.5f, new(-50, 0, -25)), (1.1f, default)])
        .Turn("leg 1", [(0, default), (0.1f, new(35, 0, 0)), (0.2f, new(-80, 0, 0)), (0.32f, new(35, 0, 0)), (0.5f, new(-50, 0, 25)), (1.1f, default)])
        .Move("control", [(0, default), (0.12f, new(0, -0.08f, 0)), (0.6f, new(0, 0.8f, 0)), (1.2f, new(0, 0.62f, 0.24f))])
        .Turn("control", [(0, default), (0.3f, new(-14, 0, 9)), (0.6f, new(10, 0, -9)), (0.9f, new(-5, 0, 4)), (1.2f, default)])
        .Scale("control", [(0.2f, Vector3.One), (1.2f, new(1.25f, 1.25f, 1.25f))]);

    /// <summary>From foot to foot, with its arms in the air.</summary>
    static readonly Clip Dance = new Clip("dance") { IsEndless = true }
        .Move("jester", [(0, default), (0.1f, new(0.05f, -0.02f, 0)), (0.25f, new(0.1f, 0.2f, 0)), (0.4f, default), (0.5f, new(-0.05f, -0.02f, 0)), (0.65f, new(-0.1f, 0.2f, 0)), (0.8f, default)])
        .Turn("jester", [(0, default), (0.25f, new(0, 34, -14)), (0.4f, default), (0.65f, new(0, -34, 14)), (0.8f, default)])
        .Turn("arm 0", [(0, default), (0.2f, new(0, 0, -70)), (0.4f, new(0, 0, 20)), (0.6f, new(0, 0, -45)), (0.8f, default)])
        .Turn("arm 1", [(0, default), (0.2f, new(0, 0, 45)), (0.4f, new(0, 0, -20)), (0.6f, new(0, 0, 70)), (0.8f, default)])
        .Turn("leg 0", [(0, default), (0.25f, new(-70, 0, 0)), (0.4f, default), (0.8f, default)])
        .Turn("leg 1", [(0, default), (0.4f, default), (0.65f, new(-70, 0, 0)), (0.8f, default)]);

    /// <summary>The lid flies up, and the missiles look out.</summary>
    static readonly Clip Open = new Clip("box")
        .Turn("lid", [(0, default), (0.06f, new(4, 0, 0)), (0.28f, new(-128, 0, 0)), (0.38f, new(-108, 0, 0)), (0.5f, new(-114, 0, 0))], Ease.Out)
        .Move("rack", [(0.1f, default), (0.38f, new(0, 0.24f, 0)), (0.5f, new(0, 0.2f, 0))], Ease.Out);

    protected override Vector3 Tower => new(1.14f, 0.6f, 1.2f);
    protected override float TowerPlace => 0.08f;

    protected override BaseTurret Arm(SceneObject turret)
    {
        // The controller takes the parent of this part, "mount", as the home to which it flies
        // back, so it must sit on "puppet" itself. On "flip" it would leave the cross and the
        // strings behind.
        var puppet = turret.Part("puppet");
        // The controller flies for Flip.Length, out and back, so the last keys at 1.2 s also set
        // the pace of a throw: 12 m in 1.2 s. The turn ends at 720 degrees, two whole turns, which
        // leaves the jester upright.
        var flip = puppet.Add(new Folding { Clip = Flip, Cues = [new(0, PuppetTankSounds.Jingle)], CuesBack = [new(0.2f, PuppetTankSounds.Jingle)] });
        // The order of Ropes matters: when the puppet takes a victim, ropes 0 and 1 are tied to
        // the front corners of his hull and 2 and 3 to the rear, the even ones on the left, just
        // as the model places the tips on the cross.
        puppet.Add(new PuppetTankPuppetController
        {
            Flip = flip,
            Dance = puppet.Part("jester").Add(new ClipPlayer { Clips = [Dance] }),
            Cross = puppet.Part("control"),
            Ropes = [.. Enumerable.Range(0, PuppetTankModel.Strings).Select(i => puppet.Part($"string {i}").Add(new PuppetRope { Limb = puppet.Part($"limb {i}") }))],
        });
        // Sits on the turret itself, because Skills gets it from there as the Box of the missiles.
        // Its last keys are at 0.5 s, which leaves 1.5 - 0.5 = 1 s before the lid starts to close;
        // a clip longer than 1.5 s would make that wait negative.
        turret.Add(new Folding
        {
            Clip = Open,
            Along = [flip],
            Cues = [new(0, FoldSounds.Ratchet), new(0.28f, FoldSounds.Clack, Bump: 0.4f)],
            CuesBack = [new(0.4f, FoldSounds.Clack)],
        });
        return new PuppetTankTurret
        {
            gunRoot = turret.Part("gun"),
            shellOriginRoot = turret.Part("gun muzzle"),
            launchSound = WeaponSounds.LightCannon,
            baseFX = turret.Fires("gun", Fire),
        };
    }

    /// <summary>
    /// Everything is looked up once, while the puppet still hangs below the turret; the skill keeps
    /// its reference when the puppet flies off.
    /// </summary>
    protected override Skill[] Skills(SceneObject stand)
    {
        var turret = stand.Part("turret");
        // Missile 0 is the left one, at x = -0.16 in the rack. Both missiles leave along the
        // forward of its origin, so swapping the two origins also changes which one aims.
        return
        [
            new PuppetThrow { Puppet = turret.FindBelow<PuppetTankPuppetController>()! },
            new PuppetTankMissileController
            {
                Box = turret.Get<Folding>(),
                leftMissileOrigin = turret.Part("missile 0 origin"),
                rightMissileOrigin = turret.Part("missile 1 origin"),
                Missiles = [turret.Part("missile 0"), turret.Part("missile 1")],
            },
        ];
    }
}
