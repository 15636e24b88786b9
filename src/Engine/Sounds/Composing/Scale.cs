namespace Engine.Sounds.Composing;

/// <summary>The tones that a song is made of.</summary>
/// <param name="HalfTones">From the key up to each of the seven steps.</param>
public sealed record Scale(params int[] HalfTones)
{
    public static readonly Scale Major = new(0, 2, 4, 5, 7, 9, 11), Minor = new(0, 2, 3, 5, 7, 8, 10), Dorian = new(0, 2, 3, 5, 7, 9, 10);

    /// <param name="step">0 is the key; steps below and above go on through the octaves.</param>
    internal int this[int step] => HalfTones[(step % 7 + 7) % 7] + 12 * (int)Math.Floor(step / 7f);
}
