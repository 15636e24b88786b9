/*
 * Checks which song the jukebox plays as scenes come and go, and how the stored sound settings,
 * the static properties of BGMusicController and the settings panel follow one another. Most tests
 * start with Begin, which loads a scene, fills the shared clip list and places both controllers on
 * an object that outlives the scene. They then load further scenes, let frames pass and read
 * Jukebox, SoundGroup and LocalDBCtrl. The two scenes are empty and differ only in their path, so
 * the choice of song must follow from that.
 */
using Game.Account;
using Game.Framework.Music;
using Game.Presentation.Audio;
using Tests.Sounds;

namespace Tests.Framework.Music;

public class MusicTests
{
    static readonly Sound Home = Songs.Home;
    static readonly Sound[] Battle = [Stings.LevelUp, Stings.Victory]; // short ones

    [Resource("Tests/Home")] sealed class HomeScene : EmptyScene;
    [Resource("Tests/Game_SA_E1_0")] sealed class Level : EmptyScene;

    abstract class EmptyScene : Template
    {
        protected override SceneObject Build(string name) => new(name);
    }

    [GameTest]
    public void A_first_start_hears_everything_and_remembers_it()
    {
        Begin("Tests/Home");
        Assert.That((LocalDBCtrl.GetInt("BgMusicOpen"), LocalDBCtrl.GetInt("strSoundOpen"), LocalDBCtrl.GetFloat("SoundVolume")), Is.EqualTo((1, 1, 1)));
        Assert.That((Jukebox.Playing, SoundGroup.All.IsPaused, BGMusicController.Volume), Is.EqualTo((Home, false, 1)));
    }

    [GameTest]
    public void Each_kind_of_scene_has_its_music_and_battles_go_through_theirs()
    {
        Begin("Tests/Home");
        Scene.Load("Tests/Game_SA_E1_0");
        Frames(2);
        // The third entry is the first song again, since the battle songs go round in a circle.
        // Each wait lasts as many frames as the song is long, and five more for the next one to
        // begin.
        foreach (var song in new[] { Battle[0], Battle[1], Battle[0] })
        {
            Assert.That(Jukebox.Playing, Is.EqualTo(song));
            Frames((int)(song.Seconds / Time.Step) + 5);
        }
        // The loop above ended with Battle[1] playing. The next battle must go on with Battle[0]
        // and the one after with Battle[1], so the place in the circle is kept while Home plays.
        foreach (var next in new[] { Battle[0], Battle[1] }) // though nobody hears one to its end
        {
            Scene.Load("Tests/Home");
            Frames(2);
            Assert.That(Jukebox.Playing, Is.EqualTo(Home));
            Scene.Load("Tests/Game_SA_E1_0");
            Frames(2);
            Assert.That(Jukebox.Playing, Is.EqualTo(next));
        }
    }

    [GameTest]
    public void The_next_song_of_a_battle_is_heard_from_its_first_note()
    {
        Hearing.Begin(Battle);
        Begin("Tests/Game_SA_E1_0");
        var first = Battle[0].Seconds;
        Hearing.Listen(first);
        // Goes on in steps of 0.02 seconds until the jukebox turns to the next song, so that the
        // 0.2 seconds heard after it hold that song's beginning.
        while (Jukebox.Playing == Battle[0])
            Hearing.Listen(0.02f);
        Assert.That(Hearing.Listen(0.2f).Max(), Is.GreaterThan(0.3f * Battle[1].Render().Data.Max() / short.MaxValue));
    }

    [GameTest]
    public void Music_that_is_off_stays_off_in_the_next_scene()
    {
        Begin("Tests/Home");
        BGMusicController.OnSwitchBGMusic += on => Probe.Write($"music {on}");
        // Setting the value it already has must not raise the event: the journal below holds one
        // False and one True.
        BGMusicController.BGMusicIsPlaying = true; // as it is
        BGMusicController.BGMusicIsPlaying = false;
        Scene.Load("Tests/Game_SA_E1_0");
        Frames(2);
        // The song is still Home in a battle scene, because none is chosen while the music is off.
        // Switching it on picks Battle[0].
        Assert.That((SoundGroup.Music.IsPaused, Jukebox.Playing, LocalDBCtrl.GetBGMusicOpen()), Is.EqualTo((true, Home, false)));
        BGMusicController.instance!.SwitchBgMusic();
        Assert.That((SoundGroup.Music.IsPaused, Jukebox.Playing), Is.EqualTo((false, Battle[0])));
        AssertJournal("music False music True");
    }

    [GameTest]
    public void A_song_that_is_loaded_late_is_heard()
    {
        Scene.Load("Tests/Home");
        Frames();
        Place(new("music") { new BGMusicController() });
        Frames(2);
        Place(new("loader") { new LateLoader() });
        // No frame passes after the loader is placed, so adding the song must itself set the
        // waiting controller going.
        Assert.That(Jukebox.Playing, Is.EqualTo(Home));
    }

    [GameTest]
    public void A_second_music_controller_goes_at_once()
    {
        Begin("Tests/Home");
        var second = Place(new("more music") { new BGMusicController() });
        Frames();
        Assert.That((second.IsDestroyed, BGMusicController.instance.Alive() != null), Is.EqualTo((true, true)));
    }

    [GameTest]
    public void The_settings_and_their_panel_follow_each_other()
    {
        Begin("Tests/Home");
        LocalDBCtrl.SetFloat("SoundVolume", 0.4f);
        var panel = new SoundUIControl { soundToggle = new(), toggle = new(), soundSlider = new() };
        Place(new("panel") { panel });
        Frames();
        // The slider shows 1 and not the 0.4 stored just before: the panel takes its values from
        // the running controller, not from the database.
        Assert.That((panel.soundToggle.IsOn, panel.toggle.IsOn, panel.soundSlider.Value), Is.EqualTo((true, true, 1)));
        panel.soundSlider.Value = 0.5f;
        panel.soundToggle.IsOn = false;
        Assert.That((BGMusicController.Volume, SoundGroup.All.IsPaused, LocalDBCtrl.GetFloat("SoundVolume"), LocalDBCtrl.GetSoundOpen()), Is.EqualTo((0.5f, true, 0.5f, false)));
        // Now the other way round: the properties are set, and the panel must follow without a
        // frame in between.
        BGMusicController.SoundIsPlaying = true;
        BGMusicController.Volume = 0.25f;
        BGMusicController.BGMusicIsPlaying = false;
        Assert.That((panel.soundToggle.IsOn, panel.toggle.IsOn, panel.soundSlider.Value), Is.EqualTo((true, false, 0.25f)));
    }

    static void Begin(string scene)
    {
        Scene.Load(scene);
        Frames();
        // The clips are added straight to the list before the controllers are placed, so that they
        // are there when those start.
        SourcesLoader.audioClips.AddRange([Home, .. Battle]);
        var music = Place(new("music") { new AppController(), new BGMusicController() });
        Scene.Keep(music);
        Frames();
    }

    sealed class LateLoader : SourcesLoader
    {
        public override void LoadOnClient() { }
        protected override void OnCreate() => AddSong(Home);
    }
}
