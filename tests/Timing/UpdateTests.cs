/*
 * Fixes the order of updates within a pass and how time is cut into steps. The first tests let
 * probes write their FixedUpdate calls to the journal while objects are born, destroyed or
 * switched in mid-pass. The later ones call Application.Current.Frame with chosen lengths and
 * compare step counts and clocks. A step is 0.02 s, and a frame makes as many as its scaled time
 * and the rest of earlier frames allow, up to five.
 */
namespace Tests.Timing;

public class UpdateTests
{
    /// <summary>
    /// Limits what a probe writes to this one call, so the journals show nothing but the order of
    /// the pass.
    /// </summary>
    static readonly string[] Steps = ["FixedUpdate"];

    [GameTest]
    public void Heavier_first_and_equals_in_the_order_they_came()
    {
        foreach (var (name, heft) in new[] { ("a", 0), ("clock", 1000), ("b", 0), ("turret", 5), ("c", 0), ("late", -1), ("turret2", 5) })
            Scene.Active.Add(new(name) { new Probe { Heft = heft, Only = Steps } });
        Frames();
        // By falling Heft: 1000, 5, 5, 0, 0, 0, -1. Those with the same Heft keep the order in
        // which they were added.
        AssertJournal("clock.FixedUpdate turret.FixedUpdate turret2.FixedUpdate a.FixedUpdate b.FixedUpdate c.FixedUpdate late.FixedUpdate");
    }

    [GameTest]
    public void Births_in_mid_pass_disturb_nobody_and_join_the_next_pass()
    {
        var isFirst = true;
        Place(new("a") { new Probe { Only = Steps } });
        Place(new("gun")
        {
            new Probe
            {
                Only = Steps,
                On =
                {
                    ["FixedUpdate"] = () =>
                    {
                        // Gives birth in the first pass only; otherwise the second pass would add
                        // three more.
                        if (isFirst)
                            foreach (var heft in (int[])[9, 0, -9])
                                Scene.Active.Add(new($"shell{heft}") { new Probe { Heft = heft, Only = Steps } });
                        isFirst = false;
                    },
                },
            },
        });
        Place(new("b") { new Probe { Only = Steps } });
        Frames();
        AssertJournal("a.FixedUpdate gun.FixedUpdate b.FixedUpdate");
        Frames();
        // The newcomers are sorted in by Heft: 9 goes before all, 0 behind the older ones with 0,
        // and -9 to the end.
        AssertJournal("shell9.FixedUpdate a.FixedUpdate gun.FixedUpdate b.FixedUpdate shell0.FixedUpdate shell-9.FixedUpdate");
    }

    [GameTest]
    public void What_a_step_makes_is_started_before_it_moves()
    {
        Place(new("gun") { new Probe { Only = [""], On = { ["FixedUpdate"] = () => Scene.Active.Add(new("shell") { new Probe { Only = ["Start", "FixedUpdate"] } }) } } });
        Application.Current.Simulating += () => Probe.Write("physics");
        Frames();
        // Made within the step, the shell gets its Start before that step's physics, but its own
        // FixedUpdate only in the next.
        AssertJournal("shell.Start physics");
    }

    [GameTest]
    public void The_dead_are_not_called_in_the_same_pass_and_nobody_is_skipped()
    {
        var things = "abcde".Select(letter => new SceneObject($"{letter}") { new Probe { Only = Steps } }).ToArray();
        // The third destroys one that has had its turn, itself, and one still to come. The fourth
        // must then be left out, and the fifth must not be lost because the list has shrunk.
        things[2].Get<Probe>().On["FixedUpdate"] = () =>
        {
            things[0].DestroyNow();
            things[2].DestroyNow();
            things[3].DestroyNow();
        };
        Scene.Active.Add(things);
        Frames();
        AssertJournal("a.FixedUpdate b.FixedUpdate c.FixedUpdate e.FixedUpdate");
        Frames();
        AssertJournal("b.FixedUpdate e.FixedUpdate");
    }

    [GameTest]
    public void Switching_off_and_on_in_mid_pass_does_not_update_twice()
    {
        var probe = new Probe { Only = Steps };
        // The tuple is assigned from left to right, so the probe goes off and then on again within
        // its own update.
        probe.On["FixedUpdate"] = () => (probe.IsEnabled, probe.IsEnabled) = (false, true);
        Place(new("a") { probe });
        Frames(2);
        AssertJournal("a.FixedUpdate a.FixedUpdate");
    }

    [GameTest]
    public void The_clock_of_the_steps_is_even_whatever_the_frames_do()
    {
        var times = new List<double>();
        Place(new("a") { new Probe { Only = [""], On = { ["FixedUpdate"] = () => times.Add(Time.Now) } } });
        foreach (var seconds in (float[])[0.03f, 0.011f, 0.05f, 0.017f, 0.1f])
            Application.Current.Frame(seconds);
        // The frames add up to 0.208 s, which makes 10 steps and 9 gaps between them. Rounding
        // takes away the noise of adding up floating-point numbers.
        Assert.That(times.Zip(times.Skip(1), (one, next) => Math.Round(next - one, 5)), Has.Exactly(9).EqualTo(0.02).And.Exactly(9).Items);
    }

    [GameTest]
    public void Time_scale_sets_the_number_of_steps_and_long_frames_catch_up_a_little()
    {
        var count = 0;
        Place(new("a") { new Probe { Only = [""], On = { ["FixedUpdate"] = () => count++ } } });
        // Pairs of time scale and frame length, played one after the other, so a rest is carried
        // on: 0.05 gives two steps and leaves 0.01, which makes one step with the next 0.01. Half
        // of 0.04 gives one, and 9 s are cut to five.
        Assert.That(new[] { (1f, 0.02f), (1, 0.05f), (1, 0.01f), (0, 1), (0.5f, 0.04f), (1, 9) }.Select(frame =>
        {
            (count, Time.Scale) = (0, frame.Item1);
            Application.Current.Frame(frame.Item2);
            return count;
        }), Is.EqualTo(new[] { 1, 2, 1, 0, 1, 5 }));
    }

    [GameTest]
    public void After_a_long_frame_game_time_has_gone_as_far_as_its_steps_and_real_time_all_the_way()
    {
        Application.Current.Frame(9);
        // Five steps of 0.02 s make 0.1 s of game time, while real time counts all 9 s. Only the
        // real delta is capped, at 0.25.
        Assert.That((Time.Now, Time.StepCount * (double)Time.Step, Time.RealNow), Is.EqualTo((0.1, 0.1, 9.0)).Within(1e-6));
        Assert.That((Time.Delta, Time.RealDelta), Is.EqualTo((0.1f, 0.25f)).Within(1e-6));
    }

    [GameTest]
    public void The_calendar_can_be_turned_and_goes_on_from_there()
    {
        Assert.That(Time.Date, Is.EqualTo(DateTimeOffset.Now).Within(TimeSpan.FromMinutes(1)));
        Time.Date = new(2030, 12, 31, 23, 59, 59, TimeSpan.Zero);
        Application.Current.Frame(2);
        // Both seconds have passed, though game time can gain only 0.1 s in one frame: the
        // calendar goes by real time.
        Assert.That(Time.Date, Is.EqualTo(new DateTimeOffset(2031, 1, 1, 0, 0, 1, TimeSpan.Zero)));
    }
}
