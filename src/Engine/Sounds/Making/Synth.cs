namespace Engine.Sounds.Making;

/// <summary>Makes the raw material of one sound: tones, noises and clicks, each as long as the sound.</summary>
/// <param name="seed">Makes the variants of a sound differ.</param>
/// <param name="isLoop">Whether all it makes has to go on over the end without a seam.</param>
public sealed class Synth(float seconds, int seed = 0, bool isLoop = false)
{
    readonly Random random = new(seed);

    public float Seconds => seconds;
    public int Seed => seed;

    /// <summary>A value near the given one, different for each variant.</summary>
    /// <param name="part">The largest difference, as a part of the value.</param>
    public float Vary(float value, float part = 0.06f) => value * (1 + part * Noise());

    public Wave Silence() => Make(_ => 0);

    /// <summary>A single sample: strikes whatever rings.</summary>
    public Wave Click() => Make(i => i == 0 ? 1 : 0);

    public Wave WhiteNoise() => Make(_ => Noise());

    /// <summary>Noise with as much in each octave: rows of noise, each changing half as often as the one before.</summary>
    public Wave PinkNoise()
    {
        var rows = new float[5];
        return Make(i =>
        {
            var sum = Noise() / 2;
            for (var row = 0; row < rows.Length; row++)
            {
                if (i % (2 << row) == 0)
                    rows[row] = Noise() / 2;
                sum += rows[row];
            }
            return sum * 0.6f;
        });
    }

    /// <summary>Single ticks at random: debris, sparks, the edges of coins.</summary>
    public Wave Crackle(Curve perSecond) => Make(i => random.NextSingle() * Wave.Rate < perSecond[i / (float)Wave.Rate] ? Noise() : 0);

    public Wave Sine(Curve hertz) => Oscillate(hertz, (phase, _) => MathF.Sin(MathF.Tau * phase));

    public Wave Saw(Curve hertz) => Oscillate(hertz, (phase, step) => 2 * phase - 1 - RoundOff(phase, step));

    /// <param name="width">The part of each cycle that is high.</param>
    public Wave Square(Curve hertz, float width = 0.5f) => Oscillate(hertz, (phase, step) =>
        (phase < width ? 1 : -1) + RoundOff(phase, step) - RoundOff((phase + 1 - width) % 1, step));

    /// <summary>Smooths a jump over two samples, or it would add tones that belong to nothing.</summary>
    static float RoundOff(float phase, float step)
    {
        if (phase < step)
        {
            var after = phase / step;
            return after + after - after * after - 1;
        }
        if (phase > 1 - step)
        {
            var before = (phase - 1) / step;
            return before * before + before + before + 1;
        }
        return 0;
    }

    float Noise() => random.NextSingle() * 2 - 1;

    Wave Oscillate(Curve hertz, Func<float, float, float> shape)
    {
        var steps = new float[(int)(seconds * Wave.Rate)];
        double cycles = 0, phase = 0;
        for (var i = 0; i < steps.Length; i++)
            cycles += steps[i] = hertz[i / (float)Wave.Rate] / Wave.Rate;
        var fit = isLoop ? Math.Max(1, Math.Round(cycles)) / cycles : 1; // whole cycles only, so that the end meets the start
        return Make(i =>
        {
            var value = shape((float)phase, steps[i]);
            phase = (phase + steps[i] * fit) % 1;
            return value;
        });
    }

    Wave Make(Func<int, float> sample)
    {
        var wave = new Wave((int)(seconds * Wave.Rate), isLoop);
        for (var i = 0; i < wave.Samples.Length; i++)
            wave.Samples[i] = sample(i);
        return wave;
    }
}
