/*
 * Puts the Reaper together from T70Model and T70Tank. Arm makes the turret and its scythe, a
 * Folding with Lift for the way up and Lower for the way back; Skills finds that turret and hands
 * it to ReaperLaunch, which plays the scythe and waits beside it. Clips, cues and the waits in
 * ReaperLaunch share one timing, so whoever changes one must look at the others.
 */
using Game.Combat.Effects;
using Game.Combat.Equipment;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.T70;

/// <summary>The Reaper empties his magazine, and waits. Who is far off should look up when it whistles.</summary>
[Resource("0Tanks/T70")]
sealed class T70Template : TankTemplate<T70Model, T70Tank>
{
    static readonly MuzzleFire Fire = new() { Size = 0.85f, Length = 2.1f, Petals = 4, Spread = new(60, 85), Smoke = 7, Kick = 0.8f };

    /// <summary>From beside the turret to its rear, where it looks to the right.</summary>
    static readonly Vector3 Hook = new(-0.62f, 0.44f, 0.34f - T70Model.Reach);

    /// <summary>The scythe is lifted over the hood, which ducks, sways, and strikes; its missile is off.</summary>
    static readonly Clip Lift = new Clip("lift")
        .Move("scythe", [(0, default), (0.1f, new(0, -0.05f, 0)), (0.36f, new(0.1f, 0.5f, 0)), (0.72f, Hook + new Vector3(0, 0.1f, 0)), (0.85f, Hook), (0.95f, Hook),
            (1.05f, Hook + new Vector3(0.16f, 0, 0)), (1.3f, Hook)])
        .Turn("scythe", [(0, default), (0.3f, new(-14, 0, 0)), (0.72f, new(-8, 100, 0)), (0.85f, new(0, 90, 0)), (0.98f, new(-16, 90, 0)), (1.05f, new(9, 90, 0)),
            (1.3f, new(0, 90, 0))])
        .Move("hood", [(0, default), (0.4f, default), (0.66f, new(0, -0.14f, 0.06f))])
        .Turn("hood", [(0, default), (0.4f, default), (0.66f, new(9, 0, 0))])
        .Move("hook", [(0.36f, default), (0.7f, new(0, 0.6f, 0)), (0.85f, new(0, 0.54f, 0))])
        .Show("reaper", (0, true), (1.05f, false));

    /// <summary>
    /// Starts from the pose in which Lift ends, for scythe, hood and hook alike; if one of them
    /// changes alone, that part jumps. The missile stays hidden until 0.55 seconds, then grows from
    /// a hundredth to 1.2 and settles at its full size, ready for the next launch.
    /// </summary>
    static readonly Clip Lower = new Clip("lower")
        .Move("scythe", [(0, Hook), (0.5f, new(0.1f, 0.4f, 0)), (0.74f, new(0, -0.04f, 0)), (0.85f, default)])
        .Turn("scythe", [(0, new(0, 90, 0)), (0.5f, new(-10, 0, 0)), (0.85f, default)])
        .Move("hood", [(0, new(0, -0.14f, 0.06f)), (0.4f, default)])
        .Turn("hood", [(0, new(9, 0, 0)), (0.4f, default)])
        .Move("hook", [(0, new(0, 0.54f, 0)), (0.1f, new(0, 0.54f, 0)), (0.5f, default)])
        .Scale("reaper", [(0, new(0.01f)), (0.55f, new(0.01f)), (0.74f, new(1.2f)), (0.85f, Vector3.One)])
        .Show("reaper", (0, false), (0.55f, true));

    protected override Vector3 Tower => new(1.44f, 0.52f, 1.3f);
    protected override float TowerPlace => -0.1f;

    /// <summary>
    /// The part names are those that T70Model draws. At 1.05 seconds the cue bumps and Lift hides
    /// the missile on the scythe, which is also when ReaperLaunch has the real one leave: 0.85 to
    /// rise and 0.2 to aim, with the order given earlier by the turret's delay.
    /// </summary>
    protected override BaseTurret Arm(SceneObject turret) => new T70Turret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        missileOrigionRoot = turret.Part("reaper muzzle"),
        baseFX = turret.Fires("gun", Fire, seconds: 0.35f),
        Scythe = turret.Add(new Folding
        {
            Clip = Lift,
            ClipBack = Lower,
            Cues = [new(0, T70Sounds.Whet), new(0.8f, FoldSounds.Clack, Bump: 0.4f), new(0.97f, T70Sounds.Swing), new(1.05f, Bump: 1.1f)],
            CuesBack = [new(0.1f, FoldSounds.Ratchet), new(0.76f, FoldSounds.Clack, Bump: 0.4f)],
        }),
    };

    /// <summary>
    /// The skill needs the very turret that the tank carries, since ReaperLaunch is possible only
    /// while the two are the same.
    /// </summary>
    protected override Skill[] Skills(SceneObject stand) => [new ReaperLaunch { Gun = stand.FindBelow<T70Turret>()! }];

    protected override void Finish(SceneObject tank) => tank.Add(new TankCpntController { cpntRoot = tank.Part("magazine") });
}
