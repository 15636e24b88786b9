namespace Engine.Sounds;

/// <summary>Plays a sound where its object is: <c>new SoundSource { Sound = TankSounds.Engine, PlaysAtOnce = true }</c>.
/// For a single noise without a component, use <see cref="Sound.PlayAt"/>.</summary>
public sealed class SoundSource : Component
{
    Voice? voice;

    public Sound? Sound { get; set; }

    /// <summary>From 0 to 1. It may change at any time, as may <see cref="Pitch"/>.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>2 is twice as fast, and an octave higher.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>Whether it is heard from its place in the scene, or everywhere alike.</summary>
    public bool Is3D { get; set; } = true;

    /// <summary>Whether it starts anew at the end. Unless set, it does if the sound is made for that.</summary>
    public bool? Loops { get; set; }

    /// <summary>Whether it plays by itself each time it becomes active.</summary>
    public bool PlaysAtOnce { get; set; }

    /// <summary>Whether anything of it is heard, or would be if somebody listened.</summary>
    public bool IsPlaying => Application.Current.Conductor.IsPlaying(this);

    /// <summary>Plays the sound from its start, or goes on after <see cref="Pause"/>.</summary>
    public void Play()
    {
        if (Sound == null || !IsActive)
            return;
        if (voice is { IsOver: false, IsHeld: true })
        {
            voice.IsHeld = false;
            return;
        }
        voice?.Stop();
        voice = Start(Sound, Loops ?? Sound.IsLoop);
    }

    /// <summary>Plays a sound once, over all that it plays already.</summary>
    public void PlayOnce(Sound sound, float volume = 1) => Start(sound, loops: false, volume);

    public void Pause()
    {
        if (voice != null)
            voice.IsHeld = true;
    }

    /// <summary>Ends all that it plays.</summary>
    public void Stop() => Application.Current.Conductor.Stop(this);

    /// <summary>Its voice is over, and will play for others.</summary>
    internal void Forget(Voice over) => voice = voice == over ? null : voice;

    protected override void OnEnable()
    {
        if (PlaysAtOnce)
            Play();
    }

    /// <summary>What goes on for ever ends here. A shot rings out, though its object is gone.</summary>
    protected override void OnDisable()
    {
        if (voice is { Loops: true } or { IsHeld: true })
            voice.Stop();
    }

    Voice Start(Sound sound, bool loops, float volume = 1) =>
        Application.Current.Conductor.Play(sound, loops, volume, place: Is3D ? Object.Position : null, source: this);
}
