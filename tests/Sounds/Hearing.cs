namespace Tests.Sounds;

/// <summary>Stands in for a sound device, and tells what it was given.</summary>
static class Hearing
{
    const int PerFrame = Mixer.Rate / 50;

    /// <summary>Music is forgotten when nobody holds it, perhaps before the test plays it.</summary>
    [field: ThreadStatic] static List<Task> Ready => field ??= [];

    /// <summary>Gives the application a mixer, with the sounds ready to be heard.</summary>
    public static void Begin(params Sound[] sounds)
    {
        Mixer.Current = new();
        Ready.AddRange(sounds.Select(sound => sound.Prepare()));
        Task.WaitAll(Ready);
    }

    /// <summary>Lets the game go on for a while.</summary>
    /// <returns>What was heard, left and right in turn.</returns>
    public static float[] Listen(float seconds)
    {
        var heard = new float[(int)(seconds * 50 + 0.5f) * PerFrame * 2];
        for (var at = 0; at < heard.Length; at += PerFrame * 2)
        {
            Frames();
            Mixer.Current!.Fill(heard.AsSpan(at, PerFrame * 2));
        }
        return heard;
    }

    /// <summary>How strong a tone is, by side.</summary>
    /// <param name="sound">Those of <see cref="TestSounds"/> have a tone of their own.</param>
    public static Vector2 Strength(this float[] heard, Sound sound)
    {
        var turn = MathF.Tau / Mixer.Rate * sound.Path switch { "Test/Hum" => 441, "Test/Beep" => 1764, "Test/Click" => 3528, _ => 882 };
        var (cosine, sine) = (Vector2.Zero, Vector2.Zero);
        for (var i = 0; i < heard.Length; i += 2)
        {
            cosine += new Vector2(heard[i], heard[i + 1]) * MathF.Cos(turn * i / 2);
            sine += new Vector2(heard[i], heard[i + 1]) * MathF.Sin(turn * i / 2);
        }
        return Vector2.SquareRoot(cosine * cosine + sine * sine) * 4 / heard.Length;
    }

    public static bool Has(this float[] heard, Sound sound) => heard.Strength(sound).Length() > 0.003f;
}
