/*
 * Checks how an Actor starts the Member components below it, carries posted work back to its own
 * thread and runs its clocks. Place puts an actor with the given objects into the scene; the tests
 * then advance frames by hand and compare what the callbacks wrote through Probe with an expected
 * journal. Reading that journal empties it, so the order of the checks within a test matters.
 * Member, at the end, is the component whose phases are recorded.
 */
namespace Tests.Framework;

public class ActorTests
{
    static Actor Place(params SceneObject[] members)
    {
        var top = new SceneObject("network") { new Actor { ActorName = "network" }.As(out var actor) };
        top.Add(members);
        Play.Place(top);
        return actor;
    }

    [GameTest]
    public void Every_phase_runs_on_all_before_the_next_one_and_survives_a_broken_part()
    {
        Scene.Active.Add(new SceneObject("network")
        {
            new Actor().As(out var actor),
            new("a") { new Member(), new("a1") { new Member { Breaks = true } } },
            new("off", active: false) { new Member() },
            new("b") { new Member { IsEnabled = false } },
        });
        // a1.Init is missing because that member throws before it writes, yet b.Init still
        // follows. The member in the inactive object takes no part and keeps a null actor, whereas
        // one with IsEnabled false is started like the others.
        AssertJournal("a.PreInit a1.PreInit b.PreInit a.InitComponent a1.InitComponent b.InitComponent a.Init b.Init");
        AssertError("<color=red>out of order\r\n   at ");
        Assert.That(Scene.FindAll<Member>(inactive: true).Select(member => member.actor), Is.EqualTo(new[] { actor, actor, null, actor }));
    }

    [GameTest]
    public void An_actor_below_another_starts_its_own_and_nobody_starts_twice()
    {
        Scene.Active.Add(new SceneObject("network")
        {
            new Actor().As(out var outer),
            new("a") { new Member().As(out var a) },
            new("inner") { new Actor().As(out var inner), new("b") { new Member().As(out var b) } },
        });
        // The outer actor takes a through its three phases and leaves out b, which has a nearer
        // actor; b's phases follow as a block of their own.
        AssertJournal("a.PreInit a.InitComponent a.Init b.PreInit b.InitComponent b.Init");
        Assert.That((a.actor, b.actor, inner.Object.Parent), Is.EqualTo((outer, inner, outer.Object)));
    }

    [GameTest]
    public void An_actor_survives_its_scene()
    {
        var actor = Place();
        Scene.Load("Tests/Yard");
        Frames(2);
        Assert.That((actor.IsActive, Scene.Active.Name), Is.EqualTo((true, "Yard")));
    }

    [GameTest]
    public void Posts_run_at_once_at_home_and_next_frame_from_elsewhere()
    {
        var actor = Place();
        actor.Post(() => Probe.Write("home"));
        actor.Post(() => throw new InvalidOperationException("first"));
        AssertJournal("home");
        AssertError("<color=red>Actor Post Action 出现异常：first\r\n");

        // Waiting here makes sure that the three posts are queued before the journal is checked.
        // They run in the next frame, and the failure between A and B drops neither.
        Task.Run(() =>
        {
            actor.Post(() => Probe.Write("A"));
            actor.Post(() => throw new InvalidOperationException("second"));
            actor.Post(() => Probe.Write("B"));
        }).Wait();
        AssertJournal("");
        Frames();
        AssertJournal("A B");
        AssertError("<color=red>Actor Update出现异常：second\r\n");
    }

    [GameTest]
    public void Work_elsewhere_ends_at_home_with_its_outcome_or_its_failure()
    {
        var actor = Place(new SceneObject("a") { new Member().As(out var member) });
        var home = Environment.CurrentManagedThreadId;
        _ = Work();
        // Each round gives the worker real time and then a frame in which continuations can come
        // home. In the 1000th round the assertion inside fails, so a lost continuation cannot hang
        // the test.
        for (var patience = 1000; patience > 0 && Probe.Read() is not "True 42 no luck"; patience--)
        {
            Thread.Sleep(5);
            Frames();
            Assert.That(patience, Is.GreaterThan(1), "the work never ended");
        }

        async Task Work()
        {
            var (number, thread) = await member.AsyncAction(() => (42, Environment.CurrentManagedThreadId));
            await member.Delay(0.001f);
            try
            {
                await member.AsyncAction(() => throw new InvalidOperationException("no luck"));
            }
            catch (InvalidOperationException error)
            {
                Probe.Write($"{thread != home && Environment.CurrentManagedThreadId == home} {number} {error.Message}");
            }
        }
    }

    [GameTest]
    public void Clocks_drop_what_is_beyond_their_interval_and_a_broken_one_stops_no_other()
    {
        var actor = Place();
        actor.AddClock(3, _ => throw new InvalidOperationException("stuck"));
        actor.AddClock(1, _ => Probe.Write($"{Time.Frame}"));
        // 51 frames of 0.06 s make 3.06 s. The clock of 1 s fires in frame 17, at 1.02 s, and
        // starts again from zero; were the 0.02 s carried over, the third call would come in frame
        // 50 and not 51.
        for (var i = 0; i < 51; i++)
            Application.Current.Frame(0.06f);
        AssertJournal("17 34 51");
        AssertError("<color=red>Actor Clock出现异常：stuck\r\n");
    }

    [GameTest]
    public void A_stopped_clock_is_used_again_and_a_new_one_waits_for_the_next_frame()
    {
        var actor = Place();
        VClock? first = null;
        actor.AddClock(0, clock =>
        {
            first = clock;
            Probe.Write("first");
            actor.AddClock(0, second =>
            {
                Probe.Write("second");
                actor.RemoveClock(second);
            });
            actor.RemoveClock(clock);
        });
        Frames();
        AssertJournal("first");
        // The removed VClock object is handed out again, and it runs ahead of second although it
        // was added later.
        actor.AddClock(0, clock => Probe.Write($"again {clock == first}"));
        Frames();
        AssertJournal("again True second");
    }

    [GameTest]
    public void A_clock_that_takes_the_place_of_another_waits_for_the_next_frame_too()
    {
        var actor = Place();
        VClock? second = null;
        // In the first frame second is still null, so nothing happens. In the second frame it is
        // removed and a new clock added while the actor is going through its clocks; the new one
        // must stay silent until the third.
        actor.AddClock(0, first =>
        {
            if (second == null)
                return;
            actor.RemoveClock(second);
            actor.AddClock(0, _ => Probe.Write("new"));
            actor.RemoveClock(first);
        });
        actor.AddClock(0, clock => second = clock);
        Frames(2);
        AssertJournal("");
        Frames();
        AssertJournal("new");
    }
}

/// <summary>Writes its phases into the journal.</summary>
public sealed class Member : ObjectInActor
{
    public bool Breaks { get; init; }

    public override void PreInitComponent() => Probe.Write($"{Object.Name}.PreInit");
    public override void InitComponent() => Probe.Write($"{Object.Name}.InitComponent");

    public override void Init()
    {
        if (Breaks)
            throw new InvalidOperationException("out of order");
        Probe.Write($"{Object.Name}.Init");
    }
}
