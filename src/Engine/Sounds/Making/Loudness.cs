namespace Engine.Sounds.Making;

/// <summary>How loud something is for the ear, in decibels: bass counts less, presence more.</summary>
/// <remarks>Broadcasters measure the same in LUFS. Theirs are 0.4 higher, and 3 for a mono sound, as it comes from both sides.</remarks>
static class Loudness
{
    const int PerSecond = 20, Hop = Wave.Rate / PerSecond;

    /// <summary>The loudest moment: that is what one remembers of a noise.</summary>
    /// <param name="seconds">How long a moment is, up to 0.4.</param>
    public static float Loudest(float seconds, params float[][] channels)
    {
        var (power, hops) = (PowerOf(channels), (int)MathF.Round(seconds * PerSecond));
        return Decibels(Enumerable.Range(0, power.Length - hops + 1).Max(i => power[i..(i + hops)].Sum()) / hops);
    }

    /// <summary>All of it: that is what counts for music.</summary>
    public static float Average(params float[][] channels) => Decibels(PowerOf(channels).Average());

    /// <summary>The power of each twentieth of a second, and some silence.</summary>
    static double[] PowerOf(float[][] channels)
    {
        var power = new double[channels[0].Length / Hop + 8];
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
}
