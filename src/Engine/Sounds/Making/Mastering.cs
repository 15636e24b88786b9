namespace Engine.Sounds.Making;

/// <summary>Brings finished sounds to the loudness they should have beside all others, without clipping.</summary>
static class Mastering
{
    /// <summary>Seconds of a noise that one remembers.</summary>
    public const float Moment = 0.2f;

    /// <summary>Brings the loudest moment of a mono sound to a loudness, cuts the silence at its end and fades it out.</summary>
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
        return Finish([channel], loudness - Loudness.Loudest(Moment, channel), ceiling: 0.84f);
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
