using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Surroundings;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.T61;

/// <summary>Goes where nobody else can: along the bottom of a pond, and across it.</summary>
[Resource("0Tanks/T61")]
sealed class T61Template : TankTemplate<T61Model, T61Tank>
{
    static readonly MuzzleFire Fire = new() { Size = 0.75f, Length = 1.7f, Petals = 5, Smoke = 6, Kick = 0.6f };

    /// <summary>A puff that stays behind.</summary>
    static readonly MuzzleFire Launch = new() { Size = 0.8f, Length = 0.8f, Petals = 0, Smoke = 14, Drift = new(30, 120), Sparks = 5 };

    /// <summary>How far the hull sinks on its belly, in metres, and what that leaves of the height of the tracks.</summary>
    const float Belly = 0.1f, Tucked = 0.78f;

    /// <summary>One oar, the other, and up goes the pennant.</summary>
    static readonly Clip Launching = Sink(new Clip("boat"))
        .Turn("left oarlock", [(0.13f, default), (0.33f, new(-9, 82, 0))], Ease.Spring)
        .Turn("right oarlock", [(0.63f, default), (0.83f, new(-9, -82, 0))], Ease.Spring)
        .Move("roof", [(0.33f, default), (0.45f, new(0, 0.08f, 0)), (0.63f, new(0, 0.06f, -0.62f))])
        .Move("launcher", [(0.5f, default), (0.7f, new(0, 0.2f, 0.06f))], Ease.Spring)
        .Turn("mast", [(0.83f, default), (1.1f, new(-94, 0, 0)), (1.2f, new(-86, 0, 0))]);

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
        Folding = stand.Add(new Folding
        {
            Clip = Launching,
            Cues = [new(0, FoldSounds.Ratchet), new(0.3334f, FoldSounds.Clack, Part: "left oar"), new(0.8334f, FoldSounds.Clack, Part: "right oar")],
            CuesBack = [new(0, FoldSounds.Ratchet), new(0.5666f, FoldSounds.Clack, Part: "right oar"), new(1.0666f, FoldSounds.Clack, Part: "left oar")],
        }),
    }];

    protected override void Finish(SceneObject tank)
    {
        tank.Add(new FloatObject());
        tank.Add(new Rowing { LeftOar = Oar("left", -1), RightOar = Oar("right", 1) });

        Oar Oar(string name, int side) => tank.Part($"{name} oarlock").Add(new Oar { Side = side });
    }

    /// <summary>The hull goes down, and the tracks fold up beside it.</summary>
    static Clip Sink(Clip clip)
    {
        foreach (var corner in new[] { "front left", "front right", "back left", "back right" })
            clip.Move(corner, [(0, default), (0.1f, new(0, 0.04f, 0)), (0.35f, new(0, -Belly, 0))]);
        foreach (var track in new[] { "left track", "right track" })
            clip.Scale(track, [(0.1f, Vector3.One), (0.35f, new(1, Tucked, 1))]);
        return clip;
    }
}
