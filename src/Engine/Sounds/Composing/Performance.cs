using Engine.Sounds.Making;

namespace Engine.Sounds.Composing;

/// <summary>A band in a hall. What passes the end of a loop, notes and echoes, is laid over its start: there is no seam.</summary>
sealed class Performance(int length, bool isLoop)
{
    readonly record struct Take(Instrument Instrument, int Pitch, int Hundredths, int Number);

    readonly float[] left = new float[length], right = new float[length], hall = new float[length];
    readonly Dictionary<Take, float[]> takes = [];
    readonly Random random = new(1); // nobody plays like a machine

    /// <param name="start">Seconds from the start of the song.</param>
    /// <param name="seconds">How long the note is held.</param>
    public void Play(Note note, double start, float seconds)
    {
        var (instrument, sound) = (note.Instrument, TakeOf(note, seconds));
        var first = (int)(start * Wave.Rate) + random.Next(200);
        var gain = note.Gain * instrument.Gain * (0.94f + 0.12f * random.NextSingle());
        var (toLeft, toRight, toHall) = (gain * MathF.Sqrt((1 - instrument.Side) / 2), gain * MathF.Sqrt((1 + instrument.Side) / 2), gain * instrument.Room);
        var end = isLoop ? sound.Length : Math.Min(sound.Length, length - first);
        for (var i = 0; i < end; i++)
        {
            var at = first + i < length ? first + i : first + i - length;
            left[at] += sound[i] * toLeft;
            right[at] += sound[i] * toRight;
            hall[at] += sound[i] * toHall;
        }
    }

    /// <summary>Adds the hall. Over a loop it has run before, so that the start has the echoes of the end.</summary>
    public float[][] Finish()
    {
        const float Gain = 1.3f;
        var reverb = new Reverb(0.55f);
        if (isLoop)
            for (var i = Math.Max(0, length - 2 * Wave.Rate); i < length; i++)
                reverb.Next(hall[i]);
        for (var i = 0; i < length; i++)
        {
            var (toLeft, toRight) = reverb.Next(hall[i]);
            left[i] += toLeft * Gain;
            right[i] += toRight * Gain;
        }
        return [left, right];
    }

    /// <summary>The note as it was played before, or a new take: two of each note, four of each stroke.</summary>
    float[] TakeOf(Note note, float seconds)
    {
        const int Fade = 400;
        var instrument = note.Instrument;
        var take = new Take(instrument, note.Pitch, instrument.IsDrum ? 0 : (int)(seconds * 100), random.Next(instrument.IsDrum ? 4 : 2));
        if (takes.TryGetValue(take, out var known))
            return known;
        var hertz = 440 * MathF.Pow(2, (note.Pitch - 69) / 12f + instrument.Octave);
        var synth = new Synth((instrument.IsDrum ? 0 : Math.Min(seconds, 4)) + instrument.Ring, take.Number * 100 + note.Pitch);
        var sound = instrument.Play(synth, hertz, seconds).Samples;
        for (var i = 0; i < Math.Min(Fade, sound.Length); i++)
            sound[^(i + 1)] *= (i + 1) / (float)Fade;
        return takes[take] = sound;
    }
}
