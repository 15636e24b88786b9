/*
 * Keeps two toggles and a slider in step with BGMusicController, which holds the settings. What
 * the player changes is written there, and its events lead back to the Show methods.
 */
namespace Game.Presentation.Audio;

/// <summary>Shows the player's sound settings, and lets him change them.</summary>
public sealed class SoundUIControl : VComponent
{
    public required Toggle soundToggle { get; init; }

    /// <summary>For the music.</summary>
    public required Toggle toggle { get; init; }

    public required Slider soundSlider { get; init; }

    public void OnSoundToggleChanged(bool on) => BGMusicController.SoundIsPlaying = on;
    public void OnToggleChanged(bool on) => BGMusicController.BGMusicIsPlaying = on;

    public void OnSoundSliderChange(float volume)
    {
        // Skips a volume that is already set, so that showing it on the slider does not write it
        // again.
        if (volume != BGMusicController.Volume)
            BGMusicController.Volume = volume;
    }

    protected override void OnStart()
    {
        // The controls are filled before their handlers are attached, so this first showing is not
        // taken for a change by the player.
        ShowSound(BGMusicController.SoundIsPlaying);
        ShowMusic(BGMusicController.BGMusicIsPlaying);
        ShowVolume(BGMusicController.Volume);
        (soundToggle.Switched, toggle.Switched, soundSlider.Moved) = (OnSoundToggleChanged, OnToggleChanged, OnSoundSliderChange);
        BGMusicController.OnSwitchSound += ShowSound;
        BGMusicController.OnSwitchBGMusic += ShowMusic;
        BGMusicController.OnVolumeChange += ShowVolume;
    }

    protected override void OnDestroy()
    {
        // The events belong to the class, not to this object: left subscribed, they would go on
        // calling it after its end.
        BGMusicController.OnSwitchSound -= ShowSound;
        BGMusicController.OnSwitchBGMusic -= ShowMusic;
        BGMusicController.OnVolumeChange -= ShowVolume;
    }

    void ShowSound(bool on) => soundToggle.IsOn = on;
    void ShowMusic(bool on) => toggle.IsOn = on;
    void ShowVolume(float volume) => soundSlider.Value = volume;
}
