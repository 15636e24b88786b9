namespace Engine.Sounds;

/// <summary>One sound that is being heard, as the game's thread sees it. Each frame it tells its track in the mixer how it is heard now.</summary>
sealed class Voice(Sound sound, bool loops, float volume, float pitch)
{
    /// <summary>Seconds after which an effect that was not ready is not worth starting: a late shot is worse than none.</summary>
    const float Patience = 0.1f;

    Track? track;
    float elapsed, fade = 1, fadeSpeed, sourceVolume = 1, sourcePitch = 1;

    /// <summary>Who plays it. It follows its source, and rings out where that was last.</summary>
    public SoundSource? Source { get; init; }

    /// <summary>Where it comes from; from everywhere, if there is none.</summary>
    public Vector3? Place { get; set; }

    /// <summary>On their way, or none if nobody listens: then the voice only takes its time.</summary>
    public Task<Samples>? Samples { get; set; }

    /// <summary>Whether it was told to wait where it is.</summary>
    public bool IsHeld { get; set; }

    public bool IsOver { get; private set; }
    public bool Loops => loops;

    public void Stop()
    {
        IsOver = true;
        track?.End();
    }

    public void FadeIn(float seconds) => (fade, fadeSpeed) = (0, 1 / Math.Max(seconds, Time.Step));

    /// <summary>Grows silent, and is over then.</summary>
    public void FadeOut(float seconds) => fadeSpeed = -1 / Math.Max(seconds, Time.Step);

    /// <summary>Goes on by a frame.</summary>
    public void Update(in Ear ear, Mixer? mixer)
    {
        Follow();
        var group = SoundGroup.Of(sound.Kind);
        var isSilent = IsHeld || Application.Current.IsPaused || SoundGroup.All.IsPaused || group.IsPaused || (group == SoundGroup.Effects && Time.Scale == 0);
        if (!isSilent)
        {
            elapsed += Time.RealDelta * pitch * sourcePitch;
            fade = Math.Clamp(fade + fadeSpeed * Time.RealDelta, 0, 1);
        }
        if (Samples is { IsCompleted: true } && track == null && mixer != null)
            Begin(mixer);
        if (track != null)
            Tune(track, ear, isSilent ? 0 : volume * sourceVolume * fade * group.Volume * SoundGroup.All.Volume, isSilent);
        if (IsFinished())
            Stop();
    }

    void Follow()
    {
        if (Source is not { IsActive: true } source)
            return;
        Place = source.Is3D ? source.Object.Position : null;
        (sourceVolume, sourcePitch) = (source.Volume, source.Pitch);
    }

    void Begin(Mixer mixer)
    {
        if (Samples!.IsFaulted)
            Log.Error($"The sound \"{sound}\" cannot be made.", Samples.Exception.InnerException);
        else if (loops || sound.Kind == SoundKind.Music || elapsed <= Patience)
            (track, elapsed) = (mixer.Add(Samples.Result, loops, sound.Kind == SoundKind.Music), 0);
        Samples = null;
    }

    void Tune(Track track, in Ear ear, float level, bool isSilent)
    {
        var (gain, side, brightness) = Place is { } place ? ear.Hear(place) : (1, 0, 1);
        track.Tune(level * gain, side, brightness, pitch * sourcePitch, isSilent);
    }

    /// <remarks>The clock decides where nobody listens; it also ends what a stuck device would play for ever.</remarks>
    bool IsFinished() => track is { IsOver: true } || (fade == 0 && fadeSpeed < 0) || (!loops && elapsed > sound.Seconds + (track == null ? 0 : 1));
}
