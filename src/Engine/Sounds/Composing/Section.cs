namespace Engine.Sounds.Composing;

/// <summary>Some bars of a song.</summary>
/// <param name="Chords">One for each bar, as the step of its root; <c>M</c> or <c>m</c> behind it forces a major or a minor third.</param>
public sealed record Section(string Chords, params Stave[] Staves)
{
    internal string[] ChordOfBars { get; } = Chords.Split(' ', StringSplitOptions.RemoveEmptyEntries);
}
