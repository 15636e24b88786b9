namespace Engine.Sounds;

/// <summary>One sound that is being heard, as the game's thread sees it. Each frame it tells its track in the mixer how it is heard now.
/// Once it is over, the <see cref="Conductor"/> lets it play another.</summary>
sealed class Voice
{
    /// <summary>Seconds after which an effect that was not ready is not worth starting: a late shot is worse than none.</summary>
    const float Patience = 0.1f;

    Task<Samples>? samples;
    Vector3? place;
    Track? track;
    float volume, pitch, elapsed, fade, fadeSpeed, sourceVolume, sourcePitch;

    public Sound Sound { get; private set; } = null!;

    /// <summary>Who plays it. It follows its source, and rings out where that was last.</summary>
    public SoundSource? Source { get; private set; }

    /// <summary>Whether it was told to wait where it is.</summary>
    public bool IsHeld { get; set; }

    public bool IsOver { get; private set; }
    public bool Loops { get; private set; }
    public bool IsMusic => Sound.Kind == SoundKind.Music;

    /// <param name="samples">On their way, or none if nobody listens: then the voice only takes its time.</param>
    /// <param name="place">Where it comes from; from everywhere, if there is none.</param>
    public void Start(Sound sound, Task<Samples>? samples, bool loops, float volume, float pitch, Vector3? place, SoundSource? source)
    {
        (Sound, this.samples, Loops, this.volume, this.pitch, this.place, Source) = (sound, samples, loops, volume, pitch, place, source);
        (elapsed, fade, fadeSpeed, sourceVolume, sourcePitch, IsHeld, IsOver) = (0, 1, 0, 1, 1, false, false);
    }

    /// <summary>There is a mixer now. What goes on for long is heard from here on; a short effect has been missed.</summary>
    public void Join()
    {
        if (track == null && (Loops || IsMusic))
            samples ??= Sound.Prepare();
    }

    public void Stop()
    {
        IsOver = true;
        track?.End();
        track = null;
    }

    /// <summary>It is over, and nobody may lead it any more.</summary>
    public void LetGo()
    {
        Source?.Forget(this);
        (Source, samples) = (null, null);
    }

    public void FadeIn(float seconds) => (fade, fadeSpeed) = (0, 1 / Math.Max(seconds, Time.Step));

    /// <summary>Grows silent, and is over then.</summary>
    public void FadeOut(float seconds) => fadeSpeed = -1 / Math.Max(seconds, Time.Step);

    /// <summary>Goes on by a frame.</summary>
    public void Update(in Ear ear, Mixer? mixer)
    {
        Follow();
        if (samples is { IsCompleted: true } && track == null && mixer != null) // before this frame counts: on a slow machine it takes longer than our patience
            Begin(mixer);
        var group = SoundGroup.Of(Sound.Kind);
        var isSilent = IsHeld || Application.Current.IsPaused || SoundGroup.All.IsPaused || group.IsPaused || (group == SoundGroup.Effects && Time.Scale == 0);
        if (!isSilent)
        {
            elapsed += Time.RealDelta * pitch * sourcePitch;
            fade = Math.Clamp(fade + fadeSpeed * Time.RealDelta, 0, 1);
        }
        if (track != null)
            Tune(track, ear, isSilent ? 0 : volume * sourceVolume * fade * group.Volume * SoundGroup.All.Volume, isSilent);
        if (IsFinished())
            Stop();
    }

    void Follow()
    {
        if (Source is not { IsActive: true } source)
            return;
        place = source.Is3D ? source.Object.Position : null;
        (sourceVolume, sourcePitch) = (source.Volume, source.Pitch);
    }

    void Begin(Mixer mixer)
    {
        if (samples!.IsFaulted)
            Log.Error($"The sound \"{Sound}\" cannot be made.", samples.Exception.InnerException);
        else if (Loops || IsMusic || elapsed <= Patience)
            (track, elapsed) = (mixer.Add(samples.Result, Loops, Sound.Kind), 0);
        samples = null;
    }

    void Tune(Track track, in Ear ear, float level, bool isSilent)
    {
        var (gain, side, brightness) = place is { } here ? ear.Hear(here) : (1, 0, 1);
        track.Tune(level * gain, side, brightness, pitch * sourcePitch, isSilent);
    }

    /// <remarks>The clock decides where nobody listens; it also ends what a stuck device would play for ever.</remarks>
    bool IsFinished() => track is { IsOver: true } || (fade == 0 && fadeSpeed < 0) || (!Loops && elapsed > Sound.Seconds + (track == null ? 0 : 1));
}
