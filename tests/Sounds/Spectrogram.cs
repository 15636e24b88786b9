namespace Tests.Sounds;

/// <summary>What the ear knows a sound by: how strong each pitch is at each moment, whatever the loudness of the whole.</summary>
sealed class Spectrogram
{
    const int Window = 1024, Step = Mixer.Rate / 50, Moments = 60, Bands = 40;

    /// <summary>Decibels below the loudest at which nothing is heard any more.</summary>
    const float Silence = 45;

    /// <summary>Lets each moment come and go softly.</summary>
    static readonly float[] Swell = [.. Enumerable.Range(0, Window).Select(static i => 0.5f - 0.5f * MathF.Cos(MathF.Tau * i / Window))];

    /// <summary>Where the bands begin, from 60 hertz up to 14000, among the lines of the transform.</summary>
    static readonly int[] Edges = [.. Enumerable.Range(0, Bands + 1).Select(static i => (int)MathF.Ceiling(60 * MathF.Pow(14000f / 60, i / (float)Bands) * Window / Mixer.Rate))];

    /// <summary>The parts of a whole turn, for the transform.</summary>
    static readonly Complex[] Turns = [.. Enumerable.Range(0, Window).Select(static i => Complex.FromPolarCoordinates(1, -Math.Tau * i / Window))];

    /// <summary>Decibels above silence, by moment and band.</summary>
    readonly float[][] heard;

    public Spectrogram(short[] samples)
    {
        heard = [.. Enumerable.Range(0, Moments).Select(i => Hear(samples, i * Step - Window / 2))];
        var silence = heard.Max(static moment => moment.Max()) - Silence;
        foreach (var moment in heard)
            for (var band = 0; band < Bands; band++)
                moment[band] = Math.Max(0, moment[band] - silence);
    }

    /// <summary>How far apart two sounds lie, in decibels: variants of one are some 4 apart, and any two sounds some 18.</summary>
    public float DistanceTo(Spectrogram other) => Enumerable.Range(-3, 7).Min(shift => DistanceTo(other, shift)); // one may begin a little later

    float DistanceTo(Spectrogram other, int shift)
    {
        var (sum, weight) = (0f, 1e-6f);
        for (var i = Math.Max(0, shift); i < Math.Min(Moments, Moments + shift); i++)
            for (var band = 0; band < Bands; band++)
            {
                var (one, two) = (heard[i][band], other.heard[i - shift][band]);
                var louder = Math.Max(one, two);
                sum += louder * Math.Abs(one - two);
                weight += louder;
            }
        return sum / weight;
    }

    static float[] Hear(short[] samples, int start)
    {
        var lines = new Complex[Window];
        for (var i = 0; i < Window; i++)
            lines[i] = start + i >= 0 && start + i < samples.Length ? samples[start + i] * Swell[i] : 0;
        Transform(lines);
        var heard = new float[Bands];
        for (var band = 0; band < Bands; band++)
        {
            var power = 1e-3;
            for (var line = Edges[band]; line < Math.Max(Edges[band] + 1, Edges[band + 1]); line++) // low bands are narrower than a line
                power += lines[line].Real * lines[line].Real + lines[line].Imaginary * lines[line].Imaginary;
            heard[band] = 10 * (float)Math.Log10(power);
        }
        return heard;
    }

    /// <summary>Fourier's: the even and the odd values each by themselves, and then together.</summary>
    static void Transform(Span<Complex> values)
    {
        if (values.Length == 1)
            return;
        var half = values.Length / 2;
        var parts = new Complex[values.Length];
        for (var i = 0; i < half; i++)
            (parts[i], parts[half + i]) = (values[2 * i], values[2 * i + 1]);
        Transform(parts.AsSpan(..half));
        Transform(parts.AsSpan(half..));
        for (var i = 0; i < half; i++)
        {
            var turned = Turns[i * Window / values.Length] * parts[half + i];
            (values[i], values[half + i]) = (parts[i] + turned, parts[i] - turned);
        }
    }
}
