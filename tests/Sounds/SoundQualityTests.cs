using Engine.Sounds.Composing;
using Engine.Sounds.Making;

namespace Tests.Sounds;

/// <summary>Measures every sound of the game, as nobody can listen to all after each change. A new one that breaks a rule is named: see the README of sounds.</summary>
public class SoundQualityTests
{
    /// <summary>Each effect in all its variants. To make them takes far longer than to measure them, so it is done once.</summary>
    static readonly Lazy<(SoundEffect Sound, short[][] Variants)[]> Effects = new(static () =>
    [
        .. from sound in Sound.All.OfType<SoundEffect>().Where(static sound => !sound.Path.StartsWith("Test/")).AsParallel()
           select (sound, Enumerable.Range(0, sound.Variants).Select(variant => sound.Render(variant).Data).ToArray()),
    ]);

    [GameTest]
    public void Every_effect_fits_its_kind() => Assert.That(Effects.Value.AsParallel().SelectMany(static effect => Faults(effect.Sound, effect.Variants)), Is.Empty);

    /// <summary>
    /// Chance takes the variants, so each is compared with each of every other sound. What goes on for long is only mistaken for its like. All others are
    /// compared, those of the interface too: a battle ticks and rings as well.
    /// </summary>
    [GameTest]
    public void Each_effect_is_known_by_ear()
    {
        var heard = Effects.Value.AsParallel().Select(static effect => (effect.Sound, Looks: effect.Variants.Select(static samples => new Spectrogram(samples)).ToArray())).ToArray();
        var alike = from i in Enumerable.Range(0, heard.Length).AsParallel()
                    from other in heard[..i]
                    let one = heard[i]
                    where one.Sound.IsLoop == other.Sound.IsLoop
                    let apart = one.Looks.Min(look => other.Looks.Min(look.DistanceTo))
                    where apart < 7
                    select $"{one.Sound} can sound like {other.Sound}: their nearest variants are {apart:0.0} dB apart, not 7";
        Assert.That(alike, Is.Empty);
    }

    static IEnumerable<string> Faults(SoundEffect sound, short[][] variants)
    {
        foreach (var samples in variants)
            foreach (var fault in Faults(sound, samples))
                yield return fault;
        if (variants.Length > 1 && new Spectrogram(variants[0]).DistanceTo(new(variants[1])) < 1)
            yield return $"{sound} sounds the same in all its variants: Vary its main tone";
    }

    static IEnumerable<string> Faults(SoundEffect sound, short[] samples)
    {
        var peak = samples.Max(sample => Math.Abs((int)sample));
        var threshold = peak / 20;
        if (peak is < 2000 or > 28000)
            yield return $"{sound} has its peak at {peak}";
        var (loudness, aim) = (Lufs(Wave(samples), 0.4f), Aim(sound.Kind));
        if (loudness - aim is < -4 or > 2.1f)
            yield return $"{sound} is too {(loudness > aim ? "loud: it goes on for long" : "soft: it has a peak far above the rest")}. It has {loudness:0.0} LUFS, and its kind {aim}";
        if (sound.IsLoop)
        {
            var step = Enumerable.Range(1, samples.Length - 1).Max(i => Math.Abs(samples[i] - samples[i - 1]));
            if (Math.Abs(samples[0] - samples[^1]) > step)
                yield return $"{sound} clicks at its seam";
            yield break;
        }
        if (ShareAbove(4500, samples) is > 0.4 and var share)
            yield return $"{sound} hurts the ear: {share:0%} of it is hiss";
        if (Lufs(Wave(samples), 0.2f) - Lufs(Wave(samples).HighPass(200, 0.54f).HighPass(200, 1.31f), 0.2f) is > 5 and var loss)
            yield return $"{sound} is hardly heard from a laptop: without its bass it loses {loss:0.0} dB";
        if (Math.Abs((int)samples[^1]) > 1)
            yield return $"{sound} is cut off at its end";
        var milliseconds = 1000f * (LoudestMoment(samples) - Array.FindIndex(samples, sample => Math.Abs((int)sample) > threshold)) / Mixer.Rate;
        if (sound.Kind is SoundKind.Weapon or SoundKind.Blast or SoundKind.Hit && milliseconds > 20)
            yield return $"{sound} hits only after {milliseconds} ms";
    }

    /// <summary>How loud each kind is in a good mix, in LUFS. The benchmark BattleMix measures what comes of it in a battle.</summary>
    static float Aim(SoundKind kind) => kind switch
    {
        SoundKind.Weapon => -18,
        SoundKind.Blast => -16,
        SoundKind.Hit => -20,
        SoundKind.Motor => -27,
        _ => -21,
    };

    /// <summary>The loudest moment of what comes from both sides alike.</summary>
    static float Lufs(Wave wave, float seconds) => Loudness.Loudest(seconds, wave.Samples) + 3;

    static Wave Wave(short[] samples) => new([.. samples.Select(static sample => sample / (float)short.MaxValue)]);

    /// <summary>How much of the power lies over a pitch.</summary>
    static double ShareAbove(float hertz, short[] samples)
    {
        var wave = Wave(samples);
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
