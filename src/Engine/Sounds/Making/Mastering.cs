namespace Engine.Sounds.Making;

/// <summary>Brings finished sounds to the loudness they should have beside all others, without clipping.</summary>
static class Mastering
{
    const int Hop = Wave.Rate / 20;

    /// <summary>How loud the loudest 0.2 seconds are, in decibels: that is what one remembers of a noise.</summary>
    public static float Loudest(params float[][] channels)
    {
        var power = PowerOf(channels);
        return Decibels(Enumerable.Range(0, power.Length - 3).Max(i => power[i] + power[i + 1] + power[i + 2] + power[i + 3]) / 4);
    }

    /// <summary>How loud it is as a whole, in decibels: that is what counts for music.</summary>
    public static float Average(params float[][] channels) => Decibels(PowerOf(channels).Average());

    /// <summary>Brings a mono sound to a loudness, cuts the silence at its end and fades it out.</summary>
    public static Samples Finish(Wave wave, float loudness)
    {
        const int FadeLength = 800;
        wave.HighPass(28);
        var channel = wave.Samples;
        if (!wave.IsLoop)
        {
            var silence = wave.Peak * 0.001f;
            var length = Math.Min(channel.Length, Array.FindLastIndex(channel, x => Math.Abs(x) > silence) + 300);
            channel = channel[..length];
            for (var i = 0; i < Math.Min(length, FadeLength); i++)
                channel[length - 1 - i] *= i / (float)FadeLength;
        }
        return Finish([channel], loudness - Loudest(channel), ceiling: 0.84f);
    }

    /// <param name="gain">In decibels.</param>
    /// <param name="ceiling">No sample goes beyond it.</param>
    public static Samples Finish(float[][] channels, float gain, float ceiling)
    {
        var factor = MathF.Pow(10, gain / 20);
        foreach (var channel in channels)
            for (var i = 0; i < channel.Length; i++)
                channel[i] *= factor;
        Limit(ceiling, channels);
        return Samples.From(channels);
    }

    /// <summary>The power of each twentieth of a second, weighed as the ear does: bass counts less, presence more.</summary>
    static double[] PowerOf(float[][] channels)
    {
        var power = new double[channels[0].Length / Hop + 4];
        foreach (var channel in channels)
        {
            var heard = new Wave(channel).Copy().HighPass(60, 0.5f);
            heard.Plus(heard.Copy().HighPass(1500), 0.58f);
            for (var i = 0; i < channel.Length; i++)
                power[i / Hop] += heard.Samples[i] * heard.Samples[i] / Hop;
        }
        return power;
    }

    static float Decibels(double power) => 10 * (float)Math.Log10(power + 1e-12);

    /// <summary>Looks both ways, and over the end: the gain is already down when a peak comes, and recovers slowly after it.</summary>
    static void Limit(float ceiling, float[][] channels)
    {
        const float Approach = 1.02f, Recovery = 1.0004f; // each sample; about 1 and 60 ms
        var length = channels[0].Length;
        var gain = new float[length];
        Array.Fill(gain, 1);
        foreach (var channel in channels)
            for (var i = 0; i < length; i++)
                gain[i] = Math.Min(gain[i], ceiling / (Math.Abs(channel[i]) + 1e-9f));
        for (var i = 2 * length - 2; i >= 0; i--)
            gain[i % length] = Math.Min(gain[i % length], gain[(i + 1) % length] * Approach);
        for (var i = 1; i < 2 * length; i++)
            gain[i % length] = Math.Min(gain[i % length], gain[(i - 1) % length] * Recovery);
        foreach (var channel in channels)
            for (var i = 0; i < length; i++)
                channel[i] *= gain[i];
    }
}
