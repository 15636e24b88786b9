/*
 * Arms the Wasp with its beam turret and gives it StingLaunch as its skill. Both work on one
 * Folding: the turret owns it as Rump, and the skill plays Rear through it before the shot and
 * Settle after.
 */
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.T2;

/// <summary>The Wasp burns who comes near, and keeps others from where it does not want them.</summary>
[Resource("0Tanks/T2")]
sealed class T2Template : TankTemplate<T2Model, T2Tank>
{
    /// <summary>It ducks, rears its rump, aims with a wiggle, and the sting is off.</summary>
    static readonly Clip Rear = new Clip("rear")
        .Turn("rump", [(0, default), (0.1f, new(-7, 0, 0)), (0.36f, new(70, 0, 0)), (0.46f, new(58, 0, 26)), (0.56f, new(60, 0, -26)), (0.66f, new(62, 0, 18)),
            (0.75f, new(56, 0, 0)), (0.8f, new(74, 0, 0))])
        .Scale("sting", [(0, Vector3.One), (0.66f, Vector3.One), (0.75f, new(1.2f, 0.85f, 1.2f)), (0.8f, Vector3.One)])
        .Show("sting", (0, true), (0.8f, false));

    /// <summary>
    /// Begins at the 74 degrees where Rear ends, so the rump does not jump. The sting stays hidden
    /// until 0.5, then grows past its size and settles; the pop at 0.52 goes with that.
    /// </summary>
    static readonly Clip Settle = new Clip("settle")
        .Turn("rump", [(0, new(74, 0, 0)), (0.4f, new(-6, 0, 0)), (0.5f, default), (0.62f, new(7, 0, 0)), (0.8f, default)])
        .Scale("sting", [(0, new(0.01f)), (0.5f, new(0.01f)), (0.62f, new(1.35f)), (0.72f, new(0.92f)), (0.8f, Vector3.One)])
        .Show("sting", (0, false), (0.5f, true));

    protected override Vector3 Tower => new(0.96f, 0.62f, 1.3f);
    protected override float TowerPlace => -0.3f;
    protected override Sound Engine => TankSounds.LightEngine;

    protected override BaseTurret Arm(SceneObject turret) => new T2Turret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        Rump = turret.Add(new Folding
        {
            Clip = Rear,
            ClipBack = Settle,
            Cues = [new(0, T2Sounds.Buzz), new(0.4f, FoldSounds.Ratchet), new(0.79f, Bump: 1.3f)],
            CuesBack = [new(0, FoldSounds.Ratchet), new(0.4f, FoldSounds.Clack), new(0.52f, T2Sounds.Pop)],
        }),
    };

    /// <summary>
    /// Needs the turret from Arm below the stand, because the skill holds that turret's fire and
    /// moves its rump.
    /// </summary>
    protected override Skill[] Skills(SceneObject stand) => [new StingLaunch { Gun = stand.FindBelow<T2Turret>()!, Muzzle = stand.Part("rump muzzle") }];
}
