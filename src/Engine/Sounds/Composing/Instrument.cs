using Engine.Sounds.Making;

namespace Engine.Sounds.Composing;

/// <summary>Plays notes one by one; the song mixes them at its place in the band.</summary>
/// <param name="Gain">Its loudness beside the others.</param>
/// <param name="Side">From -1, left, to 1, right.</param>
/// <param name="Room">How much of the hall is heard with it.</param>
/// <param name="Ring">Seconds for which a note sounds on after its end.</param>
/// <param name="Play">Makes a note of a pitch in hertz and a length in seconds.</param>
/// <param name="Octave">How much higher it plays than what is written.</param>
/// <param name="IsDrum">Whether its strokes have neither pitch nor length.</param>
public sealed record Instrument(float Gain, float Side, float Room, float Ring, Func<Synth, float, float, Wave> Play, int Octave = 0, bool IsDrum = false);
