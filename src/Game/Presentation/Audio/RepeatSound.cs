namespace Game.Presentation.Audio;

/// <summary>Plays a sound as often as asked, though the last time may not be over.</summary>
public sealed class RepeatSound : VComponent
{
    readonly List<SoundSource> sounds = [];

    /// <summary>On an object that can be copied.</summary>
    public required SoundSource soundTemplate { get; init; }

    public void PlaySound()
    {
        foreach (var sound in sounds)
            if (!sound.IsPlaying)
            {
                sound.Play();
                return;
            }
        AddSound().Play();
    }

    public SoundSource AddSound()
    {
        sounds.Add(VTool_Tank.InstantiateAndSetRoot(soundTemplate, Object));
        return sounds[^1];
    }
}
