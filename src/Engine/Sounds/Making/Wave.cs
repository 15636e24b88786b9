namespace Engine.Sounds.Making;

/// <summary>A sound in the making, with one channel. Every method changes it and returns it, so that a sound reads as one chain.</summary>
/// <param name="samples">One for each <see cref="Rate"/>th of a second.</param>
/// <param name="isLoop">Whether the end meets the start.</param>
public sealed partial class Wave(float[] samples, bool isLoop = false)
{
    /// <summary>Samples in a second, everywhere in the game.</summary>
    public const int Rate = 44100;

    public Wave(int length, bool isLoop = false) : this(new float[length], isLoop) { }

    public float[] Samples => samples;
    public bool IsLoop => isLoop;
    public float Peak => Samples.Max(MathF.Abs);

    public Wave Gain(float gain) => Each((x, _) => x * gain);

    /// <summary>Changes the loudness over time.</summary>
    public Wave Shape(Curve gain) => Each((x, i) => x * gain[i / (float)Rate]);

    /// <summary>Swells, holds, and then dies away; it cannot be heard any more after <paramref name="decay"/> seconds of that.</summary>
    public Wave Envelope(float attack, float decay, float hold = 0) => Shape(Curve.Of(t =>
        t < attack ? t / attack : MathF.Exp(-6.9f * Math.Max(0, t - attack - hold) / decay)));

    /// <summary>Lifts the first instants out of the rest. After <see cref="Drive"/>, which flattens them, this is what makes a shot hit.</summary>
    public Wave Punch(float amount, float time = 0.018f) => Shape(Curve.Of(t => 1 + amount * MathF.Exp(-t / time)));

    /// <summary>As loud as it can be.</summary>
    public Wave Full() => Gain(1 / Math.Max(1e-6f, Peak));

    /// <summary>Lays another sound over this one. What passes the end is lost, or comes in at the start of a loop.</summary>
    /// <param name="at">Where it begins, in seconds.</param>
    public Wave Plus(Wave other, float gain = 1, float at = 0)
    {
        var start = (int)(at * Rate);
        var end = isLoop ? other.Samples.Length : Math.Min(other.Samples.Length, Samples.Length - start);
        for (var i = 0; i < end; i++)
            Samples[(start + i) % Samples.Length] += other.Samples[i] * gain;
        return this;
    }

    /// <summary>Another one, to go its own way.</summary>
    public Wave Copy() => new([.. Samples], isLoop);

    /// <summary>Runs an effect that remembers. Over a loop it runs once before: what it remembers then fits at the seam.</summary>
    Wave Each(Func<float, int, float> effect)
    {
        if (isLoop)
            for (var i = 0; i < Samples.Length; i++)
                effect(Samples[i], i);
        for (var i = 0; i < Samples.Length; i++)
            Samples[i] = effect(Samples[i], i);
        return this;
    }
}
