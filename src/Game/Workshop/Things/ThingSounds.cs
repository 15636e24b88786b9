using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Workshop.Things;

/// <summary>What the things on built maps sound like.</summary>
static class ThingSounds
{
    /// <summary>A number of tin falls over: one enemy less.</summary>
    public static readonly Sound Counter = new SoundEffect("6AudioSource/Workshop/Counter", SoundKind.Thing, 0.5f, variants: 3, make: static synth => synth
        .Strike(6000).Ring(synth.Vary(820), Bodies.Steel).Envelope(0, 0.08f).Full()
        .Plus(synth.Strike(8000).Ring(synth.Vary(1320), Bodies.Coin).Envelope(0, 0.2f).Full(), 0.6f, at: 0.07f));

    /// <summary>The bar flies up, and a brass bell rings twice.</summary>
    public static readonly Sound WayOut = new SoundEffect("6AudioSource/Workshop/WayOut", SoundKind.Thing, 2.2f, static synth => synth
        .Strike(5000).Ring(360, Bodies.Spring).Envelope(0, 0.35f).Full()
        .Plus(synth.Strike(8000).Ring(1175, Bodies.Bar).Full(), 1.1f, at: 0.16f)
        .Plus(synth.Strike(8000).Ring(1568, Bodies.Bar).Full(), 1.1f, at: 0.5f)
        .Plus(synth.Chimes(0.06f, 1175, 1568, 2349), 0.5f, at: 0.5f)
        .Room(0.35f, 0.3f));

    /// <summary>Chalk writes on a slate: tock, scratch, tock.</summary>
    public static readonly Sound Chalk = new SoundEffect("6AudioSource/Workshop/Chalk", SoundKind.Thing, 0.25f, variants: 5, make: static synth => synth
        .Strike().Ring(synth.Vary(1500, 0.1f), Bodies.Wood).Full()
        .Plus(synth.PinkNoise().BandPass(synth.Vary(2600, 0.25f), 2.5f).Shape(Puffs(70, 2)).Envelope(0.01f, 0.06f, 0.05f).Full(), 0.5f, at: 0.02f)
        .Plus(synth.Strike().Ring(synth.Vary(1200, 0.1f), Bodies.Wood).Full(), 0.7f, at: 0.12f));

    /// <summary>A musical box plays the first notes of its tune: one comes back here.</summary>
    public static readonly Sound MusicBox = new SoundEffect("6AudioSource/Workshop/MusicBox", SoundKind.Thing, 1.8f, static synth => synth
        .Chimes(0.12f, 1047, 1319, 1568, 2093).Plus(synth.Beat(11, static (_, tooth) => tooth.Strike(7000).Ring(1500, Bodies.Steel).Envelope(0, 0.02f).Full()).Envelope(0.01f, 0.7f), 0.15f)
        .Room(0.3f, 0.3f));
}
