/*
 * Turns interface events and battle results into sounds from one flat source. Static methods pick
 * a clip through Play, which looks up the current controller and hands the clip to PlayClip.
 * OnCreate must run first, as it sets the instance, adds the source and subscribes to the button
 * events; OnDestroy undoes the subscriptions.
 */
using Game.Battle;
using Game.Battlefield.Sounds;
using Game.Framework.Music;
using Game.Framework.Sounds;

namespace Game.Battlefield.Audio;

/// <summary>Plays what the interface and the end of a battle sound like. Without one there is silence. All controls are heard by themselves.</summary>
public sealed class AudioController : VComponent
{
    SoundSource audioSource = null!;

    /// <summary>
    /// Each thread has its own, null until a controller is created on that thread. It is not
    /// cleared on destruction, so readers go through Alive().
    /// </summary>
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
    public static void PlayWinOrFailed(bool win) => Play(win ? controller => controller.win : controller => controller.failed);

    /// <summary>A view opens.</summary>
    public static void PlayClickSound() => Play(controller => controller.uiClick);

    public static void PlayCubeSound() => Play(controller => controller.cubeSound);
    public static void PlayButtonPressedSound() => Play(controller => controller.buttonPressed);

    protected override void OnCreate()
    {
        instance = this;
        audioSource = Object.Add(new SoundSource { Is3D = false });
        GoToViewButton.onGoToViewButtonClick += PlayClickSound;
        BackButton.onBackButtonClick += PlayBackSound;
        LevelButton.onLevelButtonClick += PlayBackSound;
        Control.Used += AnswerControl;
    }

    /// <summary>
    /// The events are static and outlive this object, so each subscription in OnCreate needs its
    /// counterpart here; otherwise the handlers would stay attached.
    /// </summary>
    protected override void OnDestroy()
    {
        GoToViewButton.onGoToViewButtonClick -= PlayClickSound;
        BackButton.onBackButtonClick -= PlayBackSound;
        LevelButton.onLevelButtonClick -= PlayBackSound;
        Control.Used -= AnswerControl;
    }

    static void PlayBackSound() => Play(controller => controller.uiBack);
    static void AnswerControl(Control control) => PlayNormalButtonSound();

    /// <summary>
    /// The choice is a function because the clips belong to the instance: it runs only when a
    /// living controller exists, and otherwise nothing is played.
    /// </summary>
    static void Play(Func<AudioController, Sound> choose)
    {
        if (instance.Alive() is { } controller)
            PlayClip(choose(controller));
    }
}
