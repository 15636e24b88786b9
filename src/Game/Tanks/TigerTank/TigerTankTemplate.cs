/*
 * Assembles the Circus Tiger by hanging hoops, barrels and skills onto pieces that TigerTankModel
 * draws. It finds them by name, so a piece renamed there must be renamed here. Arm makes both
 * hoops, joins them in one transport that leads from the near one to the far one, and returns the
 * turret. Skills then searches the stand for that turret and the hoops' controller, so it needs
 * what Arm has added.
 */
using Game.Combat.Effects;
using Game.Combat.FlyOuts;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.TigerTank;

/// <summary>The Circus Tiger: wherever it lays a hoop, it is close enough.</summary>
[Resource("0Tanks/TigerTank")]
sealed class TigerTankTemplate : TankTemplate<TigerTankModel, TigerTank>
{
    /// <summary>Of a hoop that burns, in metres: whatever flies over it leaps.</summary>
    const float HoopRadius = 1.4f;

    /// <summary>A hoop hangs in the air as high as the gun, and so around the turret.</summary>
    public static readonly Vector3 Hover = new(0, 0.9f, 0);

    static readonly MuzzleFire Fire = new() { Size = 1.3f, Length = 2, Petals = 8, Spread = new(40, 75), Smoke = 14, Sparks = 14, Kick = 1.6f };

    static readonly MuzzleFire PopperFire = new()
    {
        Color = Color.Hex(0xFF6FB0), Size = 0.9f, Length = 1.3f, Petals = 5, Smoke = 8, Drift = new(0, 40), Sparks = 12, Kick = 0.6f,
    };

    /// <summary>The ears lie down, the back opens like two wings, and the launchers run out.</summary>
    static readonly Clip Open = new Clip("open")
        .Turn("left ear", [(0, default), (0.2f, new(-62, 0, 0)), (1.35f, new(-62, 0, 0))], Ease.Out)
        .Turn("right ear", [(0, default), (0.2f, new(-62, 0, 0)), (1.35f, new(-62, 0, 0))], Ease.Out)
        .Turn("left flap", [(0.15f, default), (0.45f, new(0, 0, -104)), (0.6f, new(0, 0, -90))], Ease.Out)
        .Turn("right flap", [(0.15f, default), (0.45f, new(0, 0, 104)), (0.6f, new(0, 0, 90))], Ease.Out)
        .Move("left launcher", [(0.45f, default), (0.9f, new(0, 0.02f, 0.36f)), (1.05f, new(0, 0.02f, 0.3f))], Ease.Out)
        .Move("right launcher", [(0.55f, default), (1, new(0, 0.02f, 0.36f)), (1.15f, new(0, 0.02f, 0.3f))], Ease.Out);

    protected override Vector3 Tower => new(1.7f, 0.5f, 1.3f);
    protected override Sound Engine => TankSounds.HeavyEngine;

    protected override BaseTurret Arm(SceneObject turret)
    {
        var (near, far) = (Hoop(turret, "near", TigerTankModel.Violet), Hoop(turret, "far", TigerTankModel.Orange));
        // The rim hangs on the near hoop's place and so goes wherever that goes. It begins
        // switched off: nothing can touch it until it is enabled.
        near.flyOutObject.Object.Add(new SceneObject("rim", at: Hover, layer: Layer.ShellBound, tag: "ShellTransporter")
        {
            new SphereCollider { Radius = HoopRadius, IsTrigger = true, IsEnabled = false }.As(out var rim),
        });
        near.flyOutObject.Object.Add(new QuantumTransportSystem { outSystemTrans = far.flyOutObject.Object, sphereCollider = rim }.As(out var transport));
        // Controller and turret share this one transport, so TigerTankTurret.Through bends its aim
        // by the same pair of hoops that the throw works with.
        turret.Add(new QuantanTransSysCtrl { Near = near, Far = far, quanTransSys = transport });
        // The cues follow the keys of Open by hand: the flaps start at 0.15 and rest at 0.6, and
        // the clack at 1.1 falls between the launchers' stops at 1.05 and 1.15. Whoever shifts a
        // key must shift its cue.
        return new TigerTankTurret
        {
            gunRoot = turret.Part("gun"),
            shellOriginRoot = turret.Part("gun muzzle"),
            launchSound = WeaponSounds.HeavyCannon,
            baseFX = turret.Fires("gun", Fire, seconds: 0.7f),
            Right = turret.Barrel("gun right", PopperFire, seconds: 0.15f),
            Left = turret.Barrel("gun left", PopperFire, seconds: 0.15f),
            Hoops = transport,
            Opening = turret.Add(new Folding
            {
                Clip = Open,
                Along = [near.Growth, far.Growth],
                Cues =
                [
                    new(0, TigerTankSounds.Growl, Bump: 0.5f), new(0.15f, FoldSounds.Ratchet), new(0.6f, FoldSounds.Clack),
                    new(1.1f, FoldSounds.Clack, Bump: 0.3f),
                ],
                CuesBack = [new(0.2f, FoldSounds.Ratchet), new(1.1f, FoldSounds.Clack)],
            }),
        };
    }

    protected override Skill[] Skills(SceneObject stand)
    {
        var gun = stand.FindBelow<TigerTankTurret>()!;
        return [new HoopThrow { Gun = gun, Hoops = stand.FindBelow<QuantanTransSysCtrl>()! }, new ConfettiSalvo { Gun = gun }];
    }

    static BurningHoop Hoop(SceneObject turret, string name, Color color)
    {
        // The model nests mount, place and ring. Fire and flight belong to the place, while the
        // tumbling turns only the ring inside it, so the flames do not turn over with it.
        var (mount, place) = (turret.Part($"{name} mount"), turret.Part($"{name} place"));
        var fire = HoopFire.Make(HoopRadius, Hover, color);
        place.Add(fire);
        return mount.Add(new BurningHoop
        {
            flyDuration = QuantanTransSysCtrl.Flight,
            systemOpenDuration = QuantanTransSysCtrl.Stay,
            flyOutObject = place.Add(new TankFlyOutObject()),
            Fire = fire,
            Growth = place.Add(new Folding { Clip = Tumble($"{name} hoop"), Cues = [new(0, TigerTankSounds.Toss)] }),
        });
    }

    /// <summary>It turns over like a coin, grows, and stays in the air.</summary>
    static Clip Tumble(string hoop)
    {
        // 1.4 / 0.38 is about 3.68, so the drawn ring ends exactly as wide as the fire and the
        // rim. At 1.1 times that it swells to 1.54 m before it settles.
        const float Grown = HoopRadius / TigerTankModel.HoopRadius;
        // It rises to 1.8 m, twice Hover, and sinks to 0.9 m, where fire and rim are. The 540
        // degrees leave it upside down, which nobody sees on a ring that is alike on both sides.
        return new Clip("tumble")
            .Move(hoop, [(0, default), (0.45f, Hover * 2), (1, Hover)])
            .Turn(hoop, [(0, default), (0.85f, new(540, 0, 0))], Ease.Linear)
            .Scale(hoop, [(0, Vector3.One), (0.15f, new(0.85f)), (0.85f, new(Grown * 1.1f)), (1, new(Grown))]);
    }
}
