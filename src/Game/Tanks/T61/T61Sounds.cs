using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.T61;

/// <summary>A rowing boat.</summary>
public static class T61Sounds
{
    /// <summary>The oarlock creaks, and the blade pulls a whirl through the water.</summary>
    public static readonly Sound Stroke = new SoundEffect("6AudioSource/FX/T61/Stroke", SoundKind.Thing, 0.8f, variants: 3, make: synth => synth
        .WhiteNoise().BandPass(Fall(synth.Vary(700), 1900, 0.25f), 0.8f).Envelope(0.03f, 0.4f)
        .Plus(synth.Thump(180, 80, 0.04f, 0.16f), 0.7f)
        .Plus(synth.Bubbles(14, 520), 0.6f, at: 0.1f)
        .Plus(synth.Saw(Line(210, 260, 0.16f)).BandPass(850, 5).Envelope(0.03f, 0.14f), 0.3f)
        .Room(0.15f, 0.12f));

    /// <summary>A little ship's bell: all aboard.</summary>
    public static readonly Sound Bell = new SoundEffect("6AudioSource/FX/T61/Bell", SoundKind.Thing, 0.9f, synth => synth
        .Chimes(0.14f, 1397, 1397)
        .Plus(synth.Chimes(0.14f, 2093, 2093), 0.35f)
        .Room(0.25f, 0.2f));
}
