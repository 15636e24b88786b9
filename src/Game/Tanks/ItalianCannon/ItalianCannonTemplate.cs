/*
 * Arms the Bombard from the named parts of its model, and holds the clips and timed cues that fold
 * it and bring out its small guns. Arm builds the turret first; Skills then finds that turret
 * below the stand and hands it, with one shared view, to both skills. Each skill gets a Folding of
 * its own, whose cues are plain seconds set against the keys of its clip, so a key that moves must
 * take its cue along. Parts are found by strings, which have to match the names in the model.
 */
using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Combat.Turrets;
using Game.Tanks.Kit;

namespace Game.Tanks.ItalianCannon;

/// <summary>The Bombard, slow and venerable. It makes itself at home, and from then on the place is its own.</summary>
[Resource("0Tanks/ItalianCannon")]
sealed class ItalianCannonTemplate : TankTemplate<ItalianCannonModel, ItalianCannon>
{
    /// <summary>More smoke than fire, and a ring of it.</summary>
    static readonly MuzzleFire Fire = new()
    {
        Size = 1.5f,
        Length = 1.7f,
        Petals = 9,
        Spread = new(55, 85),
        Smoke = 22,
        Drift = new(0, 55),
        Sparks = 10,
        Kick = 1.6f,
    };

    /// <summary>
    /// Both small barrels share this one description, yet each gets its own flame, since Fires
    /// builds one per call. Its kick is a quarter of the great gun's: 0.4 against 1.6.
    /// </summary>
    static readonly MuzzleFire Spark = new() { Size = 0.6f, Color = Color.Hex(0xFFE04A), Length = 1.5f, Petals = 5, Smoke = 3, Sparks = 8, Kick = 0.4f };

    /// <summary>Wheels lean in, fall over and clap down; the trail swings up and digs in; the barrel runs out in jerks.</summary>
    static readonly Clip Fold = Both(new Clip("fold")
        .Move("turret", [(0, default), (0.2f, new(0, 0.05f, 0)), (0.5f, new(0, -0.12f, 0)), (0.62f, new(0, -0.08f, 0))])
        .Move("gun chase", [(0.9f, default), (1, new(0, 0, 0.16f)), (1.1f, new(0, 0, 0.13f)), (1.2f, new(0, 0, 0.34f)), (1.3f, new(0, 0, 0.31f)),
            (1.42f, new(0, 0, 0.62f)), (1.5f, new(0, 0, 0.53f)), (1.6f, new(0, 0, 0.56f))]),
        (clip, side, right) => clip
            .Move($"{side} wheel", [(0, default), (0.2f, new(right * -0.02f, 0.1f, 0)), (0.46f, new(right * 0.28f, -0.59f, 0)),
                (0.55f, new(right * 0.26f, -0.5f, 0)), (0.64f, new(right * 0.28f, -0.59f, 0))])
            .Turn($"{side} wheel", [(0, default), (0.2f, new(0, 0, right * 14)), (0.46f, new(0, 0, right * -126)), (0.55f, new(0, 0, right * -114)),
                (0.64f, new(0, 0, right * -126))])
            .Move($"{side} trail", [(0.45f, default), (0.68f, new(0, 0.05f, -0.2f)), (0.84f, new(right * 0.06f, -0.02f, -0.5f))])
            .Turn($"{side} trail", [(0.45f, default), (0.68f, new(16, right * -16, 0)), (0.84f, new(-42, right * -24, 0)), (0.94f, new(-38, right * -24, 0))]));

    /// <summary>
    /// The battery dips 0.05, shoots up to 0.46, drops to 0.36 and rests at 0.38. Repulse waits for
    /// the whole clip before its first shot, so longer keys also delay the firing.
    /// </summary>
    static readonly Clip Defence = new Clip("defence")
        .Move("battery", [(0, default), (0.15f, new(0, -0.05f, -0.08f)), (0.45f, new(0, 0.46f, 0.2f)), (0.6f, new(0, 0.36f, 0.16f)),
            (0.8f, new(0, 0.38f, 0.17f))]);

