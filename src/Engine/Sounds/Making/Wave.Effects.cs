namespace Engine.Sounds.Making;

// What a sound goes through: filters, bodies that ring, saturation and rooms.
public sealed partial class Wave
{
    enum Band { Low, Middle, High }

    /// <param name="sharpness">Lifts what lies at the edge, above 0.7.</param>
    public Wave LowPass(Curve hertz, float sharpness = 0.7f) => Filter(hertz, sharpness, Band.Low);

    /// <param name="sharpness">The higher, the narrower.</param>
    public Wave BandPass(Curve hertz, float sharpness = 1.5f) => Filter(hertz, sharpness, Band.Middle);

    public Wave HighPass(Curve hertz, float sharpness = 0.7f) => Filter(hertz, sharpness, Band.High);

    /// <summary>Lets the sound excite a body of steel, wood or the like: a click strikes it, noise scrapes it.</summary>
    /// <param name="hertz">The lowest tone of the body.</param>
    public Wave Ring(float hertz, params Partial[] body)
    {
        var source = Copy().Samples;
        Array.Clear(Samples);
        foreach (var partial in body)
        {
            var turn = MathF.Tau * hertz * partial.Ratio / Rate;
            if (turn > 2.6f) // too high to be heard
                continue;
            var keep = MathF.Exp(-6.9f / (partial.Decay * Rate));
            var (back, fade, push) = (2 * keep * MathF.Cos(turn), keep * keep, partial.Gain * MathF.Sin(turn));
            var (last, beforeLast) = (0f, 0f);
            for (var i = isLoop ? -source.Length : 0; i < source.Length; i++)
            {
                (last, beforeLast) = (push * source[i < 0 ? i + source.Length : i] + back * last - fade * beforeLast, last);
                if (i >= 0)
                    Samples[i] += last;
            }
        }
        return this;
    }

    /// <summary>Saturates softly: loud parts grow dense and warm.</summary>
    public Wave Drive(float amount)
    {
        var last = 0f;
        return Each((x, _) =>
        {
            x *= amount;
            // The mean of the curve between two samples adds no tones that belong to nothing.
            var mean = Math.Abs(x - last) < 1e-3f ? MathF.Tanh((x + last) / 2) : (float)((AreaBelowTanh(x) - AreaBelowTanh(last)) / (x - last));
            last = x;
            return mean;
        });

        static double AreaBelowTanh(double x) => Math.Abs(x) + Math.Log(1 + Math.Exp(-2 * Math.Abs(x)));
    }

    public Wave Echo(float seconds, float strength)
    {
        var line = new float[(int)(seconds * Rate)];
        var at = 0;
        return Each((x, _) =>
        {
            x += strength * line[at];
            line[at] = x;
            at = (at + 1) % line.Length;
            return x;
        });
    }

    /// <param name="size">0 is a box, 1 a hall.</param>
    /// <param name="wet">The strength of the room beside the sound itself.</param>
    public Wave Room(float size, float wet)
    {
        var room = new Reverb(size);
        return Each((x, _) =>
        {
            var (left, right) = room.Next(x);
            return x + wet * (left + right);
        });
    }

    /// <summary>A state variable filter: it stays calm while its edge moves.</summary>
    Wave Filter(Curve hertz, float sharpness, Band wanted)
    {
        float first = 0, second = 0, edge = 0, scale = 0, damping = 1 / sharpness;
        return Each((x, i) =>
        {
            if (i % 16 == 0)
            {
                edge = MathF.Tan(MathF.PI * Math.Clamp(hertz[i / (float)Rate], 10, 20000) / Rate);
                scale = 1 / (1 + edge * (edge + damping));
            }
            var middle = scale * (first + edge * (x - second));
            var low = second + edge * middle;
            (first, second) = (2 * middle - first, 2 * low - second);
            return wanted switch
            {
                Band.Low => low,
                Band.Middle => damping * middle,
                _ => x - damping * middle - low,
            };
        });
    }
}
