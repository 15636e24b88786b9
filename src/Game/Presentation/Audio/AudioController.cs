using Game.Framework.Music;
using Game.Framework.Sounds;

namespace Game.Presentation.Audio;

/// <summary>Plays what the interface and the end of a battle sound like. Without one there is silence. All controls are heard by themselves.</summary>
public sealed class AudioController : VComponent
{
    /// <summary>How loud the music is while something else is to be heard.</summary>
    const float Background = 0.2f;

    SoundSource audioSource = null!;
    Routine? loudness;

    [field: ThreadStatic] public static AudioController? instance { get; private set; }

    public Sound buttonClip { get; init; } = InterfaceSounds.Click;
    public Sound win { get; init; } = Stings.Victory;
    public Sound failed { get; init; } = Stings.Defeat;
    public Sound uiClick { get; init; } = InterfaceSounds.Open;
    public Sound uiBack { get; init; } = InterfaceSounds.Close;
    public Sound cubeSound { get; init; } = BattlefieldSounds.Pickup;
    public Sound buttonPressed { get; init; } = InterfaceSounds.Tick;

    public static void PlayClip(Sound clip) => instance.Alive()?.audioSource.PlayOnce(clip);

    public static void PlayNormalButtonSound() => Play(controller => controller.buttonClip);

    /// <summary>A battle has ended.</summary>
    public static void PlayWinOrFailed(bool win)
    {
        if (instance.Alive() is { } controller)
            PlayOverMusic(win ? controller.win : controller.failed);
    }

    /// <summary>Plays something that has a tune of its own. The music makes room for it: two keys at once would hurt.</summary>
    public static void PlayOverMusic(Sound clip)
    {
        if (instance.Alive() is not { } controller)
            return;
        PlayClip(clip);
        SoundGroup.Music.Volume = Background;
        controller.loudness?.Stop();
        controller.loudness = controller.AfterReal(clip.Seconds, static () => SoundGroup.Music.Volume = 1);
    }

    /// <summary>A view opens.</summary>
    public static void PlayClickSound() => Play(controller => controller.uiClick);

    /// <summary>A view closes, or is left for a battle.</summary>
    public static void PlayBackSound() => Play(controller => controller.uiBack);

    public static void PlayCubeSound() => Play(controller => controller.cubeSound);
    public static void PlayButtonPressedSound() => Play(controller => controller.buttonPressed);

    protected override void OnCreate()
    {
        instance = this;
        audioSource = Object.Add(new SoundSource { Is3D = false });
        GoToViewButton.onGoToViewButtonClick += PlayClickSound;
        BackButton.onBackButtonClick += PlayBackSound;
        Control.Used += AnswerControl;
    }

    protected override void OnDestroy()
    {
        GoToViewButton.onGoToViewButtonClick -= PlayClickSound;
        BackButton.onBackButtonClick -= PlayBackSound;
        Control.Used -= AnswerControl;
    }

    static void AnswerControl(Control control) => PlayNormalButtonSound();

    static void Play(Func<AudioController, Sound> choose)
    {
        if (instance.Alive() is { } controller)
            PlayClip(choose(controller));
    }
}
