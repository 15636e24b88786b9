/*
 * Plays the egg clock's level frame by frame and checks when its waves hatch, what a shot at its
 * dial does, and what the chick, the cube and the dazed enemies do as time goes by. A test enters
 * the level, brings the player 3 m before the clock and then steps Frames while it reads
 * Clock.Passed or HasRung. Clock and Hatched look into the running scene at each call, so the
 * level has to be entered first. The waiting loops renew the player's invincibility before each
 * step, because the enemies fight meanwhile.
 */
using Game.Battle.Chapters.E3.Eggs;
using Game.Battle.Levels;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class EggTimerTests
{
    const string Level = "Game_SA_E3_3";

    static EggClock Clock => Scene.Find<EggClock>()!;
    static int Hatched => GameOverDetector.Instance!.Enemies.Count(static enemy => enemy.Object.IsActive);

    static void WindUp()
    {
        Enter(Level);
        Player.Object.Position = Clock.Object.Position + new Vector3(0, 0, -3);
        Frames(2);
    }

    static void ShootTheDial()
    {
        // A shot is asked for only when the gun is loaded. The half second afterwards lets the
        // shell arrive before the caller looks at the clock.
        while (!Player.AIFinishCD())
            Frames(1);
        Player.AIRequestFireAt(Clock.Object.Position + new Vector3(0, 1, 0));
        Frames(Second / 2);
    }

    [GameTest]
    public void Eggs_hatch_one_wave_after_the_other()
    {
        WindUp();
        Assert.That(Hatched, Is.Zero);
        var seen = new List<int>();
        // The tenth of a second added to each moment lets the wave that is due then come out
        // before it is counted.
        foreach (var seconds in new[] { 4, 22, 44, 66 })
        {
            while (Clock.Passed < seconds + 0.1f)
            {
                Player.SerAPI_InvincibleDuration(1);
                foreach (var enemy in GameOverDetector.Instance!.Enemies)
                    enemy.SerAPI_InvincibleDuration(1); // some like the traps
                Frames(1);
            }
            seen.Add(Hatched);
        }
        // These are running totals, so the waves bring 2, 2, 3 and 1. They hold only because
        // nobody dies on the way.
        Assert.That(seen, Is.EqualTo(new[] { 2, 4, 7, 8 }));
        Assert.That(Clock.HasRung);
    }

    /// <summary>Who has held out has a moment to breathe, or to aim.</summary>
    [GameTest]
    public void All_who_came_are_dazed_when_it_rings()
    {
        WindUp();
        while (!Clock.HasRung)
        {
            Player.SerAPI_InvincibleDuration(1);
            Frames(1);
        }
        Frames(1);
        Assert.That(Scene.FindAll<Dazzled>().Count(), Is.EqualTo(Hatched).And.EqualTo(7));
        Frames(4 * Second);
        Assert.That(Scene.FindAll<Dazzled>(), Is.Empty);
    }

    /// <summary>It is so large that enemies could hide behind it.</summary>
    [GameTest]
    public void The_chick_is_out_only_until_the_first_hatch_and_for_a_moment_when_it_rings()
    {
        // The chick is checked before the player is moved to the clock. Then 3 s pass, and from
        // there until the ring it must stay in at each frame.
        Enter(Level, seconds: 2);
        var chick = Scene.Find<ChickLook>()!;
        Assert.That(chick.IsOut);
        Player.Object.Position = Clock.Object.Position + new Vector3(0, 0, -3);
        Frames(3 * Second);
        while (!Clock.HasRung)
        {
            Player.SerAPI_InvincibleDuration(1);
            Assert.That(chick.IsOut, Is.False);
            Frames(1);
        }
        Assert.That(chick.IsOut);
        Frames(5 * Second);
        Assert.That(chick.IsOut, Is.False);
    }

    [GameTest]
    public void A_hit_on_the_dial_turns_it_on_and_calls_the_next_wave()
    {
        WindUp();
        var passed = Clock.Passed;
        var seconds = Time.Now;
        ShootTheDial();
        // A hit adds 5 s to the time that passes anyway: if the gun was loaded and half a second
        // went by, the clock gains 5.5 s.
        Assert.That(Clock.Passed - passed, Is.EqualTo(5 + Time.Now - seconds).Within(0.1));
        Frames(2 * Second);
        Assert.That(Hatched, Is.EqualTo(2));
        ShootTheDial();
        Frames(2 * Second);
        Assert.That(Hatched, Is.EqualTo(4));
    }

    [GameTest]
    public void At_half_time_the_toaster_lends_the_cube_for_a_moment()
    {
        WindUp();
        var (cube, seen) = (Scene.Find<CubeBonus>()!, 0f);
        var pedal = cube.Object.Get<SphereCollider>();
        while (Clock.Passed < 45)
        {
            Player.SerAPI_InvincibleDuration(1);
            Assert.That(pedal.IsEnabled && Clock.Passed < 29.9f, Is.False, "too early");
            // Sums the time in which the pedal's collider is enabled. Over the 45 s it must come
            // to about 5.6 s, with none of it before 29.9 s.
            seen += pedal.IsEnabled ? Time.Step : 0;
            Frames(1);
        }
        Assert.That(seen, Is.EqualTo(5.6f).Within(0.2f));
        Player.SerAPI_InvincibleDuration(10);
        Frames(5 * Second);
        Assert.That(pedal.IsEnabled, "he gets another chance");
    }

    /// <summary>Who has nothing to do yet shoots at the dial, and then fights like others.</summary>
    [Explicit, GameTest]
    public void Who_turns_the_timer_on_wins_sooner()
    {
        const int Seeds = 12;
        int quick = 0, patient = 0;
        // Both fights of a round get the same seed, and the sums over all seeds are compared, so a
        // single unlucky fight does not decide.
        for (var seed = 1; seed <= Seeds; seed++)
        {
            var (trick, plain) = (ChapterTests.Play(Level, seed, trick: TurnItOn), ChapterTests.Play(Level, seed));
            TestContext.Out.WriteLine($"{trick}; without: {plain}");
            (quick, patient) = (quick + trick.Seconds, patient + plain.Seconds);
        }
        Assert.That(quick, Is.LessThan(patient));

        static int TurnItOn()
        {
            const int Shots = 3;
            // The game's clock is read, not a count of frames, since ShootTheDial waits for the
            // gun as long as it takes.
            var start = Time.Now;
            Frames(5 * Second);
            Player.Object.Position = Clock.Object.Position + new Vector3(0, 0, -3); // a few metres, which others have to drive, too
            for (var shot = 0; shot < Shots; shot++)
                ShootTheDial();
            return (int)(Time.Now - start) + 2;
        }
    }
}
