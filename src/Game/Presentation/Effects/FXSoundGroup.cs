namespace Game.Presentation.Effects;

/// <summary>Plays one sound several times, at the moments of an animation: the steps of a leg, the clicks of a lock.</summary>
public sealed class FXSoundGroup : VComponent
{
    public required SoundSource sound { get; init; }
    public required FXSoundSetting[] settings { get; init; }

    /// <param name="i">Which of <see cref="settings"/>; without one there is silence.</param>
    public void StartPlay(int i)
    {
        if (i < settings.Length)
            Run(PlayLine(settings[i]));
    }

    public void Stop()
    {
        sound.Stop();
        StopRoutines();
    }

    IEnumerator<Wait> PlayLine(FXSoundSetting setting)
    {
        var last = 0f;
        foreach (var moment in setting.playLine)
        {
            yield return Wait.Seconds(moment - last);
            last = moment;
            if (sound.Sound is { } clip)
                sound.PlayOnce(clip);
        }
    }
}
