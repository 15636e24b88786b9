using Engine.Sounds.Making;
using static Engine.Sounds.Making.Curve;

namespace Game.Tanks.PuppetTank;

/// <summary>A jester with bells, and strings that are plucked.</summary>
public static class PuppetTankSounds
{
    static readonly Partial[] Gut = [new(1, 1, 0.5f), new(2, 0.55f, 0.35f), new(3, 0.4f, 0.24f), new(4, 0.22f, 0.16f), new(5, 0.15f, 0.1f)];

    /// <summary>It kicks itself free, and its bells jingle as it turns over.</summary>
    public static readonly Sound Jingle = new SoundEffect("6AudioSource/FX/PuppetTank/Jingle", SoundKind.Thing, 1.2f, variants: 2, make: synth => synth
        .Clunk(synth.Vary(420), 0.8f)
        .Plus(synth.PinkNoise().BandPass(Line(300, 1100, 0.5f), 1.5f).LowPass(2500).Envelope(0.05f, 0.6f), 0.8f)
        .Plus(synth.Beat(9, static (bell, hit) => hit.Strike(5000).Ring(hit.Vary(1500 + bell % 3 * 230, 0.04f), Bodies.Coin)), 0.8f)
        .Room(0.2f, 0.2f));

    /// <summary>Four strings are tied to somebody, and drawn tight.</summary>
    public static readonly Sound Tie = new SoundEffect("6AudioSource/FX/PuppetTank/Tie", SoundKind.Thing, 1.2f, variants: 2, make: synth =>
        Pluck(synth, synth.Vary(1), 622, 440, 370, 294).Plus(synth.Thump(240, 70, 0.04f, 0.25f), 0.8f).Drive(1.2f).Room(0.3f, 0.25f));

    /// <summary>They let go, and fly up.</summary>
    public static readonly Sound Untie = new SoundEffect("6AudioSource/FX/PuppetTank/Untie", SoundKind.Thing, 0.9f, variants: 2, make: synth =>
        Pluck(synth, synth.Vary(1), 392, 587).Plus(synth.Sine(Line(380, 1300, 0.22f)).Envelope(0.01f, 0.22f), 0.3f).Room(0.25f, 0.2f));

    /// <summary>Plucks one string after the other.</summary>
    /// <param name="pitch">By how much all are out of tune.</param>
    /// <param name="hertz">The last one first.</param>
    static Wave Pluck(Synth synth, float pitch, params ReadOnlySpan<float> hertz)
    {
        var sound = synth.Silence();
        for (var i = 0; i < hertz.Length; i++)
            sound = sound.Plus(synth.Strike(5000).Ring(hertz[i] * pitch, Gut), at: 0.07f * (hertz.Length - 1 - i));
        return sound;
    }
}
