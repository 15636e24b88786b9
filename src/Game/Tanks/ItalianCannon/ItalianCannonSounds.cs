using Engine.Sounds.Making;

namespace Game.Tanks.ItalianCannon;

/// <summary>An old gun that takes itself seriously.</summary>
public static class ItalianCannonSounds
{
    /// <summary>Something great is about to happen.</summary>
    public static readonly Sound DrumRoll = new SoundEffect("6AudioSource/FX/ItalianCannon/DrumRoll", SoundKind.Thing, 1, variants: 2, make: synth => synth
        .Beat(18, (beat, hit) => hit.Thump(hit.Vary(250), 170, 0.02f, 0.09f)
            .Plus(hit.WhiteNoise().BandPass(2600, 0.9f).Envelope(0.0005f, 0.07f), 0.8f).Gain(0.35f + beat * 0.036f))
        .Room(0.2f, 0.2f));

    /// <summary>It has happened: a drum, and cymbals.</summary>
    public static readonly Sound Fanfare = new SoundEffect("6AudioSource/FX/ItalianCannon/Fanfare", SoundKind.Thing, 1.3f, make: synth => synth
        .Thump(180, 62, 0.04f, 0.5f).Drive(1.8f)
        .Plus(synth.WhiteNoise().HighPass(4200).Envelope(0.001f, 0.8f), 0.55f)
        .Plus(synth.Strike(9000).Ring(synth.Vary(420), Bodies.Steel), 0.35f)
        .Room(0.35f, 0.25f));

    /// <summary>A spade goes into the ground.</summary>
    public static readonly Sound Spade = new SoundEffect("6AudioSource/FX/ItalianCannon/Spade", SoundKind.Thing, 0.5f, variants: 2, make: synth => synth
        .Thump(210, 70, 0.03f, 0.2f)
        .Plus(synth.Strike(5000).Ring(synth.Vary(900), Bodies.Steel).Envelope(0, 0.1f), 0.3f)
        .Plus(synth.Debris(700, 900, 0.3f), 0.5f));

    /// <summary>The great gun, folded: a door as large as a town's, its bolt, and its echo.</summary>
    public static readonly Sound Bombard = new SoundEffect("6AudioSource/FX/ItalianCannon/Bombard", SoundKind.Weapon, 2, variants: 3, make: synth => synth
        .Thump(260, 44, 0.07f, 0.4f).Drive(2.4f)
        .Plus(synth.Blast(4000, 300, 0.1f, 0.25f), 1.3f)
        .Plus(synth.Strike(2500).Ring(synth.Vary(190), Bodies.Wood).Full(), 1.5f)
        .Plus(synth.Crack(1300), 1.5f)
        .Drive(1.8f).Punch(1.6f, 0.04f)
        .Plus(synth.Clunk(300, 0.8f), 1.8f, at: 0.22f)
        .Echo(0.42f, 0.35f).Room(0.6f, 0.15f));
}
