/*
 * Checks when routines go on, what ends them and what they leave in the journal. Most tests make a
 * Probe with Host, start iterators made by Say on it, play frames and compare the journal, which
 * AssertJournal empties so that each check sees only what is new. Run carries a routine to its
 * first wait at once, hence the entries numbered 0 before any frame. Guard shows the pattern in
 * use: an event that starts a routine, which outlives the one it is meant for.
 */
namespace Tests.Timing;

public class RoutineTests
{
    static Probe Host(string name = "a")
    {
        var probe = new Probe { Only = [""] };
        Place(new(name) { probe });
        return probe;
    }

    /// <summary>
    /// The number counts the waits that are over: "step2" has come through two. The factory is
    /// asked for a new wait in each round. Since the loop has no end, "ends" is written only when
    /// the routine is stopped or a wait throws.
    /// </summary>
    static IEnumerator<Wait> Say(string text, Func<Wait> wait)
    {
        try
        {
            for (var i = 0; ; i++)
            {
                Probe.Write($"{text}{i}");
                yield return wait();
            }
        }
        finally
        {
            Probe.Write($"{text} ends");
        }
    }

    [GameTest]
    public void Each_wait_goes_on_at_its_moment()
    {
        var host = Host();
        host.On["Update"] = () => Probe.Write("update");
        host.On["LateUpdate"] = () => Probe.Write("late");
        Application.Current.Simulating += () => Probe.Write("physics");
        host.Run(Say("end", () => Wait.EndOfFrame));
        host.Run(Say("frame", () => Wait.Frame));
        host.Run(Say("step", () => Wait.Step));
        host.Run(Say("two steps", () => Wait.Steps(2)));
        AssertJournal("end0 frame0 step0 two steps0");
        // One frame of two steps shows the whole order: step waits go on after the physics of
        // their step, frame waits after Update, and waits for the end of the frame after
        // LateUpdate.
        Application.Current.Frame(Time.Step * 2);
        AssertJournal("physics step1 physics two steps1 step2 update frame1 late end1");
    }

    [GameTest]
    public void A_wait_for_a_step_within_a_step_ends_after_its_physics()
    {
        var host = Host();
        host.On["FixedUpdate"] = () =>
        {
            // Takes the handler away in its first call; otherwise each step would start another
            // routine.
            host.On.Clear();
            host.Run(Say("step", () => Wait.Step));
        };
        Application.Current.Simulating += () => Probe.Write("physics");
        Frames(2);
        // The wait begun in FixedUpdate ends after the physics of that very step, not of the next.
        AssertJournal("step0 physics step1 physics step2");
    }

    /// <summary>As for somebody who comes when it has long begun.</summary>
    [GameTest]
    public void What_begins_in_the_past_is_as_far_as_if_it_had_begun_then()
    {
        var host = Host();
        Frames(10);
        // Begun 2.5 s ago, it runs through the moments 0, 1 and 2 at once, and the next is due in
        // 0.5 s. One frame short of that the journal is still empty.
        using (Time.GoBack(2.5f))
            host.Run(Say("second", static () => Wait.Seconds(1)));
        AssertJournal("second0 second1 second2");
        Frames(Second / 2 - 1);
        AssertJournal("");
        Frames(6);
        AssertJournal("second3");
    }

    [GameTest]
    public void Game_time_stands_still_and_real_time_does_not()
    {
        var host = Host();
        host.Run(Say("game", () => Wait.Seconds(0.04f)));
        host.Run(Say("real", () => Wait.RealSeconds(0.04f)));
        // Throws away "game0 real0", which both wrote on starting.
        Probe.Read();
        Time.Scale = 0;
        Frames(2);
        AssertJournal("real1");
        Time.Scale = 1;
        Frames(2);
        // The game's wait takes its full 0.04 s only now, while the real one is over for the
        // second time.
        AssertJournal("game1 real2");
    }

    [GameTest]
    public void They_end_with_the_activity_of_their_object_but_not_of_their_component()
    {
        var host = Host();
        var routine = host.Run(Say("r", () => Wait.Frame));
        // Switching off the component leaves the routine running; only the object's activity
        // counts.
        host.IsEnabled = false;
        Frames();
        AssertJournal("r0 r1");
        host.Object.SetActive(false);
        AssertJournal("r ends");
        // Activity that returns does not revive what has ended.
        host.Object.SetActive(true);
        Frames();
        AssertJournal("");
        Assert.That(routine.IsRunning, Is.False);
        host.Object.DestroyNow();
        host.Run(Say("dead", () => Wait.Frame));
        // A refused routine never enters its body, so neither "dead0" nor "dead ends" appears; the
        // refusal is in the log alone.
        AssertJournal("");
        AssertError("no routine can run on an inactive object");
    }

    /// <summary>Whoever wants to begin something for a thing that is gone hears so in the log, and goes on.</summary>
    [GameTest]
    public void Who_has_never_run_one_is_refused_like_others()
    {
        var host = Host();
        host.Object.SetActive(false);
        // Run gives back a routine even when it refuses, so callers can ask for IsRunning without
        // a check for null.
        Assert.That(host.Run(Say("late", () => Wait.Frame)).IsRunning, Is.False);
        AssertJournal("");
        AssertError("no routine can run on an inactive object");
    }

