/*
 * Follows a SoundSource through play, pause, stop and the end of its object. Source puts one into
 * the active scene. Tests without a mixer look only at IsPlaying, which runs on frames alone; the
 * others call Hearing.Begin and judge by the samples. Frames count as a fiftieth of a second, so 5
 * of them are 0.1 s.
 */
namespace Tests.Sounds;

public class SoundSourceTests
{
    static readonly Sound Whisper = new SoundEffect("Test/Whisper", SoundKind.Thing, 0.3f, synth => synth.Sine(100));

    [GameTest]
    public void A_sound_is_there_from_the_start_though_only_its_owner_can_name_it() => Assert.That(Sound.All, Has.Member(Whisper));

    static SoundSource Source(Sound sound, Vector3 at = default)
    {
        var source = new SoundSource { Sound = sound };
        Scene.Active.Add(new SceneObject("radio", at) { source });
        return source;
    }

    [GameTest]
    public void Without_a_device_sounds_take_their_time_and_nothing_is_rendered()
    {
        // Broken fails when it is made, so it can only play to its end here if nobody tries to
        // render it.
        var source = Source(TestSounds.Broken);
        source.Play();
        var frames = 0;
        // The limit of 100 ends the test even if the sound never does.
        for (; source.IsPlaying && frames < 100; frames++)
            Frames();
        Assert.That(frames, Is.EqualTo(16).Within(1));
    }

    [GameTest]
    public void Who_puts_on_his_headphones_late_hears_the_song_and_the_engine_that_have_begun()
    {
        Jukebox.Play(TestSounds.Tune, fade: 0);
        Source(TestSounds.Hum).Play();
        Frames(20);
        // The mixer comes only now, 20 frames after both have begun, and must take up what is
        // already playing.
        Hearing.Begin(TestSounds.Hum, TestSounds.Tune);
        var heard = Hearing.Listen(0.1f);
        Assert.That((heard.Has(TestSounds.Tune), heard.Has(TestSounds.Hum)), Is.EqualTo((true, true)));
    }

    [GameTest]
    public void A_sound_that_cannot_be_made_is_named()
    {
        // Hearing.Begin would wait for the broken sound and throw, so the mixer is set directly.
        Mixer.Current = new();
        Assert.That(() => TestSounds.Broken.Prepare().Wait(), Throws.Exception);
        // Play itself must not throw: the failure is reported with the path of the sound and the
        // reason.
        TestSounds.Broken.Play();
        Frames();
        AssertError("Test/Broken", "no such string");
    }

    [GameTest]
    public void A_loop_goes_on_without_a_click()
    {
        Hearing.Begin(TestSounds.Hum);
        var source = Source(TestSounds.Hum);
        source.Play();
        Hearing.Listen(0.1f);
        // Pitch and volume change in the middle of the loop, and Stop follows later, as each could
        // cause a jump in the wave.
        source.Pitch = 1.5f;
        source.Volume = 0.5f;
        var heard = Hearing.Listen(2);
        source.Stop();
        heard = [.. heard, .. Hearing.Listen(0.1f)];
        var (peak, bend) = (heard.Max(), 0f);
        // Second difference of the left side, whose samples are two apart. For a sine it is at
        // most about peak · turn², while a jump in the wave makes it far larger.
        for (var i = 4; i < heard.Length; i += 2)
            bend = Math.Max(bend, Math.Abs(heard[i] - 2 * heard[i - 2] + heard[i - 4]));
        var turn = MathF.Tau * 441 * 1.5f / Mixer.Rate;
        Assert.That(bend, Is.LessThan(1.5f * peak * turn * turn), "a sine bends no more than this");
        Assert.That(heard[^2], Is.Zero);
    }

