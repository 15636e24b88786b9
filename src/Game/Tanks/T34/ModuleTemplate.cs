/*
 * Builds the four turret modules of the T34, one for each resource name. The static models and
 * clips are shared by all builds; Build pairs them by name, wraps the clip in a Folding with its
 * sounds, and adds the component that plays it. Clips and Build look up pieces and marks by the
 * names given while drawing, so a name has to change in both places.
 */
using Game.Combat.Effects;
using Game.Combat.Skills;
using Game.Combat.Sounds;
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T34;

/// <summary>The modules that a player can choose for the T34: a vacuum cleaner, a toolbox, two missiles, and a snorkel.</summary>
[Resource("TankComponent/1034000"), Resource("TankComponent/1034001"), Resource("TankComponent/1034002"), Resource("TankComponent/1034003")]
sealed class ModuleTemplate : Template
{
    static readonly Paint Red = new(0xD8453A, 0.3f);

    static readonly MuzzleFire Puff = new() { Size = 0.9f, Length = 0.8f, Petals = 5, Spread = new(30, 60), Smoke = 14, Sparks = 0 };

    static readonly ModuleModel Vacuum = new(static pen =>
    {
        pen.In(Yellow).Lathe(20, (0.2f, 0), (0.27f, 0.06f), (0.27f, 0.3f), (0.24f, 0.36f), (0, 0.36f));
        pen.In(Dark).Hoop(new(0, 0.17f, 0), Vector3.UnitY, 0.27f, 0.03f);
        pen.Mark("tube muzzle", at: new(0, 0.54f, 0), turn: new(-45, 0, 0)); // clear of its own turret
        // The lid's origin lies 0.2 behind the axis and its shape is drawn 0.2 forward again, so
        // Uncap swings it about its rear edge and not its middle.
        var lid = pen.Piece("lid", at: new(0, 0.36f, -0.2f));
        lid.In(Steel).At(0, 0, 0.2f).Lathe(18, (0.22f, 0), (0.2f, 0.05f), (0.06f, 0.09f), (0, 0.13f));
    });

    static readonly ModuleModel Toolbox = new(static pen =>
    {
        pen.In(Red).Box(0, 0.13f, 0, 0.58f, 0.26f, 0.3f);
        pen.In(Cream).Box(0, 0.13f, -0.15f, 0.1f, 0.16f, 0.02f, 0.005f);
        // The second bar of the cross is 0.001 deeper, so that the two faces do not coincide and
        // flicker.
        pen.In(Cream).Box(0, 0.13f, -0.15f, 0.16f, 0.1f, 0.021f, 0.005f);
        var lid = pen.Piece("lid", at: new(0, 0.26f, 0.14f));
        lid.In(Red).Box(0, 0.04f, -0.14f, 0.6f, 0.08f, 0.32f);
        lid.In(Steel).Box(0, 0.1f, -0.14f, 0.26f, 0.05f, 0.05f, 0.015f);
        var wrench = pen.Piece("wrench", at: new(0, 0.1f, 0), turn: new(0, 0, 20));
        wrench.In(Steel).Box(0, 0, 0, 0.06f, 0.24f, 0.04f, 0.01f);
        wrench.In(Steel).Hoop(new(0, 0.16f, 0), Vector3.UnitZ, 0.06f, 0.04f, 10);
        // The 0.62 forward cancels the 0.62 by which T34Model sets the module behind the turret's
        // axis.
        pen.Mark("tank", at: new(0, -0.85f, 0.62f)); // whose middle that is, however its turret turns
    });

    static readonly ModuleModel Missiles = new(static pen =>
    {
        pen.In(Steel).Box(0, 0.05f, 0, 0.5f, 0.1f, 0.26f);
        var rack = pen.Piece("rack", at: new(0, 0.14f, 0));
        foreach (var (name, right) in new[] { ("left", -1), ("right", 1) })
        {
            rack.LaunchTube(TeamFitting, new(right * 0.17f, 0.06f, -0.28f), Vector3.UnitZ, radius: 0.13f, length: 0.56f, Yellow);
            // T34_X3 launches from these marks, just beyond the tube's end: -0.28 + 0.56 = 0.28,
            // against 0.3.
            rack.Mark($"{name} tube", at: new(right * 0.17f, 0.06f, 0.3f));
        }
    });

