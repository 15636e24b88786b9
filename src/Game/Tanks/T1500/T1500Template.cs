/*
 * Arms the van with two launch tubes and the cone on its roof. ConeLaunch plays Rise, sends the
 * missile shortly before that clip ends, and later plays Refill. Rise ends with the cone hidden
 * and Refill begins so, which covers the jump from -66 to -57 degrees and the swap of the flying
 * cone for an empty one.
 */
using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.T1500;

/// <summary>The Ice-Cream Van sweetens everybody's life, and makes it slow.</summary>
[Resource("0Tanks/T1500")]
sealed class T1500Template : TankTemplate<T1500Model, T1500Tank>
{
    /// <summary>The cap pops open, and the cone rears up behind the van, shivers, and is off.</summary>
    static readonly Clip Rise = new Clip("rise")
        .Turn("cap", [(0, default), (0.12f, new(-70, 0, 0))], Ease.Out)
        .Turn("cone", [(0, default), (0.08f, new(5, 0, 0)), (0.4f, new(-62, 0, 0)), (0.48f, new(-54, 0, 0)), (0.54f, new(-57, 0, 0)), (0.6f, new(-66, 0, 0))])
        .Scale("cone", [(0.48f, Vector3.One), (0.56f, new(1.12f, 1.12f, 0.84f)), (0.6f, new(0.94f, 0.94f, 1.14f))])
        .Show("cone", (0, true), (0.6f, false));

    /// <summary>An empty cone lies there again, and the scoops plop in.</summary>
    static readonly Clip Refill = new Clip("refill")
        .Show("cone", (0, false), (0.05f, true))
        .Turn("cone", [(0, new(-57, 0, 0)), (0.7f, new(-57, 0, 0)), (1, new(4, 0, 0)), (1.1f, default)])
        .Scale("cone", [(0, new(0.2f)), (0.05f, new(0.2f)), (0.2f, new(1.08f)), (0.28f, Vector3.One), (0.46f, Vector3.One), (0.52f, new(1.08f, 1.08f, 0.88f)), (0.6f, Vector3.One)])
        .Scale("scoops", [(0, new(0.01f)), (0.36f, new(0.01f)), (0.46f, new(1.25f, 1.25f, 0.8f)), (0.54f, new(0.92f, 0.92f, 1.1f)), (0.62f, Vector3.One)])
        .Turn("cap", [(0, new(-70, 0, 0)), (0.95f, new(-70, 0, 0)), (1.1f, default)]);

    /// <summary>
    /// Both tubes overshoot to -17 degrees and settle at -14. Their keys are the same, so they move
    /// as one.
    /// </summary>
    static readonly Clip TipUp = new Clip("tip up")
        .Turn("left tube", [(0, default), (0.18f, new(-17, 0, 0)), (0.25f, new(-14, 0, 0))])
        .Turn("right tube", [(0, default), (0.18f, new(-17, 0, 0)), (0.25f, new(-14, 0, 0))]);

    /// <summary>Nothing but smoke.</summary>
    static readonly MuzzleFire Smoke = new() { Size = 0.9f, Length = 0, Petals = 0, Smoke = 16, Drift = new(20, 90), Sparks = 0 };

    protected override Vector3 Tower => new(1.5f, 0.42f, 1.36f);
    protected override float TowerPlace => -0.06f;

    /// <summary>
    /// The left tube gives the turret its gun root and shell origin, and also comes first in
    /// Missiles, before the right one.
    /// </summary>
    protected override BaseTurret Arm(SceneObject turret) => new T1500Turret
    {
        gunRoot = turret.Part("left tube"),
        shellOriginRoot = turret.Part("left tube muzzle"),
        Missiles = [turret.Barrel("left tube", Smoke, kicks: false), turret.Barrel("right tube", Smoke, kicks: false)],
        Tubes = turret.Add(new Folding { Clip = TipUp, Cues = [new(0, FoldSounds.Clack)], CuesBack = [new(0.1f, FoldSounds.Clack)] }),
    };

    /// <summary>
    /// ConeLaunch must stay first, because T1500Tank casts Skills[0] to it. Cue times are tied to
    /// the clips' keys: the bump at 0.58 comes just before the cone vanishes at 0.6, the plop at
    /// 0.4 while the scoops swell, and the clack at 1.05 as the cap closes.
    /// </summary>
    protected override Skill[] Skills(SceneObject stand) => [new ConeLaunch
    {
        // This mark sits in the cone that Rise turns, so the missile starts from where the reared
        // cone points, not from the roof.
        iceCreamMissileOrigion = stand.Part("cone muzzle"),
        Cone = stand.Add(new Folding
        {
            Clip = Rise,
            ClipBack = Refill,
            Cues = [new(0, T1500Sounds.Tune), new(0.05f, FoldSounds.Clack), new(0.58f, Bump: 1.2f)],
            CuesBack = [new(0.4f, T1500Sounds.Plop, Bump: 0.6f), new(1.05f, FoldSounds.Clack)],
        }),
    }];
}
