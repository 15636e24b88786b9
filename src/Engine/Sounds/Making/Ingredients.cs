using static Engine.Sounds.Making.Curve;

namespace Engine.Sounds.Making;

/// <summary>What most sounds are made of. A shot is a crack, a thump and a blast.</summary>
public static class Ingredients
{
    /// <summary>The body of a blow: a tone that falls.</summary>
    /// <param name="time">Seconds in which the pitch falls.</param>
    /// <param name="decay">Seconds until it cannot be heard any more.</param>
    public static Wave Thump(this Synth synth, float from, float to, float time, float decay) =>
        synth.Sine(Fall(synth.Vary(from), synth.Vary(to), time)).Envelope(0.001f, decay);

    /// <summary>Hot air: noise that grows dull.</summary>
    public static Wave Blast(this Synth synth, float bright, float dull, float time, float decay) =>
        synth.PinkNoise().LowPass(Fall(synth.Vary(bright, 0.15f), dull, time), 0.9f).HighPass(130).Envelope(0.0005f, decay).Full();

    /// <summary>The first instant of a shot; a small loudspeaker lives on it.</summary>
    public static Wave Crack(this Synth synth, float hertz = 2500) =>
        synth.WhiteNoise().HighPass(synth.Vary(hertz, 0.15f)).Envelope(0, 0.03f).Full();

    /// <summary>What sets a body ringing.</summary>
    /// <param name="hardness">In hertz: a soft mallet has 2000, a hammer 10000.</param>
    public static Wave Strike(this Synth synth, float hardness = 6000) => synth.Click().LowPass(hardness, 0.5f).Full();

    /// <summary>Bits that fly and fall.</summary>
    public static Wave Debris(this Synth synth, float perSecond, float hertz, float decay) =>
        synth.Crackle(Fall(perSecond, perSecond * 0.05f, 0.2f)).Ring(synth.Vary(hertz), Bodies.Wood).Envelope(0.04f, decay).Full();

    /// <summary>A note of a glockenspiel.</summary>
    public static Wave Chime(this Synth synth, float hertz) => synth.Strike(9000).Ring(hertz, Bodies.Bar);

    /// <param name="gap">Seconds from one to the next.</param>
    public static Wave Chimes(this Synth synth, float gap, params ReadOnlySpan<float> hertz)
    {
        var all = synth.Silence();
        for (var i = 0; i < hertz.Length; i++)
            all.Plus(synth.Chime(hertz[i]), 1, i * gap);
        return all;
    }

    /// <summary>Metal parts that lock.</summary>
    public static Wave Clunk(this Synth synth, float hertz, float weight) =>
        synth.Strike(5000).Ring(synth.Vary(hertz), Bodies.Steel).Envelope(0, 0.16f).Full()
            .Plus(synth.Thump(hertz * 0.7f, hertz * 0.35f, 0.02f, 0.12f), weight)
            .Plus(synth.Crack(), 0.35f);

    public static Wave Bubbles(this Synth synth, int count, float hertz)
    {
        var all = synth.Silence();
        for (var i = 0; i < count; i++)
        {
            var (low, length) = (synth.Vary(hertz, 0.5f), synth.Vary(0.06f, 0.5f));
            var bubble = new Synth(length * 1.5f).Sine(Of(t => low * (1 + 6 * t))).Envelope(0.004f, length);
            all.Plus(bubble, 0.4f, synth.Seconds * 0.75f * i / count * synth.Vary(1, 0.3f));
        }
        return all;
    }

    /// <summary>The same thing again and again, evenly over the whole length: the links of a track, the slats of a conveyor.</summary>
    /// <param name="hit">Makes each one, with a synthesiser of its own.</param>
    public static Wave Beat(this Synth synth, int count, Func<int, Synth, Wave> hit)
    {
        var all = synth.Silence();
        for (var i = 0; i < count; i++)
            all.Plus(hit(i, new(0.15f, 1000 * synth.Seed + i)), 1, synth.Seconds * i / count);
        return all;
    }
}
