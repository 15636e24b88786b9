using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Presentation.Audio;

/// <summary>What one hears at a birthday party.</summary>
public static class PartySounds
{
    public static readonly Sound Pop = new SoundEffect("6AudioSource/Party/Pop", SoundKind.Hit, 0.5f, variants: 3, make: synth => synth
        .Crack(synth.Vary(2600)).Gain(1.6f)
        .Plus(synth.Thump(430, 140, 0.012f, 0.09f), 0.9f)
        .Plus(synth.WhiteNoise().BandPass(synth.Vary(1700), 0.8f).Envelope(0.001f, 0.06f), 1.2f)
        .Room(0.2f, 0.2f));

    /// <summary>Somebody has let go of a balloon, and it flutters through the room.</summary>
    public static readonly Sound Flutter = new SoundEffect("6AudioSource/Party/Flutter", SoundKind.Thing, 1.7f, variants: 3, make: synth =>
    {
        var (low, rate) = (synth.Vary(170, 0.1f), synth.Vary(2.6f, 0.2f));
        var pitch = Of(t => low * (1 + 0.3f * MathF.Sin(MathF.Tau * rate * t)) * (1.15f - 0.4f * t));
        return synth.Saw(pitch).BandPass(Of(t => 1000 + 500 * MathF.Sin(MathF.Tau * rate * t)), 0.9f)
            .Plus(synth.PinkNoise().BandPass(2400, 0.8f), 0.9f)
            .Shape(Puffs(38, 1.6f)).Envelope(0.02f, 0.22f, 1.05f).Full().Room(0.15f, 0.12f);
    });
}
