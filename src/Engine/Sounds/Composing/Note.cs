namespace Engine.Sounds.Composing;

/// <summary>One tone of a song.</summary>
/// <param name="Pitch">In half tones; 69 is the A of 440 hertz.</param>
/// <param name="Start">In bars from the start of the song.</param>
/// <param name="Length">In bars.</param>
readonly record struct Note(Instrument Instrument, int Pitch, double Start, double Length, float Gain);
