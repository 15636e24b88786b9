/*
 * Puts the T1 tank together from T1Model and T1Tank: one gun with its muzzle fire, and one skill,
 * SportsCar, whose Folding plays a clip with sounds and effects. Arm, the clip and the cues find
 * parts by name, so a part renamed in the model must be renamed here too.
 */
using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.T1;

/// <summary>The Roadster hits hard and hides badly: it is gone before anybody can answer.</summary>
[Resource("0Tanks/T1")]
sealed class T1Template : TankTemplate<T1Model, T1Tank>
{
    static readonly MuzzleFire Fire = new() { Size = 0.9f, Length = 1.6f, Petals = 7, Spread = new(30, 60), Smoke = 6 };

    /// <summary>
    /// The spoiler overshoots and settles: it rises to 0.34 at 0.5 and sinks to 0.26 by 0.62, while
    /// its tilt reaches -24 and eases back to -16.
    /// </summary>
    static readonly Clip Fold = new Clip("fold")
        .Move("turret", [(0.1f, default), (0.5f, new(0, -0.2f, 0))], Ease.Smooth)
        .Move("spoiler", [(0.3f, default), (0.5f, new(0, 0.34f, 0)), (0.62f, new(0, 0.26f, 0))], Ease.Out)
        .Turn("spoiler", [(0.4f, default), (0.6f, new(-24, 0, 0)), (0.8f, new(-16, 0, 0))], Ease.Out);

    protected override Vector3 Tower => new(0.8f, 0.34f, 0.84f);
    protected override float TowerPlace => -0.1f;
    protected override Sound Engine => TankSounds.LightEngine;

    protected override BaseTurret Arm(SceneObject turret) => new()
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        launchSound = GunSounds.Bell,
        baseFX = turret.Fires("gun", Fire),
    };

    protected override Skill[] Skills(SceneObject stand) => [new SportsCar
    {
        // Both exhausts flare at 0.74, but only the left cue carries the sound, so it plays once.
        Folding = stand.Add(new Folding
        {
            Clip = Fold,
            Cues =
            [
                new(0, FoldSounds.Clack),
                new(0.4f, FoldSounds.Ratchet, Part: "spoiler"),
                new(0.74f, T1Sounds.Backfire, Backfire.Path, "left exhaust"),
                new(0.74f, Effect: Backfire.Path, Part: "right exhaust"),
            ],
            CuesBack = [new(0, T1Sounds.Squeal, "Effects/Dust"), new(0.5f, FoldSounds.Clack)],
        }),
    }];
}
