/*
 * Puts the Pinwheel together from the parts of its model: Arm gives the turret its four corners,
 * guns and wheel, and Skills gives the hull its launcher. Both find the parts by name, so these
 * strings must match the names in the model. The clips say how the launcher moves, and the cues in
 * Skills set the sounds to the same seconds.
 */
using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.T60;

/// <summary>The Pinwheel whirls through a fight: each shot turns it to the next gun.</summary>
[Resource("0Tanks/T60")]
sealed class T60Template : TankTemplate<T60Model, T60Tank>
{
    /// <summary>How far the guns can be raised, in degrees.</summary>
    const float Elevation = 16.7f;

    static readonly string[] Tubes = ["left tube", "right tube"];

    static readonly MuzzleFire Fire = new() { Size = 0.82f, Length = 1.9f, Petals = 4, Spread = new(35, 60), Smoke = 8, Drift = new(0, 40), Kick = 0.9f };

    /// <summary>The machine ducks, shoots up with its wheel, shivers, and spits.</summary>
    static readonly Clip Rise = new Clip("rise")
        .Move("launcher", [(0, default), (0.12f, new(0, -0.07f, 0)), (0.36f, new(0, 0.56f, 0)), (0.46f, new(0, 0.42f, 0)), (0.54f, new(0, 0.47f, 0)),
            (0.66f, new(0, 0.4f, 0)), (0.7f, new(0, 0.52f, 0))])
        .Scale("launcher", [(0.54f, Vector3.One), (0.66f, new(1.12f, 0.84f, 1.12f)), (0.7f, new(0.94f, 1.1f, 0.94f))]);

    /// <summary>
    /// Begins at the height and shape in which the rise ends, 0.52 up and stretched to 1.1, so that
    /// the launcher does not jump between the two.
    /// </summary>
    static readonly Clip Sink = new Clip("sink")
        .Move("launcher", [(0, new(0, 0.52f, 0)), (0.1f, new(0, 0.58f, 0)), (0.4f, new(0, -0.05f, 0)), (0.5f, default)])
        .Scale("launcher", [(0, new(0.94f, 1.1f, 0.94f)), (0.12f, Vector3.One)]);

    protected override Vector3 Tower => new(1.24f, 0.62f, 1.24f);

    /// <summary>
    /// The order of the corners matters: the turret picks a gun by its place in subTurrets, but
    /// compares turretID to see which one looks, so both must be the same number.
    /// </summary>
    protected override BaseTurret Arm(SceneObject turret) => new T60Turret
    {
        gunRoot = turret.Part("gun 0"),
        shellOriginRoot = turret.Part("gun 0 muzzle"),
        elevationDeg = Elevation,
        subTurrets = [.. Enumerable.Range(0, 4).Select(i => turret.Part($"corner {i}").Add(new T60SubTurret { turretID = i, Gun = turret.Barrel($"gun {i}", Fire) }))],
        Wheel = turret.Part("wheel").Add(new Pinwheel()),
    };

    /// <summary>
    /// The cues follow the keys of the clips: the clack at 0.36 meets the top of the rise, the spit
    /// at 0.68 falls between squash and stretch, and the clack back at 0.4 meets the lowest point.
    /// </summary>
    protected override Skill[] Skills(SceneObject stand) => [new GumLaunch
    {
        Launcher = stand.Part("launcher"),
        Muzzles = [.. Tubes.Select(tube => stand.Part($"{tube} muzzle"))],
        Machine = stand.Add(new Folding
        {
            Clip = Rise,
            ClipBack = Sink,
            Cues = [new(0, T60Sounds.Crank), new(0.36f, FoldSounds.Clack, Bump: 0.5f), new(0.68f, T60Sounds.Spit, Part: "launcher", Bump: 1)],
            CuesBack = [new(0.4f, FoldSounds.Clack, Bump: 0.6f)],
        }),
    }];
}
