/*
 * Puts the T3 together: Arm makes the laser turret with its two barrels and equips the mast with
 * all that its flight needs. MirrorThrow sends the mast off through T3ReflectPillarCtrl, which
 * plays the Mast clip at the start, switches on the glass and plays LookRound on arrival, and
 * switches the glass off when the mast turns back. Turret and skill share that one controller.
 */
using Game.Combat.FlyOuts;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.T3;

/// <summary>The Surveyor finds those who feel safe behind a wall.</summary>
[Resource("0Tanks/T3")]
sealed class T3Template : TankTemplate<T3Model, T3Tank>
{
    /// <summary>Seconds for which the mirror stands: long enough for the next shot, too.</summary>
    const float Standing = 7;

    /// <summary>The mirror opens in flight, and lifts the finder.</summary>
    static readonly Clip Mast = new Clip("mast")
        .Scale("mirror", [(0, Vector3.One), (0.4f, Vector3.One), (0.68f, new(5, 3.1f, 5)), (0.8f, new(4.5f, 3.4f, 4.5f))], Ease.Out)
        .Move("finder", [(0.4f, default), (0.68f, new(0, 1.32f, 0)), (0.8f, new(0, 1.22f, 0))], Ease.Out);

    /// <summary>
    /// Turns the same part that Mast lifts, but only turns it, so the height stays Mast's own. It
    /// ends where it began, looking ahead.
    /// </summary>
    static readonly Clip LookRound = new Clip("look round")
        .Turn("finder", [(0, default), (0.4f, new(0, 70, 0)), (0.8f, new(0, 70, 0)), (1.4f, new(0, -70, 0)), (1.9f, new(0, -70, 0)), (2.4f, default)]);

    protected override Vector3 Tower => new(1.2f, 0.6f, 1.24f);
    protected override float TowerPlace => -0.16f;

    protected override BaseTurret Arm(SceneObject turret)
    {
        var pillar = turret.Part("pillar");
        // The glass is what beams meet, the part "mirror" only what one sees, and their sizes must
        // agree. Drawn 0.1 m in radius and 0.5 m high, the mirror ends Mast at 4.5 and 3.4 times
        // that: 0.45 m and 1.7 m, which are T3Model's Radius and Height. The glass starts
        // inactive, as the mast is still on the tank.
        return new T3Turret
        {
            gunRoot = turret.Part("gun"),
            shellOriginRoot = turret.Part("gun muzzle"),
            moreBarrels = [new(turret.Part("gun 2"), turret.Part("gun 2 muzzle"))],
            Pillar = turret.Add(new T3ReflectPillarCtrl
            {
                systemOpenDuration = Standing,
                flyOutObject = pillar.Add(new TankFlyOutObject()),
                Mast = pillar.Add(new Folding
                {
                    Clip = Mast, Cues = [new(0, T3Sounds.Whoosh), new(0.45f, FoldSounds.Ratchet)], CuesBack = [new(0, T3Sounds.Whoosh)],
                }),
                Finder = pillar.Add(new ClipPlayer { Clips = [LookRound] }),
                Mirror = pillar.Add(new SceneObject("glass", at: new(0, T3Model.Height / 2, 0), layer: Layer.ShellBound, tag: "Reflector", active: false)
                {
                    new CapsuleCollider { Radius = T3Model.Radius, Height = T3Model.Height },
                    new PillarMirror(),
                }),
            }),
        };
    }

    /// <summary>
    /// Finds the controller that Arm added, so the turret has to be below the stand by now.
    /// </summary>
    protected override Skill[] Skills(SceneObject stand) => [new MirrorThrow { Pillar = stand.FindBelow<T3ReflectPillarCtrl>()! }];
}
