namespace Game.Presentation.Effects;

/// <summary>An effect of the battle: its sound, its clip and its particles start together. Whatever it lacks is left out.</summary>
public class BaseFX : VComponent
{
    /// <summary>How often one sound may start in a frame: more are only louder.</summary>
    const int LIMIT_SAME = 2;

    /// <summary>All that passes at the particles and below them, such as clouds, flashes and flying parts.</summary>
    readonly List<IPassing> withSubSys = [];

    float fxLength = -1;

    [field: ThreadStatic] static Dictionary<string, int> soundLimitDic => field ??= [];
    [ThreadStatic] static int limitFrame;

    public SoundSource? audioSource { get; init; }
    public ClipPlayer? animationCpnt { get; init; }

    /// <summary>The first of its particles. Those beside and below it go with it.</summary>
    public Particles? particleSystemCpnt { get; init; }

    /// <summary>Whether it stays silent if its sound has started often enough in this frame.</summary>
    public bool limitSameSoundPlay { get; init; }

    /// <summary>Seconds from its start to the end of its longest part. Worked out once, unless set.</summary>
    public virtual float FXLength
    {
        get => fxLength >= 0 ? fxLength
            : fxLength = Math.Max(Math.Max(audioSource?.Sound?.Seconds ?? 0, animationCpnt?.Length ?? 0), particleSystemCpnt?.Recipe.Total ?? 0);
        set => fxLength = value;
    }

    /// <summary>Counts a sound that is about to start, and answers whether it may.</summary>
    public static bool SoundLimitControl(string soundClipName)
    {
        if (limitFrame != Time.Frame)
        {
            soundLimitDic.Clear();
            limitFrame = Time.Frame;
        }
        var count = soundLimitDic.GetValueOrDefault(soundClipName);
        if (count >= LIMIT_SAME)
            return false;
        soundLimitDic[soundClipName] = count + 1;
        return true;
    }

    public virtual void StartFX()
    {
        Object.SetActive(false); // what starts when it becomes active, such as a flash, starts anew too
        Object.SetActive(true);
        if (audioSource is { Sound: { } sound } && (!limitSameSoundPlay || SoundLimitControl(sound.Path)))
            audioSource.Play();
        animationCpnt?.PlayForward();
        if (particleSystemCpnt == null)
            return;
        if (withSubSys.Count == 0)
            particleSystemCpnt.Object.FindAllBelow(inactive: true, into: withSubSys);
        foreach (var part in withSubSys)
            (part as Particles)?.Play();
    }

    /// <summary>Makes no more particles. What is there, and the sound, run out.</summary>
    public virtual void StopFX()
    {
        foreach (var part in withSubSys)
            (part as Particles)?.Stop();
    }

    public bool IsPlaying()
    {
        if (audioSource is { IsPlaying: true } || animationCpnt is { IsPlaying: true })
            return true;
        foreach (var part in withSubSys)
            if (!part.IsOver)
                return true;
        return false;
    }

    /// <summary>Ends all of it at once, with nothing left in the air.</summary>
    protected void Clear()
    {
        audioSource?.Stop();
        animationCpnt?.Stop();
        foreach (var part in withSubSys)
            if (part is Particles particles)
            {
                particles.Stop();
                particles.Clear();
            }
    }
}
