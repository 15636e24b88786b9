namespace Engine.Sounds;

/// <summary>The one song that is heard, with soft changes.</summary>
public static class Jukebox
{
    [ThreadStatic] static Voice? voice;

    /// <summary>What plays, or is about to.</summary>
    [field: ThreadStatic] public static Sound? Playing { get; private set; }

    /// <summary>Whether it has not come to its end.</summary>
    public static bool IsPlaying => voice is { IsOver: false };

    /// <summary>Whether the song has broken off: later it goes on from there.</summary>
    public static bool IsHeld { get => voice is { IsHeld: true }; set => voice?.IsHeld = value; }

    /// <summary>Goes over to another song. The one that plays already goes on undisturbed.</summary>
    /// <param name="fade">Seconds.</param>
    /// <param name="loops">Whether it starts anew at its end.</param>
    public static void Play(Sound song, float fade = 1.5f, bool loops = true)
    {
        if (song == Playing && IsPlaying)
            return;
        Stop(fade);
        Playing = song;
        voice = Application.Current.Conductor.Play(song, loops);
        voice.FadeIn(fade);
    }

    /// <summary>Begins the next part of a song on the beat, while the one before rings out.</summary>
    /// <param name="volume">From 0 to 1.</param>
    public static void GoOn(Sound part, float volume = 1) => (Playing, voice) = (part, Application.Current.Conductor.Play(part, volume: volume));

    public static void Stop(float fade = 1.5f)
    {
        IsHeld = false; // or it would wait for ever
        voice?.FadeOut(fade);
        (voice, Playing) = (null, null);
    }
}
