/*
 * Puts the T31 together: Arm fits the launcher with its clip and smoke, Skills hangs the large
 * globe on the hull and hands it to a T31SphereShield, and Finish adds the mark for the missiles.
 * The skill takes the globe off the tank, opens it over a place, and hangs it back. Radius goes to
 * both the look and the collider, so that the glass that is seen is also the glass that stops
 * shells.
 */
using Game.Combat.Driving;
using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.E3;
using Game.Tanks.Kit;

namespace Game.Tanks.T31;

/// <summary>The Snow Globe saves a friend at the other end of the field, and shoots over everything that is in between.</summary>
[Resource("0Tanks/T31")]
sealed class T31Template : TankTemplate<T31Model, T31Tank>
{
    /// <summary>Of the globe that it puts over somebody, in metres.</summary>
    const float Radius = 3;

    /// <summary>It tips its hat, and the glass is off.</summary>
    static readonly Clip Tip = new Clip("tip")
        .Move("cap", [(0, default), (0.15f, new(0, 0.2f, 0)), (0.3f, new(0.07f, 0.12f, 0)), (0.4f, new(0.06f, 0.09f, 0))])
        .Turn("cap", [(0.1f, default), (0.3f, new(0, 0, -62)), (0.4f, new(0, 0, -50))])
        .Scale("glass", [(0, Vector3.One), (0.1f, new(1.12f, 0.86f, 1.12f)), (0.28f, new(0.9f, 1.25f, 0.9f)), (0.4f, Vector3.One)]);

    static readonly MuzzleFire Fire = new() { Size = 1.1f, Length = 0, Petals = 0, Smoke = 24, Drift = new(75, 140), Sparks = 0 };

    protected override Vector3 Tower => new(1.2f, 0.5f, 1.3f);

    /// <summary>
    /// The player comes first, because the turret needs it for its aniController. The clip is that
    /// of the E3, so a change to it there moves this launcher, too.
    /// </summary>
    protected override BaseTurret Arm(SceneObject turret)
    {
        turret.Add(new ClipPlayer { Clips = [E3Template.Raise] }.As(out var player));
        return new T31Turret
        {
            gunRoot = turret.Part("launcher"),
            shellOriginRoot = turret.Part("launcher muzzle"),
            baseFX = turret.Fires("launcher", Fire, kicks: false),
            aniController = new(player),
        };
    }

    /// <summary>
    /// The look is both a child of the globe and its shieldMesh: Swell shows it at once, while the
    /// globe stops shells only from Open on, 0.4 seconds later. The shield reads the radius of the
    /// sphere once and keeps it, so a later change to the sphere would not reach it.
    /// </summary>
    protected override Skill[] Skills(SceneObject stand)
    {
        var look = GlobeLook.Stand(Radius);
        stand.Part("hull").Add(new SceneObject("globe", layer: Layer.IgnoreRays)
        {
            new SphereCollider { Radius = Radius, IsTrigger = true },
            new SoundSource { Sound = T31Sounds.Ping }.As(out var ping),
            look,
            new T31SphereShieldCollider { shieldMesh = look, reflectSound = ping }.As(out var globe),
        });
        // Made before the folding of the cap, which names it in Along.
        var launcher = new Folding { Clip = E3Template.Raise, Cues = [new(0, FoldSounds.Ratchet)], CuesBack = [new(0, FoldSounds.Ratchet)] };
        var cap = stand.Add(new Folding
        {
            Clip = Tip,
            Along = [launcher],
            Cues = [new(0, FoldSounds.Clack), new(0.1f, T31Sounds.Swell)],
            CuesBack = [new(0.3f, FoldSounds.Clack)],
        });
        stand.Add(launcher); // only the garage shows it with the cap
        return [new T31SphereShield { Globe = globe, Folding = cap }];
    }

    /// <summary>
    /// The mark is added to the tank first, since LandingMark requires its controller when it is
    /// made.
    /// </summary>
    protected override void Finish(SceneObject tank) => tank.Add(new LandingMark { Mark = tank.Add(MarkController.Make()).Get<MarkController>() });
}