    static readonly ModuleModel Snorkel = new(static pen =>
    {
        pen.In(Steel).Box(0, 0.08f, 0, 0.4f, 0.16f, 0.24f);
        // Two nested pieces: T34_X4 turns the outer one to keep it upright, while Surface raises
        // the inner one, so neither overwrites the other.
        var tube = pen.Piece("tube", at: new(0.1f, 0.1f, 0)).Piece("pipe");
        tube.In(Yellow).Rod(new(0, -0.85f, 0), new(0, 0.5f, 0), 0.06f); // most of it is in the hull
        tube.In(Yellow).Tube(0.06f, new(0, 0.5f, 0), new(0, 0.58f, -0.03f), new(0, 0.6f, -0.11f));
        tube.In(Red).Hoop(new(0, 0.38f, 0), Vector3.UnitY, 0.062f, 0.03f, 12);
        // It rises with the pipe, and T34_X4 compares its height with the water level.
        tube.Mark("cap", at: new(0, 0.62f, -0.1f));
    });

    static readonly Clip Uncap = new Clip("uncap").Turn("lid", [(0, default), (0.4f, new(-105, 0, 0)), (0.5f, new(-95, 0, 0))], Ease.Out);

    /// <summary>
    /// The wrench starts at 0.3 s, when the lid is nearly open, and its full turn ends at 0.8 s,
    /// before the first repair at 1 s.
    /// </summary>
    static readonly Clip Unpack = new Clip("unpack").Turn("lid", [(0, default), (0.35f, new(112, 0, 0)), (0.45f, new(100, 0, 0))], Ease.Out)
        .Move("wrench", [(0.3f, default), (0.7f, new(0, 0.34f, 0)), (0.8f, new(0, 0.3f, 0))], Ease.Out).Turn("wrench", [(0.3f, default), (0.8f, new(0, 360, 0))]);

    static readonly Clip Aim = new Clip("aim").Move("rack", [(0, default), (0.35f, new(0, 0.3f, 0)), (0.5f, new(0, 0.26f, 0))], Ease.Out)
        .Turn("rack", [(0.1f, default), (0.5f, new(-14, 0, 0))]);

    static readonly Clip Surface = new Clip("surface").Move("pipe", [(0, default), (0.55f, new(0, 0.95f, 0)), (0.7f, new(0, 0.88f, 0))], Ease.Out);

    protected override SceneObject Build(string name)
    {
        // The last arm serves 1034003. The switch below must choose alike, since a component's
        // marks exist only on its own model.
        var (model, clip) = name switch
        {
            "1034000" => (Vacuum, Uncap),
            "1034001" => (Toolbox, Unpack),
            "1034002" => (Missiles, Aim),
            _ => (Snorkel, Surface),
        };
        // The wrench cues reuse the times at which T34_X2 repairs, so sound and repair keep step,
        // although they run on past the clip's last key at 0.8 s.
        var folding = new Folding
        {
            Clip = clip,
            Cues = [new(0, FoldSounds.Ratchet), new(clip.Length, FoldSounds.Clack),
                .. name == "1034001" ? T34_X2.Repairs.Select(static time => new Cue(time, T34Sounds.Wrench, Mending.Path, Part: "tank")) : []],
            CuesBack = [new(0, FoldSounds.Ratchet), new(clip.Length, FoldSounds.Clack)],
        };
        var stand = model.Stand();
        var made = new SceneObject(name) { stand, folding };
        made.Add(name switch
        {
            "1034000" => new T34_X1 { Folding = folding, xOrigion = stand.Part("tube muzzle"), fireFX = stand.Fires("tube", Puff, kicks: false) },
            "1034001" => new T34_X2 { Folding = folding },
            "1034002" => new T34_X3 { Folding = folding, shell1Origion = stand.Part("left tube"), shell2Origion = stand.Part("right tube") },
            _ => (BaseT34Cpnt)new T34_X4
            {
                Folding = folding,
                tubeRoot = stand.Part("tube"),
                tubeCapTrans = stand.Part("cap"),
                inWaterSound = made.Add(new SoundSource { Sound = T34Sounds.Gurgle, Loops = true }),
            },
        });
        return made;
    }
}
