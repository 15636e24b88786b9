/*
 * Puts the Ostrich together from the named parts that T1501Model draws. Arm makes the turret with
 * its beak, and Skills finds that turret again below the stand and gives it to a Sling, with the
 * neck, the creak and the throwing arm. The clips move parts by name: Throw and Inflate are the
 * two ways of one Folding, and Stretch runs on a second one along with it. Part names here must
 * therefore match those of the model.
 */
using Game.Combat.Effects;
using Game.Combat.Equipment;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.T1501;

/// <summary>The Ostrich leaves its head behind, and throws a ball past it.</summary>
[Resource("0Tanks/T1501")]
sealed class T1501Template : TankTemplate<T1501Model, T1501Tank>
{
    /// <summary>How far its strip makes room for the head when that is ahead, in metres.</summary>
    const float HeadRoom = 0.4f;

    /// <summary>The arm draws back, and the ball leaves it after 0.43 seconds.</summary>
    static readonly Clip Throw = new Clip("throw")
        .Turn("arm", [(0, default), (0.2f, new(-5, 0, 0)), (0.33f, new(-6, 0, 0)), (0.43f, new(94, 0, 0)), (0.5f, new(103, 0, 0)), (0.6f, new(88, 0, 0)), (0.68f, new(92, 0, 0)), (1, default)])
        .Scale("ball", [(0, Vector3.One), (0.28f, new(1.12f, 0.8f, 1.12f)), (0.33f, new(1.12f, 0.8f, 1.12f)), (0.41f, new(0.86f, 1.2f, 0.86f))])
        .Show("ball", (0, true), (0.43f, false));

    /// <summary>Two strokes of a pump, and there is another one.</summary>
    static readonly Clip Inflate = new Clip("inflate")
        .Show("ball", (0, false), (0.02f, true))
        .Scale("ball", [(0, new(0.1f)), (0.02f, new(0.1f)), (0.16f, new(0.55f)), (0.22f, new(0.5f)), (0.38f, new(1.16f)), (0.47f, new(0.94f)), (0.55f, Vector3.One)]);

    /// <summary>What a player sees of his neck at home.</summary>
    static readonly Clip Stretch = new Clip("stretch")
        .Move("turret", [(0, default), (0.24f, new(0, 0.9f, -0.1f)), (0.35f, new(0, 0.96f, -0.14f)), (0.44f, new(0, -0.08f, 0.3f)), (0.54f, new(0, 0.04f, -0.05f)), (0.62f, default)]);

    /// <summary>
    /// Arm lets it burn at the gun for 0.35 seconds a shot.
    /// </summary>
    static readonly MuzzleFire Fire = new() { Size = 0.8f, Length = 2, Petals = 5, Spread = new(35, 60), Smoke = 8 };

    /// <summary>Lower than the ball that it throws.</summary>
    protected override Vector3 Tower => new(0.92f, 0.56f, 1.9f);
    protected override float TowerPlace => -0.74f;

    protected override BaseTurret Arm(SceneObject turret)
    {
        // With its centre at 0.55 and a length of 1, it covers 0.05 to 1.05 metres ahead of the
        // "beak" object, and it begins switched off. The scene object and the detector share this
        // one instance, so what the detector does to peckCollider happens to the collider that
        // stands in the scene.
        var beak = new BoxCollider { Center = new(0, 0, 0.55f), Size = new(0.7f, 0.7f, 1), IsEnabled = false };
        return new T1501Turret
        {
            gunRoot = turret.Part("gun"),
            shellOriginRoot = turret.Part("gun muzzle"),
            launchSound = T1501Sounds.Spit,
            shotLight = Color.Hex(0xFFC24A),
            baseFX = turret.Fires("gun", Fire, seconds: 0.35f),
            peckAniRoot = turret.Part("head"),
            peckDetector = turret.Add(new SceneObject("beak", at: new(0, 0.05f, 0)) { beak }).Add(new T1501PeckDetector { peckCollider = beak }),
        };
    }

    /// <summary>
    /// T1501Tank casts Skills[0] to Sling, so this one must stay first. The cues follow the keys of
    /// the clips: the clack at 0.41 comes just before Throw hides the ball at 0.43, and the bump at
    /// 0.38 is where Inflate swells it to 1.16. Whoever moves a key must move its cue too.
    /// </summary>
    protected override Skill[] Skills(SceneObject stand) => [new Sling
    {
        // The turret from Arm must already hang below the stand. Sling has to work on that very
        // one, since the tank asks it for its head.
        Gun = stand.FindBelow<T1501Turret>()!,
        Neck = stand.Part("hull").Add(new Neck
        {
            Root = stand.Part("neck root"),
            Nape = stand.Part("nape"),
            Beads = [.. Enumerable.Range(0, T1501Model.Beads).Select(i => stand.Part($"bead {i}"))],
        }),
        Creak = stand.Part("neck root").Add(new SoundSource { Sound = T1501Sounds.Stretch, Volume = 0.7f }),
        Arm = stand.Add(new Folding
        {
            Clip = Throw,
            ClipBack = Inflate,
            Cues = [new(0, T1501Sounds.Whip), new(0.3f, Bump: 0.9f), new(0.41f, FoldSounds.Clack, Feathers.Path, Part: "neck root")],
            CuesBack = [new(0, T1501Sounds.Pump), new(0.38f, Bump: 0.5f)],
            Along = [stand.Part("hull").Add(new Folding { Clip = Stretch, ComesHome = true })],
        }),
    }];

    protected override void Finish(SceneObject tank)
    {
        tank.Add(new TankCpntController { cpntRoot = tank.Part("gun") });
        // Drop takes the room with its sign turned, so a HeadRoom of 0.4 becomes -0.4.
        tank.FindBelow<StripPlace>()!.Drop = -HeadRoom;
    }
}