    protected override Vector3 Tower => new(1.7f, 0.62f, 1.3f);
    protected override Sound Engine => TankSounds.HeavyEngine;

    /// <summary>
    /// The cradle becomes gunRoot, which the turret pitches and slides by code. Fold therefore
    /// moves the "gun chase" and leaves the cradle alone; a clip on the cradle would contend with
    /// SwingTo.
    /// </summary>
    protected override BaseTurret Arm(SceneObject turret)
    {
        turret.Part("battery").Add(new CannonStateAxisCtrl { target = turret.Part("cradle") });
        return new ItalianCannonTurret
        {
            gunRoot = turret.Part("cradle"),
            shellOriginRoot = turret.Part("gun muzzle"),
            launchSound = GunSounds.Howitzer,
            baseFX = turret.Fires("gun", Fire, seconds: 1),
            LeftGun = turret.Barrel("gun left", Spark),
            RightGun = turret.Barrel("gun right", Spark),
        };
    }

    protected override Skill[] Skills(SceneObject stand)
    {
        foreach (var side in new[] { "left", "right" })
            stand.Part($"{side} leg").Add(new ItalianCannonBrake());
        // Arm's turret must already hang below the stand here, for the ! checks nothing.
        var gun = stand.FindBelow<ItalianCannonTurret>()!;
        var view = new ItalianCannonCamProxy
        {
            cannonPos = stand.Add(new SceneObject("cannon view", at: new(0, 3.1f, -4.6f), turn: new(14, 0, 0))),
            strip = stand.Part("strip").Get<StripPlace>(),
            hePos = stand.Add(new SceneObject("battery view", at: new(0, 2.1f, -2.2f), turn: new(12, 0, 0))),
        };
        // It starts in the same pose as "cannon view"; whoever changes one set of numbers parts
        // the two.
        stand.Add(new SceneObject("view", at: new(0, 3.1f, -4.6f), turn: new(14, 0, 0)) { view });
        // The order counts: Repulse holds the cooldown of SkillAt(0) while it runs, and means the
        // Emplacement.
        return
        [
            new Emplacement { Gun = gun, View = view, Folding = stand.Add(FoldDown()) },
            new Repulse { Gun = gun, View = view, Battery = stand.Add(BringOut()) },
        ];
    }

    /// <summary>
    /// The cues follow Fold's keys: at 0.46 the wheels strike the ground, at 0.84 the trails dig
    /// in, at 1.42 the barrel is furthest out. The right wheel's cue has dust but no sound, so one
    /// clack serves both wheels.
    /// </summary>
    static Folding FoldDown() => new()
    {
        Clip = Fold,
        Cues =
        [
            new(0, FoldSounds.Ratchet),
            new(0.46f, FoldSounds.Clack, "Effects/Dust", "left ground"),
            new(0.46f, Effect: "Effects/Dust", Part: "right ground"),
            new(0.5f, ItalianCannonSounds.DrumRoll),
            new(0.84f, ItalianCannonSounds.Spade, "Effects/Dust", "furrow"),
            new(1.42f, ItalianCannonSounds.Fanfare),
        ],
        CuesBack = [new(0.1f, FoldSounds.Ratchet), new(0.7f, ItalianCannonSounds.Spade), new(1.1f, FoldSounds.Clack, "Effects/Dust")],
    };

    /// <summary>
    /// The clack at 0.45 meets the highest key of Defence.
    /// </summary>
    static Folding BringOut() => new()
    {
        Clip = Defence,
        Cues = [new(0.1f, FoldSounds.Ratchet), new(0.45f, FoldSounds.Clack)],
        CuesBack = [new(0.3f, FoldSounds.Ratchet), new(0.7f, FoldSounds.Clack)],
    };

    /// <summary>Moves what there is on both sides.</summary>
    static Clip Both(Clip clip, Func<Clip, string, int, Clip> side) => side(side(clip, "left", -1), "right", 1);
}
