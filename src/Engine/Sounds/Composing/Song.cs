using System.Reflection;
using Engine.Sounds.Making;

namespace Engine.Sounds.Composing;

/// <summary>Music in code: sections of bars, each with its chords and what the instruments play over them.</summary>
/// <param name="tempo">Beats in a minute.</param>
/// <param name="key">The pitch of the first step, in half tones; 69 is the A of 440 hertz.</param>
/// <param name="beats">In a bar.</param>
/// <param name="swing">How late the second half of each beat comes, in beats. What lies between comes later by less.</param>
/// <param name="isLoop">Whether the end leads into the start. If not, the hall rings out after it.</param>
public sealed class Song(string path, float tempo, int key, Scale scale, Section[] sections, int beats = 4, float swing = 0, bool isLoop = true,
    SoundKind kind = SoundKind.Music)
    : Sound(path, kind, isLoop, variants: 1)
{
    /// <summary>In decibels: a song as a whole, and the loudest moment of a short piece.</summary>
    const float Whole = -23, LoudestMoment = -16;

    const float RingingOut = 1.6f, Ceiling = 0.7f;

    public override float Seconds =>
        field > 0 ? field : field = sections.Sum(section => section.ChordOfBars.Length) * SecondsPerBar + (IsLoop ? 0 : RingingOut);

    internal override Module Origin => sections[0].Staves[0].Instrument.Play.Method.Module;
    internal IReadOnlyList<Section> Sections => sections;

    float SecondsPerBar => beats * 60 / tempo;

    public override Samples Render(int variant = 0)
    {
        var sides = Perform(sections);
        foreach (var side in sides) // without it, the toys sound as if they were still in their box
        {
            var presence = new Wave(side, IsLoop).Copy().BandPass(3000, 0.5f).Samples;
            for (var i = 0; i < side.Length; i++)
                side[i] += 0.9f * presence[i];
        }
        return Mastering.Finish(sides, IsLoop ? Whole - Loudness.Average(sides) : LoudestMoment - Loudness.Loudest(Mastering.Moment, sides), Ceiling);
    }

    internal List<Note> Read(IEnumerable<Section> some) => new Score(key, scale, beats).Read(some);

    /// <summary>Plays some sections, without the last touches.</summary>
    internal float[][] Perform(Section[] some)
    {
        var bars = some.Sum(section => section.ChordOfBars.Length);
        var performance = new Performance((int)((bars * SecondsPerBar + (IsLoop ? 0 : RingingOut)) * Wave.Rate), IsLoop);
        foreach (var note in Read(some))
        {
            var beat = note.Start * beats;
            var part = beat % 1;
            beat += 2 * swing * Math.Min(part, 1 - part);
            performance.Play(note, beat * 60 / tempo, (float)note.Length * SecondsPerBar);
        }
        return performance.Finish();
    }
}
