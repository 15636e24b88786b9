namespace Engine.Sounds.Composing;

/// <summary>What one instrument plays in a section.</summary>
/// <param name="Bars">
/// Bars between <c>|</c>, again from the first when they run out. A bar is split evenly among its signs, with spaces between them:
/// <c>1</c> to <c>7</c> are steps of the scale, together a chord (<c>135</c>), each with <c>'</c> and <c>,</c> for octaves,
/// <c>#</c> and <c>b</c> for half tones;
/// <c>-</c> holds the last note, <c>.</c> rests. Drums have <c>X</c> and, softer, <c>x</c>, without spaces.
/// </param>
/// <param name="FollowsChords">Whether steps count from the root of the bar's chord: one bar of accompaniment then serves every chord.</param>
public sealed record Stave(Instrument Instrument, string Bars, bool FollowsChords = false, float Gain = 1);
