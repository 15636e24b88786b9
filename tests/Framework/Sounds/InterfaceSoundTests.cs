/*
 * Checks the sounds of the interface: clicks through the static calls of AudioController, the
 * music that steps back for a tune, and RepeatSound with its copies. The static calls need a
 * placed controller to be heard, and do nothing without one.
 */
using Game.Framework.Music;
using Game.Presentation.Audio;

namespace Tests.Framework.Sounds;

public class InterfaceSoundTests
{
    [GameTest]
    public void Clicks_are_heard_once_a_controller_is_there()
    {
        AudioController.PlayWinOrFailed(true); // nobody there yet
        var source = Place(new("sounds") { new AudioController() }).Get<SoundSource>();
        Place(new UiObject("back") { new Button(), new BackButton().As(out var back) });
        foreach (var click in new Action[] { back.OnClick, AudioController.PlayClickSound, AudioController.PlayCubeSound })
        {
            Assert.That(source.IsPlaying, Is.False);
            click();
            Assert.That(source.IsPlaying);
            // Silences the shared source, so that the next click has to start it anew.
            source.Stop();
        }
    }

    [GameTest]
    public void The_music_makes_room_for_a_tune()
    {
        Place(new("sounds") { new AudioController() });
        AudioController.PlayOverMusic(Stings.LevelUp);
        Assert.That(SoundGroup.Music.Volume, Is.LessThan(0.3f));
        // Waits out the tune and two frames more, after which the music must be back at full
        // volume.
        Frames((int)(Stings.LevelUp.Seconds / Time.Step) + 2);
        Assert.That(SoundGroup.Music.Volume, Is.EqualTo(1));
    }

    [GameTest]
    public void A_sound_that_repeats_itself_makes_copies_only_while_all_are_busy()
    {
        var template = SceneObject.From(() => new("hit") { new SoundSource { Sound = Game.Combat.Sounds.ImpactSounds.Steel } });
        var repeat = Place(new("wall") { template, new RepeatSound { soundTemplate = template.Get<SoundSource>() } }).Get<RepeatSound>();
        repeat.PlaySound();
        repeat.PlaySound();
        // The template is a child too, so two sounds at once make three children.
        Assert.That(repeat.Object.Children.Count, Is.EqualTo(3));
        repeat.Object.Children[1].Get<SoundSource>().Stop();
        repeat.PlaySound();
        Assert.That(repeat.Object.Children.Count, Is.EqualTo(3));
        // The template itself stays silent. The third sound has taken the copy that was stopped.
        Assert.That(repeat.Object.FindAllBelow<SoundSource>().Select(sound => sound.IsPlaying), Is.EqualTo(new[] { false, true, true }));
    }
}
