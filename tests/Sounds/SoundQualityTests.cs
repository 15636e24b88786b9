using Engine.Sounds.Composing;
using Engine.Sounds.Making;

namespace Tests.Sounds;

/// <summary>Measures every sound of the game, as nobody can listen to all after each change.</summary>
public class SoundQualityTests
{
    [GameTest]
    public void Every_effect_fits_its_kind()
    {
        var effects = Sound.All.OfType<SoundEffect>().Where(sound => !sound.Path.StartsWith("Test/"));
        Assert.That(effects.AsParallel().SelectMany(Faults), Is.Empty);
    }

    static IEnumerable<string> Faults(SoundEffect sound)
    {
        var samples = sound.Render(sound.Variants - 1).Data;
        var peak = samples.Max(sample => Math.Abs((int)sample));
        var threshold = peak / 20;
        if (peak is < 3000 or > 28000)
            yield return $"{sound} has its peak at {peak}";
        if (sound.IsLoop)
        {
            var step = Enumerable.Range(1, samples.Length - 1).Max(i => Math.Abs(samples[i] - samples[i - 1]));
            if (Math.Abs(samples[0] - samples[^1]) > step)
                yield return $"{sound} clicks at its seam";
            yield break;
        }
        if (ShareAbove(4500, samples) is > 0.4 and var share)
            yield return $"{sound} hurts the ear: {share:0%} of it is hiss";
        if (Math.Abs((int)samples[^1]) > 1)
            yield return $"{sound} is cut off at its end";
        var milliseconds = 1000f * (LoudestMoment(samples) - Array.FindIndex(samples, sample => Math.Abs((int)sample) > threshold)) / Wave.Rate;
        if (sound.Kind is SoundKind.Weapon or SoundKind.Blast or SoundKind.Hit && milliseconds > 20)
            yield return $"{sound} hits only after {milliseconds} ms";
    }

    /// <summary>How much of the power lies over a pitch.</summary>
    static double ShareAbove(float hertz, short[] samples)
    {
        var wave = new Wave([.. samples.Select(static sample => (float)sample)]);
        return Power(wave.Copy().HighPass(hertz)) / Power(wave);

        static double Power(Wave wave) => wave.Samples.Sum(static sample => (double)sample * sample);
    }

    /// <summary>The end of the loudest 2.5 ms.</summary>
    static int LoudestMoment(short[] samples)
    {
        const int Window = 110;
        var (power, most, place) = (0L, 0L, 0);
        for (var i = 0; i < samples.Length; i++)
        {
            power += samples[i] * samples[i] - (i < Window ? 0 : samples[i - Window] * samples[i - Window]);
            if (power > most)
                (most, place) = (power, i);
        }
        return place;
    }

    [GameTest]
    public void No_song_holds_neighbouring_tones_together()
    {
        var clashes = from song in Sound.All.OfType<Song>()
                      let notes = song.Read(song.Sections).Where(note => !note.Instrument.IsDrum).ToArray()
                      from first in notes
                      from second in notes
                      where first.Start <= second.Start && Math.Abs(first.Pitch - second.Pitch) % 12 is 1 or 11
                      let together = Math.Min(first.Start + first.Length, second.Start + second.Length) - second.Start
                      where together > 0.17 // passing tones may
                      select $"{song} bar {second.Start:0.##}: {first.Pitch} and {second.Pitch} for {together:0.##}";
        Assert.That(clashes.Distinct(), Is.Empty);
    }
}
