using Engine.Sounds.Making;
using Game.Battle.Proving;
using Game.Framework.Music;

namespace Bench.Sounds;

/// <summary>
/// How loud the battles of all arenas and levels are beside home, and their effects beside the music. Somebody fights, and what the device would get is
/// measured. The program fails if a place misses an aim.
/// </summary>
sealed class BattleMix : Benchmark
{
    const int Seconds = 45, LongestWay = 120, PerFrame = Mixer.Rate / 50 * 2;

    /// <summary>In the first lesson nobody fights.</summary>
    const string Lesson = "Game_SA_E1_0";

    public override void Run()
    {
        var (home, places, missed) = (0f, Array.Empty<string>(), 0);
        RunAlone(() =>
        {
            using var application = new Application(typeof(ProvingGround).Assembly);
            home = Lufs(Samples(Songs.Home));
            places = Chosen(Template.PathsFrom("Game_OL_").Concat(Template.PathsFrom("Game_SA_")).Where(static place => place != Lesson).Order());
        });
        Console.WriteLine($"  home: {home:F1} LUFS");
        foreach (var place in places)
            RunAlone(() => missed += Tell(place, home));
        Console.WriteLine(missed == 0 ? "  All aims are met." : $"  {missed} AIMS ARE MISSED.");
        if (missed > 0)
            Environment.ExitCode = 1;
    }

    /// <returns>How many aims are missed.</returns>
    static int Tell(string place, float home)
    {
        using var application = new Application(typeof(ProvingGround).Assembly) { IsQuiet = true };
        var (effects, musicGain) = Fight(application, place);
        var sides = Sides(effects);
        var (loudness, music) = (Lufs(sides), Lufs(Samples(Songs.TinSoldiers)) + musicGain);
        var whole = 10 * MathF.Log10(MathF.Pow(10, loudness / 10) + MathF.Pow(10, music / 10));
        (string What, double Value, double Least, double Most)[] aims =
        [
            ("LUFS", whole, -19, -16),
            ("dB over home", whole - home, 0, 6),
            ("dB from the music up to the effects", loudness - music, 4, 9),
            ("% of these from 150 to 400 Hz", 100 * MiddleOf(sides), 0, 30),
            ("dB at the peak", 20 * MathF.Log10(sides.Max(PeakOf)), -99, -1),
        ];
        var missed = 0;
        Console.Write($"  {place,-18}");
        foreach (var (what, value, least, most) in aims)
        {
            var isMet = Math.Round(value, 1) >= least && Math.Round(value, 1) <= most;
            Console.Write($"{value,6:F1} {what}{(isMet ? "" : $" (MISSED: {least} to {most})")}");
            missed += isMet ? 0 : 1;
        }
        Console.WriteLine();
        return missed;
    }

    /// <returns>Left and right in turn, without the music; and how far that gave way, in decibels.</returns>
    static (float[] Effects, float MusicGain) Fight(Application application, string place)
    {
        var mixer = Mixer.Current = new();
        Sound.PrepareEffects().Wait();
        Chance.Source = new Random(1).NextDouble;
        SoundGroup.Music.Volume = 0;
        Scene.Load(place);
        application.Frame();
        var brawler = Scene.Active.Add(new Brawler());
        for (var frame = 0; !brawler.HasMet; frame++)
        {
            if (frame > LongestWay * 50)
                throw new InvalidOperationException($"{place}: nobody is there to fight with.");
            application.Frame();
            mixer.Fill(new float[PerFrame]);
        }
        var (effects, music) = (new float[Seconds * 50 * PerFrame], 0f);
        for (var at = 0; at < effects.Length; at += PerFrame)
        {
            application.Frame();
            mixer.Fill(effects.AsSpan(at, PerFrame));
            music += mixer.MusicGain * mixer.MusicGain;
        }
        return (effects, 10 * MathF.Log10(music / (Seconds * 50)));
    }

    /// <summary>Which part of the power lies where many sounds become mud.</summary>
    static double MiddleOf(float[][] sides)
    {
        const float Gentle = 0.54f, Sharp = 1.31f; // together they cut off steeply, and leave the rest as it is
        var wave = new Wave([.. sides[0].Zip(sides[1], static (left, right) => left + right)]);
        return Power(wave.Copy().HighPass(150, Gentle).HighPass(150, Sharp).LowPass(400, Gentle).LowPass(400, Sharp)) / Power(wave);

        static double Power(Wave wave) => wave.Samples.Sum(static sample => (double)sample * sample);
    }

    /// <summary>Of the curve that a device draws through the samples: between two it may rise above both.</summary>
    static float PeakOf(float[] side)
    {
        const int Near = 12;
        var peak = side.Max(MathF.Abs);
        foreach (var part in (ReadOnlySpan<float>)[0.25f, 0.5f, 0.75f])
        {
            var weights = Enumerable.Range(1 - Near, 2 * Near).Select(i => (i - part) * MathF.PI).Select(static way => MathF.Sin(way) / way * MathF.Pow(MathF.Cos(way / 2 / Near), 2)).ToArray();
            for (var start = 0; start <= side.Length - weights.Length; start++)
            {
                var between = 0f;
                for (var i = 0; i < weights.Length; i++)
                    between += weights[i] * side[start + i];
                peak = Math.Max(peak, MathF.Abs(between));
            }
        }
        return peak;
    }

    static float[][] Samples(Sound song) => Sides([.. song.Render().Data.Select(static sample => sample / 32768f)]);

    static float[][] Sides(float[] stream) => [[.. stream.Where(static (_, i) => i % 2 == 0)], [.. stream.Where(static (_, i) => i % 2 == 1)]];

    static float Lufs(float[][] sides) => Loudness.Average(sides) + 0.4f;

    /// <summary>Each battle begins in a fresh program.</summary>
    static void RunAlone(Action action)
    {
        var thread = new Thread(() => action());
        thread.Start();
        thread.Join();
    }
}
