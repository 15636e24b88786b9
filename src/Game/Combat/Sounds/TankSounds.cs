using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Combat.Sounds;

/// <summary>What a tank sounds like while it drives and turns. Pitch and volume follow its speed.</summary>
public static class TankSounds
{
    public static readonly Sound Engine = new SoundEffect("6AudioSource/FX/TankEngine", SoundKind.Motor, 2, isLoop: true, make: synth => synth
        .Saw(80).BandPass(480, 0.7f).Drive(3)
        .Plus(synth.Saw(40).LowPass(170), 0.3f)
        .Plus(synth.PinkNoise().BandPass(900, 0.8f).Shape(Puffs(80, 4)), 2.2f)
        .Plus(synth.Square(320).LowPass(1500), 0.15f)
        .Shape(Wave(0.85f, 0.15f, 20)));

    /// <summary>Small and eager: for those who are quick.</summary>
    public static readonly Sound LightEngine = new SoundEffect("6AudioSource/FX/LightEngine", SoundKind.Motor, 2, isLoop: true, make: synth => synth
        .Square(174).BandPass(700, 1.2f).Drive(1.5f)
        .Plus(synth.PinkNoise().BandPass(2400, 1).Shape(Puffs(29, 5)), 1.5f));

    /// <summary>One can count its strokes.</summary>
    public static readonly Sound HeavyEngine = new SoundEffect("6AudioSource/FX/HeavyEngine", SoundKind.Motor, 2, isLoop: true, make: synth => synth
        .Saw(56).BandPass(230, 0.7f).Drive(3.5f)
        .Plus(synth.Saw(28).LowPass(130), 0.5f)
        .Plus(synth.PinkNoise().BandPass(520, 0.8f).Shape(Puffs(28, 3)), 2.6f)
        .Plus(synth.PinkNoise().BandPass(1900, 1.2f).Shape(Puffs(14, 6)), 0.5f)
        .Shape(Wave(0.8f, 0.2f, 14)));

    /// <summary>A hum without any strokes.</summary>
    public static readonly Sound ElectricEngine = new SoundEffect("6AudioSource/FX/ElectricEngine", SoundKind.Motor, 2, isLoop: true, make: synth => synth
        .Saw(150).LowPass(700, 1.4f)
        .Plus(synth.Saw(151).LowPass(700), 0.7f)
        .Plus(synth.Sine(900), 0.12f)
        .Plus(synth.Sine(1205), 0.07f)
        .Plus(synth.PinkNoise().BandPass(2600, 1.5f), 0.2f));

    public static readonly Sound Tracks = new SoundEffect("6AudioSource/FX/Tracks", SoundKind.Motor, 1, isLoop: true, make: synth => synth
        .Beat(16, (link, hit) => hit.Strike(5000).Ring(hit.Vary(link % 4 == 0 ? 620 : 760, 0.04f), Bodies.Steel).Envelope(0, 0.07f))
        .Plus(synth.PinkNoise().BandPass(1800).Shape(Puffs(16, 3)), 0.25f));

    /// <summary>Tons come down on their springs, which squeak, and lift them once more.</summary>
    public static readonly Sound Landing = new SoundEffect("6AudioSource/FX/Landing", SoundKind.Hit, 0.9f, variants: 3, make: synth => synth
        .Thump(190, 62, 0.04f, 0.25f).Drive(1.8f)
        .Plus(synth.Strike(3200).Ring(synth.Vary(210, 0.08f), Bodies.Steel).Envelope(0, 0.2f), 0.3f)
        .Plus(synth.Blast(2200, 400, 0.05f, 0.12f), 0.7f)
        .Punch(0.5f)
        .Plus(synth.Saw(Wave(synth.Vary(470), 150, 4.5f)).BandPass(1500, 3).Envelope(0.04f, 0.4f, 0.08f).Full(), 0.7f, at: 0.05f)
        .Plus(synth.Clunk(330, 0.8f), 0.7f, at: 0.27f)
        .Room(0.15f, 0.15f));

    /// <summary>The motor that turns the turret. Its two tones are exact multiples, or they would tick at the seam.</summary>
    public static readonly Sound Turret = new SoundEffect("6AudioSource/FX/Turret", SoundKind.Motor, 1, isLoop: true, make: synth => synth
        .Saw(172).Plus(synth.Saw(344), 0.6f).BandPass(900, 0.8f)
        .Plus(synth.PinkNoise().BandPass(2200).Shape(Puffs(43, 3)), 0.35f)
        .Shape(Wave(0.9f, 0.1f, 6)));
}