    [GameTest]
    public void The_scene_is_heard_from_where_the_camera_looks()
    {
        Hearing.Begin(TestSounds.Hum);
        // From a height of 20, looking down by 45°, the camera meets the ground 20 further on, at
        // (100, 0, 0). That is the place called near.
        Scene.Active.Add(new SceneObject("camera", at: new(100, 20, -20), turn: new(45, 0, 0)) { new Camera() });
        var source = Source(TestSounds.Hum);
        source.Play();
        (string Where, Vector3 Place)[] places = [("near", new(100, 0, 0)), ("right", new(115, 0, 0)), ("left", new(85, 0, 0)), ("far", new(100, 0, 60))];
        var heard = places.ToDictionary(place => place.Where, place =>
        {
            source.Object.Position = place.Place;
            Hearing.Listen(0.1f);
            return Hearing.Listen(0.2f).Strength(TestSounds.Hum);
        });
        Assert.That(heard["near"].X, Is.EqualTo(heard["near"].Y).Within(1e-4f));
        Assert.That(heard["right"].Y, Is.GreaterThan(1.5f * heard["right"].X));
        Assert.That(heard["left"].X, Is.EqualTo(heard["right"].Y).Within(5).Percent);
        Assert.That(heard["far"].X, Is.LessThan(0.1f * heard["near"].X));
        // The source still stands at the last place, far, so being as loud as near shows that
        // distance no longer counts.
        source.Is3D = false;
        Hearing.Listen(0.1f);
        Assert.That(Hearing.Listen(0.2f).Strength(TestSounds.Hum).X, Is.EqualTo(heard["near"].X).Within(10).Percent, "but for what the ear gets used to");
    }

    [GameTest]
    public void A_shot_sounds_over_the_engine_and_rings_out_when_its_object_is_gone()
    {
        Hearing.Begin(TestSounds.Hum, TestSounds.Beep);
        var source = Source(TestSounds.Hum);
        source.Play();
        source.PlayOnce(TestSounds.Beep);
        var heard = Hearing.Listen(0.1f);
        Assert.That((heard.Has(TestSounds.Hum), heard.Has(TestSounds.Beep)), Is.EqualTo((true, true)));
        source.Object.Destroy();
        // Two frames for the engine to fade out; the shot must outlast them.
        Hearing.Listen(0.04f);
        heard = Hearing.Listen(0.1f);
        Assert.That((heard.Has(TestSounds.Hum), heard.Has(TestSounds.Beep)), Is.EqualTo((false, true)));
        Hearing.Listen(0.3f);
        Assert.That(Hearing.Listen(0.1f), Is.All.Zero);
    }

    [GameTest]
    public void Who_has_played_his_sound_to_its_end_has_no_say_over_those_of_others()
    {
        Hearing.Begin(TestSounds.Beep, TestSounds.Hum);
        var (first, second) = (Source(TestSounds.Beep), Source(TestSounds.Hum));
        first.Play();
        // The beep is over by now. If the next sound takes the place it had in the mixer, late
        // calls on the first source must not reach it.
        Hearing.Listen(0.5f);
        second.Play();
        first.Pause();
        first.Stop();
        first.Object.Destroy();
        Hearing.Listen(0.1f);
        Assert.That(Hearing.Listen(0.1f).Has(TestSounds.Hum));
    }

    [GameTest]
    public void A_paused_sound_goes_on_where_it_was()
    {
        var source = Source(TestSounds.Beep);
        source.Play();
        Frames(5);
        source.Pause();
        Frames(100);
        Assert.That(source.IsPlaying, Is.False);
        source.Play();
        Assert.That(source.IsPlaying, Is.True);
        // The frames before the pause count and those within it do not: 5 + 12 = 17 frames of play
        // bring the beep to its end.
        Frames(12);
        Assert.That(source.IsPlaying, Is.False);
    }

    [GameTest]
    public void Nonsense_harms_nobody_else()
    {
        Hearing.Begin(TestSounds.Hum, TestSounds.Click);
        Scene.Active.Add(new SceneObject("camera", at: new(0, 20, 0), turn: new(90, 0, 0)) { new Camera() });
        // Each case has one bad value among good ones, so none can hide behind another.
        foreach (var (volume, pitch, x) in new (float, float, float)[] { (float.NaN, 1, 0), (1, -1, 0), (1, float.PositiveInfinity, 0), (1, 1, float.NaN) })
        {
            var source = Source(TestSounds.Hum, new(x, 0, 0));
            (source.Volume, source.Pitch) = (volume, pitch);
            source.Play();
        }
        Hearing.Listen(0.1f);
        TestSounds.Click.Play();
        // A single NaN in the sum would make the whole sample NaN, and Has would then be false for
        // the click too.
        Assert.That(Hearing.Listen(0.1f).Has(TestSounds.Click));
    }
}
