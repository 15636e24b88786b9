/*
 * Feeds each sample through four delays whose outputs are mixed and written back, so Next must run
 * once per sample, in order.
 */
namespace Engine.Sounds.Making;

/// <summary>The echo of a room: four damped delays that feed one another, heard from both sides.</summary>
/// <param name="size">0 is a box, 1 a hall.</param>
sealed class Reverb(float size)
{
    const float Damping = 0.35f;

    readonly Delay[] delays = [.. new[] { 1051, 1427, 1889, 2311 }.Select(length => new Delay((int)(length * (0.4f + size))))];
    /// <summary>
    /// The mix in Next doubles the overall amplitude and 0.5 undoes that; what remains is 0.72 at
    /// size 0 and at most 0.97, below 1 so that the echo dies away.
    /// </summary>
    readonly float keep = 0.5f * (0.72f + 0.25f * Math.Min(1, size));

    public (float Left, float Right) Next(float sample)
    {
        var (a, b, c, d) = (delays[0].Read(), delays[1].Read(), delays[2].Read(), delays[3].Read());
        var (sum, otherSum, difference, otherDifference) = (a + b, c + d, a - b, c - d);
        delays[0].Write(sample / 2 + keep * (sum + otherSum));
        delays[1].Write(sample / 2 + keep * (difference + otherDifference));
        delays[2].Write(sample / 2 + keep * (sum - otherSum));
        delays[3].Write(sample / 2 + keep * (difference - otherDifference));
        return (a - c, b - d);
    }

    sealed class Delay(int length)
    {
        readonly float[] line = new float[length];
        int at;
        float heard;

        /// <summary>
        /// Moves 65% of the way to the oldest sample, dulling each round; it changes heard, so call
        /// it once before each Write.
        /// </summary>
        public float Read() => heard += (1 - Damping) * (line[at] - heard);

        public void Write(float sample)
        {
            // Replaces the sample just read, so this one returns after line.Length steps.
            line[at] = sample;
            at = at + 1 == line.Length ? 0 : at + 1;
        }
    }
}
