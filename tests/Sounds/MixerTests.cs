/*
 * Plays sounds into a mixer and measures the samples that come out. Hearing.Begin gives a fresh
 * mixer and waits until the sounds are made, then Hearing.Listen runs the game frame by frame and
 * collects what Fill writes. Strength and Has find a sound by the frequency of its tone, so
 * several can be told apart in one mix. Many tests listen for a moment and drop the result, to let
 * a change settle before they measure.
 */
using System.Runtime.CompilerServices;

namespace Tests.Sounds;

public class MixerTests
{
    [GameTest]
    public void Many_shots_at_once_never_clip_and_the_music_gives_way_to_them()
    {
        Hearing.Begin(TestSounds.Tune, TestSounds.Beep);
        Jukebox.Play(TestSounds.Tune, fade: 0);
        Hearing.Listen(0.1f);
        var before = Hearing.Listen(0.1f).Strength(TestSounds.Tune).X;
        for (var i = 0; i < 100; i++)
            TestSounds.Beep.Play();
        var heard = Hearing.Listen(0.2f);
        // The upper bound is 1 dB below full scale, as 20 · log10(0.891) is about -1. The lower
        // one shows that the shots did drive the mixer close to it.
        Assert.That(heard.Max(Math.Abs), Is.InRange(0.8f, 0.891f));
        Assert.That(heard.Strength(TestSounds.Tune).X, Is.LessThan(0.5f * before));
        Hearing.Listen(2);
        Assert.That(Hearing.Listen(0.1f).Strength(TestSounds.Tune).X, Is.EqualTo(before).Within(0.05f * before));
    }

    /// <summary>The device meets the top of this tone between two samples, √2 times as high as both.</summary>
    [GameTest]
    public void Nothing_clips_between_the_samples_either()
    {
        // The samples run 1, 1, -1, -1: a tone of a quarter of the rate, met at 45°, 135°, 225°
        // and 315°. As sin 45° is 0.707, its top is 1 / 0.707 = 1.41 times as high.
        var hiss = new SoundEffect("Test/Hiss", SoundKind.Weapon, 0.3f, static _ => new([.. Enumerable.Range(0, Mixer.Rate).Select(static i => i % 4 < 2 ? 1f : -1)]));
        Hearing.Begin(hiss);
        for (var i = 0; i < 100; i++)
            hiss.Play();
        Assert.That(MathF.Sqrt(2) * Hearing.Listen(0.2f).Max(Math.Abs), Is.InRange(0.8f, 0.891f));
    }

    [GameTest]
    public void A_busy_place_is_hardly_louder_than_a_calm_one_after_a_while()
    {
        var (calm, busy) = (Fight(shots: 1), Fight(shots: 4));
        // Four equal beeps begun together add up to four times the amplitude, until the mixer has
        // got used to them.
        Assert.That(busy.AtFirst / calm.AtFirst, Is.EqualTo(4).Within(0.4f));
        Assert.That(busy.Later / calm.Later, Is.InRange(1, 2));

        static (float AtFirst, float Later) Fight(int shots)
        {
            // Each fight needs a mixer of its own, or the second would begin with what the first
            // has left behind.
            Hearing.Begin(TestSounds.Beep);
            var atFirst = Volley();
            // 60 volleys of 0.4 s each give the mixer 24 s to adapt.
            for (var i = 0; i < 60; i++)
                Volley();
            return (atFirst, Volley());

            float Volley()
            {
                for (var i = 0; i < shots; i++)
                    TestSounds.Beep.Play(volume: 0.5f);
                return Hearing.Listen(0.4f).Strength(TestSounds.Beep).X;
            }
        }
    }

    [GameTest]
    public void The_device_gets_its_samples_without_garbage()
    {
        Hearing.Begin(TestSounds.Hum, TestSounds.Tune);
        Jukebox.Play(TestSounds.Tune);
        TestSounds.Hum.Play();
        // Runs the mixer once before the count, so that what is allocated only at the start does
        // not spoil it.
        Hearing.Listen(0.1f);
        var stream = new float[8820];
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        Mixer.Current!.Fill(stream);
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - garbage, Is.Zero);
        // A Fill that did nothing would make no garbage either, so the sound must be in the
        // stream.
        Assert.That(stream.Has(TestSounds.Hum));
    }

    /// <summary>A frame takes longer there than a late sound would be worth.</summary>
    [GameTest]
    public void One_hears_a_click_also_on_a_slow_machine()
    {
        Hearing.Begin(TestSounds.Click);
        TestSounds.Click.Play();
        // The frame is run directly, as Hearing.Listen would ask for samples after each short
        // frame and not after a quarter of a second.
        Application.Current.Frame(0.25f);
        var heard = new float[Mixer.Rate / 10];
        Mixer.Current!.Fill(heard);
        Assert.That(heard.Has(TestSounds.Click));
    }

    [GameTest]
    public void Songs_change_softly()
    {
        Hearing.Begin(TestSounds.Tune, TestSounds.Hum);
        Jukebox.Play(TestSounds.Hum, fade: 0);
        Hearing.Listen(0.1f);
        Jukebox.Play(TestSounds.Tune, fade: 1);
        // Six parts of 0.2 s make 1.2 s, so the last one lies behind the fade of 1 s. ToArray is
        // needed: a lazy query would let the game go on again for each check.
        var parts = Enumerable.Range(0, 6).Select(_ => Hearing.Listen(0.2f)).ToArray();
        Assert.That(parts.Select(part => part.Strength(TestSounds.Tune).X), Is.Ordered.Ascending);
        Assert.That(parts.Select(part => part.Strength(TestSounds.Hum).X), Is.Ordered.Descending);
        Assert.That((parts[5].Has(TestSounds.Tune), parts[5].Has(TestSounds.Hum)), Is.EqualTo((true, false)));
    }

    [GameTest]
    public void A_song_that_breaks_off_goes_on_later()
    {
        Hearing.Begin(TestSounds.Tune);
        Jukebox.Play(TestSounds.Tune, fade: 0);
        Hearing.Listen(0.1f);
        Jukebox.IsHeld = true;
        Hearing.Listen(0.1f);
        Assert.That((Hearing.Listen(0.2f).Has(TestSounds.Tune), Jukebox.IsPlaying), Is.EqualTo((false, true)));
        Jukebox.IsHeld = false;
        Hearing.Listen(0.1f);
        Assert.That(Hearing.Listen(0.2f).Has(TestSounds.Tune));
    }

    [GameTest]
    public void Music_that_nobody_plays_is_let_go()
    {
        // Hearing.Begin is not used here, because its list of tasks would hold the samples.
        var samples = Load();
        Assert.That(IsAlive, Is.False.After(5).Seconds.PollEvery(50).MilliSeconds, "a worker may still hold it for a moment");

        bool IsAlive()
        {
            Resources.Release();
            return samples.IsAlive;
        }

        // Inlined, its locals could live on in the frame of the test and keep the samples from
        // being collected.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference Load()
        {
            var samples = TestSounds.March.Prepare();
            samples.Wait();
            return new(samples.Result);
        }
    }
}
