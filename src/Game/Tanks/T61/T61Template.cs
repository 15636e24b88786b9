using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Surroundings;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.T61;

/// <summary>The Rowing Boat goes where nobody else can: along the bottom of a pond, and across it.</summary>
[Resource("0Tanks/T61")]
sealed class T61Template : TankTemplate<T61Model, T61Tank>
{
    static readonly MuzzleFire Fire = new() { Size = 0.75f, Length = 1.7f, Petals = 5, Smoke = 6, Kick = 0.6f };

    /// <summary>A puff that stays behind.</summary>
    static readonly MuzzleFire Launch = new() { Size = 0.8f, Length = 0.8f, Petals = 0, Smoke = 14, Drift = new(30, 120), Sparks = 5 };

    /// <summary>How far the hull hops, rocks, and sinks on its belly; and how far the tracks come in below it, in metres.</summary>
    const float Hop = 0.07f, Rock = 0.07f, Belly = 0.1f, Inward = 0.2f;

    /// <summary>What is left of the tracks.</summary>
    static readonly Vector3 Tucked = new(0.8f, 0.75f, 0.72f);

    /// <summary>One oar, the other, and up goes the pennant.</summary>
    static readonly Clip Launching = Sink(new Clip("boat"))
        .Turn("left oarlock", [(0.13f, default), (0.33f, new(-9, 82, 0))], Ease.Spring)
        .Turn("right oarlock", [(0.63f, default), (0.83f, new(-9, -82, 0))], Ease.Spring)
        .Move("roof", [(0.33f, default), (0.45f, new(0, 0.08f, 0)), (0.63f, new(0, 0.06f, -0.62f))])
        .Move("launcher", [(0.5f, default), (0.7f, new(0, 0.2f, 0.06f))], Ease.Spring)
        .Move("mast", [(0.8f, default), (1.02f, new(0, 0.76f, 0)), (1.2f, new(0, 0.64f, 0))]);

    protected override Vector3 Tower => new(0.94f, 0.4f, 0.86f);
    protected override float TowerPlace => -0.1f;
    protected override Sound Engine => TankSounds.LightEngine;

    protected override BaseTurret Arm(SceneObject turret)
    {
        Barrel[] guns = [turret.Barrel("gun", Fire, seconds: 0.3f), turret.Barrel("gun 2", Fire, seconds: 0.3f)];
        return new T61Turret
        {
            gunRoot = guns[0].Root,
            shellOriginRoot = guns[0].Muzzle,
            launchSound = GunSounds.Twin,
            Guns = guns,
            Missiles = [Tube("missile"), Tube("missile 2")],
        };

        Barrel Tube(string name) => new(turret.Part("launcher"), turret.Part($"{name} muzzle"), turret.Fires(name, Launch, kicks: false));
    }

    protected override Skill[] Skills(SceneObject stand) => [new Boat
    {
        Gun = stand.FindBelow<T61Turret>()!,
        Folding = stand.Add(new Folding
        {
            Clip = Launching,
            Cues =
            [
                new(0, FoldSounds.Ratchet),
                new(0.3334f, FoldSounds.Clack, Part: "left oar"),
                new(0.8334f, FoldSounds.Clack, Part: "right oar"),
                new(1, T61Sounds.Bell, Part: "mast"),
            ],
            CuesBack = [new(0, FoldSounds.Ratchet), new(0.5666f, FoldSounds.Clack, Part: "right oar"), new(1.0666f, FoldSounds.Clack, Part: "left oar")],
        }),
    }];

    protected override void Finish(SceneObject tank)
    {
        tank.Add(new FloatObject());
        tank.Add(new Rowing { LeftOar = Oar("left", -1), RightOar = Oar("right", 1) });

        Oar Oar(string name, int side) => tank.Part($"{name} oarlock").Add(new Oar { Side = side });
    }

    /// <summary>The hull hops, rocks to the side of each oar, and comes to lie on its belly; the tracks fold up below it.</summary>
    static Clip Sink(Clip clip)
    {
        foreach (var (side, right) in new[] { ("left", -1), ("right", 1) })
        {
            float Lean(int oar, float height) => height - Rock * oar * right;
            foreach (var end in new[] { "front", "back" })
                clip.Move($"{end} {side}", [(0, default), At(0.1f, Hop), At(0.33f, Lean(-1, 0)), At(0.6f, -Belly / 2), At(0.83f, Lean(1, -Belly)), At(1.1f, -Belly)]);
            clip.Move($"{side} track", [(0.3f, default), (0.6f, new(-right * Inward, 0, 0))]).Scale($"{side} track", [(0.3f, Vector3.One), (0.6f, Tucked)]);
        }
        return clip;

        static (float, Vector3) At(float time, float height) => (time, new(0, height, 0));
    }
}
