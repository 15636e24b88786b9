using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Presentation.Audio;

/// <summary>What is to be heard on the floor of a bathroom.</summary>
public static class BathSounds
{
    /// <summary>Wet powder: it tries, and gives up.</summary>
    public static readonly Sound Fizzle = new SoundEffect("6AudioSource/Bath/Fizzle", SoundKind.Thing, 0.9f, variants: 3, make: synth => synth
        .Strike(5000).Ring(synth.Vary(820), Bodies.Steel).Envelope(0, 0.06f).Full().Gain(0.6f)
        .Plus(synth.WhiteNoise().BandPass(Fall(synth.Vary(4200), 900, 0.25f), 1.1f).Shape(Puffs(19, 2)).Envelope(0.02f, 0.5f), 1.1f, at: 0.05f)
        .Plus(synth.Bubbles(22, 520).Envelope(0.05f, 0.4f), 0.5f, at: 0.25f));

    /// <summary>A plug of rubber leaves its drain, or gets back into it.</summary>
    public static readonly Sound Plop = new SoundEffect("6AudioSource/Bath/Plop", SoundKind.Thing, 0.8f, variants: 3, make: synth =>
    {
        var low = synth.Vary(230, 0.08f);
        return synth.Sine(Of(t => low * (1 + 2.6f * Math.Min(1, t * 14)))).Drive(1.8f).Envelope(0.004f, 0.12f).Full().Gain(1.4f)
            .Plus(synth.Strike(4000).Ring(synth.Vary(380), Bodies.Rubber).Full(), 0.8f)
            .Plus(synth.Bubbles(50, 460).Envelope(0.02f, 0.35f), 0.7f, at: 0.09f)
            .Room(0.3f, 0.25f);
    });
}
