/*
 * Builds the Hoplite out of the parts that AegisTankModel draws: a turret with a gun and two
 * mortars, the shield wall, and the two skills that drive them. Pieces are found by name, so a
 * part renamed in the model must be renamed in the clips and lookups here too. Arm has to come
 * before Skills, because MortarSalvo takes its gun from the AegisTurret already below the stand.
 * Finish comes after both and hands the finished skills what hangs on the tank itself.
 */
using Game.Combat.Driving;
using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.AegisTank;

/// <summary>The Hoplite: whoever fires at his shields fires at himself.</summary>
[Resource("0Tanks/AegisTank")]
sealed class AegisTankTemplate : TankTemplate<AegisTankModel, AegisTank>
{
    /// <summary>How much larger the shields are when they are up, and how far they are apart then, in metres.</summary>
    const float Size = 1.35f, Gap = 1.02f;

    static readonly MuzzleFire Fire = new() { Color = Color.Hex(0xFFB04A), Length = 2, Petals = 5 },
        MortarFire = new() { Size = 0.95f, Length = 1, Petals = 6, Spread = new(30, 60), Smoke = 14, Drift = new(0, 40), Sparks = 4, Kick = 0.7f };

    /// <summary>The crest stands up, and the shields swing out and form a wall.</summary>
    static readonly Clip Raise = new Clip("raise")
        .Scale("crest", [(0, Vector3.One), (0.2f, new(1, 1.3f, 1.12f)), (0.3f, new(1, 1.22f, 1.08f))], Ease.Out)
        .Move("shield", [(0, default), (0.3f, Vector3.Transform(AegisTankModel.RaisedPlace - AegisTankModel.ShieldPlace, Quaternion.Inverse(Space.Turn(AegisTankModel.ShieldLean))))])
        .Turn("shield", [(0, default), (0.3f, -AegisTankModel.ShieldLean)])
        .Scale("shield", [(0, Vector3.One), (0.3f, new(Size))])
        .Move("left shield", [(0.1f, default), (0.3f, new(-Gap, 0, 0.03f))], Ease.Out)
        .Move("right shield", [(0.1f, default), (0.3f, new(Gap, 0, 0.1f))], Ease.Out);

    /// <summary>The mortars climb out of the armour.</summary>
    static readonly Clip Open = new Clip("open")
        .Move("mortar left", [(0, default), (0.35f, new(0, 0, 0.16f)), (0.6f, new(0, 0, 0.1f))], Ease.Out)
        .Move("mortar right", [(0.1f, default), (0.45f, new(0, 0, 0.16f)), (0.6f, new(0, 0, 0.1f))], Ease.Out);

    protected override Vector3 Tower => new(1.16f, 0.76f, 1.3f);

    /// <summary>
    /// MortarSalvo fires Right on even shots and Left on odd ones, so swapping the two barrels
    /// changes which side begins. The last cue in each direction falls at 0.6 s, where the Open
    /// clip ends.
    /// </summary>
    protected override BaseTurret Arm(SceneObject turret) => new AegisTurret
    {
        gunRoot = turret.Part("gun"),
        shellOriginRoot = turret.Part("gun muzzle"),
        Right = turret.Barrel("mortar right", MortarFire),
        Left = turret.Barrel("mortar left", MortarFire),
        Opening = turret.Add(new Folding
        {
            Clip = Open,
            Cues = [new(0, FoldSounds.Ratchet), new(0.6f, FoldSounds.Clack)],
            CuesBack = [new(0.2f, FoldSounds.Ratchet), new(0.6f, FoldSounds.Clack)],
        }),
        launchSound = GunSounds.Hull,
        baseFX = turret.Fires("gun", Fire),
    };

    protected override Skill[] Skills(SceneObject stand)
    {
        var aegis = stand.Part("aegis");
        stand.Add(new ClipPlayer { Clips = [Raise] }.As(out var player));
        aegis.Add(new SoundSource { Sound = AegisTankSounds.Swing }.As(out var swing));
        // The glow hangs on "lean" and not on "shield", so the Raise clip neither moves nor
        // enlarges it; Rims therefore draws it at full size. It starts inactive, and the collider
        // below receives it as its mesh.
        var glow = stand.Part("lean").Add(new SceneObject("glow", active: false) { new ModelView { Shape = Rims(), CastsShadow = false } });
        // It sits at RaisedPlace, the same point as "lean", and its box starts disabled. The gong
        // must stand before AegisShieldCollider in this list, since that line reads the variable
        // declared here.
        aegis.Add(new SceneObject("AegisShieldCollider", at: AegisTankModel.RaisedPlace, layer: Layer.ShellBound, tag: "Reflector") // beams know it by both names
        {
            new BoxCollider { Size = new(4.28f, 1.82f, 0.2f), IsTrigger = true, IsEnabled = false },
            new SoundSource { Sound = AegisTankSounds.Gong }.As(out var gong),
            new AegisShieldCollider { shieldMesh = glow, reflectSound = gong }.As(out var collider),
        });
        return
        [
            new ShieldWall { Shield = aegis.Add(new AegisShieldController
            {
                shieldCollider = collider,
                shieldAnimation = new(player),
                audioSource = swing,
                Wall = stand.Part("lean"),
            }) },
            new MortarSalvo { Gun = stand.FindBelow<AegisTurret>()! },
        ];
    }

    protected override void Finish(SceneObject tank)
    {
        // Get finds the skills only once they are on the tank, which is why Mark and Carried are
        // set here and not where the skills are made.
        tank.Get<MortarSalvo>().Mark = tank.Add(MarkController.Make()).Get<MarkController>();
        // This box is fixed to the tank around ShieldPlace and does not follow the Raise clip; if
        // the shield's resting place changes, its centre has to change as well.
        tank.Get<ShieldWall>().Shield.Carried = tank.Add(new BoxCollider { Center = new(-0.24f, 0.66f, 1.38f), Size = new(1.26f, 1.2f, 0.6f) });
    }

    /// <summary>The rims of the shields begin to glow.</summary>
    static Mesh Rims()
    {
        var pen = new Pen(detail: 1).In(new Paint(0xFFD27A, 0.4f, glow: 1));
        // Side shields are children of the scaled "shield", so their shift of 1.02 m grows by 1.35
        // to 1.377 m. The hoops repeat that sum: their centres lie at -1.377, 0 and 1.377, each
        // with a radius of about 0.88 m.
        for (var i = -1; i <= 1; i++)
            pen.Hoop(new(i * Gap * Size, 0, 0.02f), Vector3.UnitZ, 0.65f * Size, 0.035f, 32);
        return pen.ToMesh();
    }
}