    [GameTest]
    public void They_are_stopped_one_by_one_or_all_even_from_inside()
    {
        var host = Host();
        var one = host.Run(Say("one", () => Wait.Frame));
        host.Run(Say("two", () => Wait.Frame));
        host.Run(Say("self", () => { host.StopRoutines(); return Wait.Frame; }));
        // The others end at once, the newest first. The one that gave the order is still in the
        // midst of its step, so it ends last, when it has handed over its wait.
        AssertJournal("one0 two0 self0 two ends one ends self ends");
        Assert.That(one.IsRunning, Is.False);
    }

    [GameTest]
    public void Delayed_actions_run_once_and_are_stopped_with_the_routines()
    {
        var host = Host();
        Time.Scale = 0;
        host.After(0.02f, () => Probe.Write("game"));
        host.AfterReal(0.02f, () => Probe.Write("real"));
        Frames(3);
        // With the scale at 0 only the real delay runs out, and three frames show that it fires
        // just once.
        AssertJournal("real");
        Time.Scale = 1;
        Frames(3);
        AssertJournal("game");
        host.After(0.02f, () => Probe.Write("never"));
        host.AfterReal(0.02f, () => Probe.Write("never"));
        // Both kinds of delay are dropped, though neither is a routine that the test has started
        // itself.
        host.StopRoutines();
        Frames(3);
        AssertJournal("");
    }

    [GameTest]
    public void A_condition_a_task_and_a_scene_can_be_waited_for()
    {
        var host = Host();
        // The host must outlive the scene that is loaded below, or its routines would end with it.
        Scene.Keep(host.Object);
        var (isReady, work) = (false, new TaskCompletionSource());
        host.Run(Say("until", () => Wait.Until(() => isReady)));
        host.Run(Say("task", () => Wait.For(work.Task)));
        host.Run(Say("scene", () => Wait.For(Scene.Load("Tests/Yard"))));
        Probe.Read();
        Frames();
        // After one frame none of the three may have gone on, as neither the flag nor the task is
        // ready.
        AssertJournal("");
        isReady = true;
        work.SetResult();
        Frames();
        AssertJournal("until1 task1 scene1");
    }

    [GameTest]
    public void A_failing_one_ends_alone()
    {
        var host = Host();
        host.Run(Say("good", () => Wait.Frame));
        host.Run(Say("bad", () => Wait.For(Task.FromException(new IOException("no disk")))));
        Frames();
        // The exception of the task comes up at the wait, so the finally block still writes "bad
        // ends", while its neighbour on the same host goes on.
        AssertJournal("good0 bad0 good1 bad ends");
        AssertError("no scene/a (Probe)", "no disk");
    }

    /// <summary>Blinks when somebody shouts, and then waves to him, if he still lives.</summary>
    sealed class Guard : Component
    {
        /// <summary>
        /// The backing field exists once per thread, so a shout reaches only the guards that were
        /// enabled on the thread that shouts.
        /// </summary>
        [field: ThreadStatic] static event Action<Probe>? Shouted;

        public required SceneObject Lamp { get; init; }

        public static void Shout(Probe who) => Shouted?.Invoke(who);

        /// <summary>
        /// Coming and going with the enabled state keeps a destroyed guard from being called, which
        /// the last shout in the test relies on.
        /// </summary>
        protected override void OnEnable() => Shouted += OnShout;
        protected override void OnDisable() => Shouted -= OnShout;

        void OnShout(Probe who)
        {
            // A new shout replaces the blinking under way; two routines would otherwise switch the
            // same lamp.
            StopRoutines();
            Run(Blink(who));
        }

        IEnumerator<Wait> Blink(Probe who)
        {
            for (var i = 0; i < 4; i++)
            {
                // On for i = 0 and 2, off for 1 and 3, so the lamp ends dark after 4 * 0.1 = 0.4
                // s.
                Lamp.SetActive(i % 2 == 0);
                yield return Wait.Seconds(0.1f);
            }
            // The one who shouted may have been destroyed during those waits. Alive turns him into
            // null then, which the conditional call skips.
            who.Alive()?.Hear();
        }
    }

    [GameTest]
    public void An_event_starts_one_and_the_dead_read_as_nothing()
    {
        var friend = Host("friend");
        var guard = Place(new("guard") { new("lamp", out var lamp), new Guard { Lamp = lamp } });
        Guard.Shout(friend);
        Assert.That(lamp.IsSwitchedOn);
        // 30 frames are 0.6 s, longer than the 0.4 s of blinking.
        Frames(30);
        Assert.That(lamp.IsSwitchedOn, Is.False);
        AssertJournal("friend hears");
        Guard.Shout(friend);
        friend.Object.Destroy();
        Frames(30);
        AssertJournal("");
        guard.DestroyNow();
        Guard.Shout(friend);
        Assert.That(lamp.IsSwitchedOn, Is.False);
    }

    [GameTest]
    public void Awaiting_comes_home_to_the_thread()
    {
        var (thread, home) = (Environment.CurrentManagedThreadId, 0);
        var done = Work();
        // The rest of Work comes back through the frames, so they must be played while waiting. If
        // it has not come after 5 s, home is still 0 and the check fails.
        SpinWait.SpinUntil(() => { Frames(); return done.IsCompleted; }, 5000);
        Assert.That(home, Is.EqualTo(thread));

        async Task Work()
        {
            await Task.Run(() => { });
            home = Environment.CurrentManagedThreadId;
        }
    }
}
