/*
 * Measures two costs of sound: rendering all effects and songs from scratch, and mixing twelve
 * voices while a game frame leads them. Once times a whole render a single time and also reports
 * its size, while Measure repeats the short work of the mixer.
 */
using System.Diagnostics;
using Engine.Sounds.Composing;
using Game.Combat.Sounds;
using Game.Framework.Music;

namespace Bench.Sounds;

/// <summary>What it costs to make sounds, and to mix them.</summary>
sealed class SoundBenchmark : Benchmark
{
    public override void Run()
    {
        using var application = new Application(typeof(Songs).Assembly);
        var effects = Sound.All.OfType<SoundEffect>().ToArray();
        Once("all effects with all variants, rendered on one thread", () => effects.Sum(sound => Enumerable.Range(0, sound.Variants).Sum(variant => Bytes(sound, variant))));
        Once("the songs, rendered one after the other", () => Sound.All.OfType<Song>().Sum(song => Bytes(song, 0)));
        MeasureMixing(application);
    }

    static void MeasureMixing(Application application)
    {
        var mixer = Mixer.Current = new();
        Sound[] sounds = [TankSounds.Engine, TankSounds.Tracks, WeaponSounds.Beam, Songs.Home];
        // Waits until all four sounds are ready, so that their rendering does not fall into the
        // measured mixing.
        Task.WaitAll(sounds.Select(sound => sound.Prepare()));
        Jukebox.Play(Songs.Home);
        // Eleven sources share the first three sounds, at pitches from 0.8 to 1.3; with the song
        // that makes twelve voices.
        for (var i = 0; i < 11; i++)
        {
            var source = new SoundSource { Sound = sounds[i % 3], Pitch = 0.8f + 0.05f * i, PlaysAtOnce = true };
            Scene.Active.Add(new SceneObject("radio", at: new(i, 0, 0)) { source });
        }
        application.Frame();
        // A fiftieth of a second for two sides: at a rate of 48,000 it would be 1,920 floats.
        var stream = new float[Mixer.Rate / 50 * 2];
        Measure("20 ms of stereo from 12 voices, on the device's thread (budget: 200 us)", () => mixer.Fill(stream));
        Measure("a frame of the game that leads 12 voices", () => application.Frame(), 10);
    }

    static long Bytes(Sound sound, int variant) => sound.Render(variant).Data.Length * sizeof(short);

    static void Once(string what, Func<long> render)
    {
        // The result is dropped; only the second render is timed.
        render(); // lets the compiler find its best code
        var start = Stopwatch.GetTimestamp();
        var bytes = render();
        Console.WriteLine($"  {what,-80}{Stopwatch.GetElapsedTime(start).TotalMilliseconds,10:F0} ms, {bytes / 1e6:F1} MB");
    }
}
