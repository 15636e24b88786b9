using Game.Account;
using Game.Data.Scenes;

namespace Game.Presentation.Audio;

/// <summary>
/// Chooses the music for each scene, and keeps what the player wants to hear: music, sound at all, and how loud. There is one, for the whole run.
/// </summary>
public sealed class BGMusicController : VComponent
{
    public const string strSoundVolume = "SoundVolume";

    enum State { Paused, PlayingHomeBGM, PlayingGameBGM }

    [ThreadStatic] static bool bgMusicIsPlaying, soundIsPlaying;

    readonly List<Sound> gameSceneClips = [];
    Sound? homeSceneClip;
    State state;
    int index;

    [field: ThreadStatic] public static BGMusicController? instance { get; private set; }

    [field: ThreadStatic] public static event Action<bool>? OnSwitchSound;
    [field: ThreadStatic] public static event Action<bool>? OnSwitchBGMusic;
    [field: ThreadStatic] public static event Action<float>? OnVolumeChange;

    /// <summary>Whether the player wants music.</summary>
    public static bool BGMusicIsPlaying
    {
        get => bgMusicIsPlaying;
        set
        {
            if (value == bgMusicIsPlaying)
                return;
            bgMusicIsPlaying = value;
            LocalDBCtrl.SetBGMusicOpen(value);
            instance.Alive()?.PlayMusic(value);
            OnSwitchBGMusic.Tell(value);
        }
    }

    /// <summary>Whether the player wants to hear anything.</summary>
    public static bool SoundIsPlaying
    {
        get => soundIsPlaying;
        set
        {
            if (value == soundIsPlaying)
                return;
            soundIsPlaying = value;
            LocalDBCtrl.SetSoundOpen(value);
            instance.Alive()?.SetSoundOpen(value);
            OnSwitchSound.Tell(value);
        }
    }

    /// <summary>Of everything, from 0 to 1.</summary>
    public static float Volume
    {
        get => SoundGroup.All.Volume;
        set
        {
            SoundGroup.All.Volume = value;
            LocalDBCtrl.SetFloat(strSoundVolume, value);
            OnVolumeChange.Tell(value);
        }
    }

    public void SwitchBgMusic() => BGMusicIsPlaying = !BGMusicIsPlaying;

    /// <summary>Lets all sounds wait, or go on, whatever the player's switch says.</summary>
    public void SetSoundOpen(bool o) => SoundGroup.All.IsPaused = !o;

    /// <summary>Plays what belongs to this scene, or lets the music wait.</summary>
    public void PlayMusic(bool play)
    {
        SoundGroup.Music.IsPaused = !play;
        state = !play ? State.Paused : SceneFacts.Here.IsBetweenBattles ? State.PlayingHomeBGM : State.PlayingGameBGM;
        if (state == State.PlayingHomeBGM && SceneFacts.Here.IsHome && homeSceneClip != null)
        {
            if (Jukebox.Playing is { } song && gameSceneClips.Contains(song))
                Advance(); // most battles are shorter than a song
            Jukebox.Play(homeSceneClip);
        }
        else if (state == State.PlayingGameBGM && gameSceneClips.Count > 0 && (!Jukebox.IsPlaying || Jukebox.Playing == homeSceneClip))
            Jukebox.Play(gameSceneClips[index], loops: false);
    }

    protected override void OnCreate()
    {
        if (instance.Alive() == null)
            instance = this;
        else
        {
            IsEnabled = false;
            Object.Destroy();
        }
    }

    protected override void OnStart()
    {
        foreach (var clip in SourcesLoader.audioClips)
            Take(clip);
        SourcesLoader.onAudioClipLoaded += OnClipLoaded;
        BaseAppController.onSceneLoaded += OnSceneLoaded;
        bgMusicIsPlaying = LocalDBCtrl.GetBGMusicOpen();
        PlayMusic(bgMusicIsPlaying);
        soundIsPlaying = LocalDBCtrl.GetSoundOpen();
        SetSoundOpen(soundIsPlaying);
        Volume = LocalDBCtrl.HasKey(strSoundVolume) ? LocalDBCtrl.GetFloat(strSoundVolume) : 1;
    }

    protected override void OnUpdate()
    {
        if (!bgMusicIsPlaying || Jukebox.IsPlaying)
            return;
        if (state == State.PlayingHomeBGM && homeSceneClip != null)
            Jukebox.Play(homeSceneClip);
        else if (state == State.PlayingGameBGM && gameSceneClips.Count > 0)
        {
            Advance();
            Jukebox.Play(gameSceneClips[index], fade: 0, loops: false);
        }
    }

    protected override void OnDestroy()
    {
        SourcesLoader.onAudioClipLoaded -= OnClipLoaded;
        BaseAppController.onSceneLoaded -= OnSceneLoaded;
    }

    /// <summary>The next battle, or what is left of this one, has another song.</summary>
    void Advance() => index = (index + 1) % gameSceneClips.Count;

    void OnClipLoaded(Sound clip)
    {
        Take(clip);
        PlayMusic(bgMusicIsPlaying);
    }

    void OnSceneLoaded()
    {
        if (bgMusicIsPlaying)
            PlayMusic(true);
    }

    /// <summary>The first is for the home screen, the others are for battles.</summary>
    void Take(Sound clip)
    {
        if (homeSceneClip == null)
            homeSceneClip = clip;
        else
            gameSceneClips.Add(clip);
    }
}
