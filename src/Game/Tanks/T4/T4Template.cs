/*
 * Assembles the tank from the pieces that T4Model draws. Arm makes a turret with two barrels and
 * gives it the pad's folding, which plays Forward before the drone leaves and Back when it
 * settles. Skills fits the drone with rotors, mirror and hum, and hands it to DroneHunt together
 * with that turret. Wings writes the arm movements of both clips.
 */
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.T4;

/// <summary>The Dragonfly burns from above whoever hides behind a wall.</summary>
[Resource("0Tanks/T4")]
sealed class T4Template : TankTemplate<T4Model, T4Tank>
{
    /// <summary>From edge to edge, in metres: both beams find it.</summary>
    const float MirrorSize = 1.2f;

    /// <summary>
    /// Turns add to the drawn pose, so the last -14 cancels the Droop of 14 in T4Model and leaves
    /// the wings level. The eye blinks twice, shut at 0.15 and at 0.25 seconds.
    /// </summary>
    static readonly Clip Forward = Wings(new Clip("Forward"), (0, 0), (0.06f, 8), (0.2f, -24), (0.33f, -14))
        .Move("pad", [(0, default), (0.08f, new(0, -0.03f, 0)), (0.26f, new(0, 0.13f, 0)), (0.33f, new(0, 0.1f, 0))], Ease.Out)
        .Scale("eye", [(0.1f, Vector3.One), (0.15f, new(1, 0.12f, 1)), (0.2f, Vector3.One), (0.25f, new(1, 0.12f, 1)), (0.3f, Vector3.One)]);

    /// <summary>
    /// Begins where Forward ends, at -14 degrees and 0.1 metres, so that nothing jumps. It lasts
    /// 0.4 seconds, as long as the Rest that T4Drone.FlyBack counts in.
    /// </summary>
    static readonly Clip Back = Wings(new Clip("Back"), (0, -14), (0.1f, -18), (0.3f, 6), (0.4f, 0))
        .Move("pad", [(0, new(0, 0.1f, 0)), (0.25f, new(0, -0.03f, 0)), (0.4f, default)], Ease.Out);

    protected override Vector3 Tower => new(1.46f, 0.62f, 1.4f);
    protected override float TowerPlace => -0.04f;

    protected override BaseTurret Arm(SceneObject turret) => new T4Turret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        moreBarrels = [new(turret.Part("gun 2"), turret.Part("gun 2 muzzle"))],
        elevationDeg = 90,
        Needle = turret.Part("needle"),
        Pad = turret.Add(new Folding
        {
            Clip = Forward,
            ClipBack = Back,
            Cues = [new(0, FoldSounds.Clack), new(0.05f, T4Sounds.Wake), new(0.3f, Bump: 0.8f)],
            CuesBack = [new(0, FoldSounds.Ratchet), new(0.25f, FoldSounds.Clack, Bump: 0.6f)],
        }),
    };

    protected override Skill[] Skills(SceneObject stand)
    {
        var drone = stand.Part("drone");
        return [new DroneHunt
        {
            // Arm must have put the turret below the stand before this looks for it.
            Gun = stand.FindBelow<T4Turret>()!,
            Drone = drone.Add(new T4Drone
            {
                Craft = drone.Part("craft"),
                Rotors = [.. Enumerable.Range(0, 4).Select(i => drone.Part($"rotor {i}"))],
                Mirror = drone.Add(new SceneObject("mirror", layer: Layer.ShellBound, tag: "Reflector", active: false)
                {
                    new BoxCollider { Size = new(MirrorSize, 0.1f, MirrorSize) },
                    new DroneMirror(),
                }),
                Hum = drone.Add(new SoundSource { Sound = T4Sounds.Rotors, Volume = 0.7f }),
            }),
        }];
    }

    /// <param name="keys">Seconds, and degrees by which all four wings sink.</param>
    static Clip Wings(Clip clip, params (float Time, float Sink)[] keys)
    {
        // Each arm is already turned towards its own corner, so the same pitch sinks all four
        // alike.
        for (var i = 0; i < 4; i++)
            clip.Turn($"arm {i}", [.. keys.Select(static key => (key.Time, new Vector3(key.Sink, 0, 0)))], Ease.Out);
        return clip;
    }
}
