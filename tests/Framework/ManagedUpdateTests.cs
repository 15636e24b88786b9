/*
 * Checks the loop that calls MFixedUpdate, MUpdate and MLateUpdate on components, and the delayed
 * actions and disposal that go with them. Worker and NetWorker stand on the two base classes and
 * write each call to Probe, whose journal then shows the order. Heavier ExecuteWeight goes first,
 * and a hook runs through all components before the next hook begins.
 */
namespace Tests.Framework;

public class ManagedUpdateTests
{
    [GameTest]
    public void Heavier_components_come_first_and_equals_as_they_came_networked_or_not()
    {
        Place(new("scene") { new("a") { new Worker() }, new("b") { new NetWorker() }, new("clock") { new Worker { Heft = 1000 } }, new("c") { new Worker() } });
        Frames(2);
        // The clock is third in the scene and still leads each hook, because its weight is 1000;
        // a, b and c weigh 0 and keep their order in the scene.
        AssertJournal(string.Join(" ", Enumerable.Repeat("clock.fixed a.fixed b.fixed c.fixed clock.update a.update b.update c.update clock.late a.late b.late c.late", 2)));
    }

    /// <summary>As when shells are fired all the time.</summary>
    [GameTest]
    public void Newcomers_make_nobody_run_twice_or_miss_a_step()
    {
        // The weights go 0, 10, 20 and round again, so the order of running differs from the order
        // of arrival.
        var workers = Enumerable.Range(0, 50).Select(i => new Worker { Heft = i % 3 * 10, IsSilent = true }).ToArray();
        foreach (var worker in workers)
            Place(new("worker") { worker });
        // Spawn runs inside the fixed step, so the list grows while it is being walked, and the
        // random weight puts the shell before or behind the worker that fired it.
        workers[7].Spawn = () => Scene.Active.Add(new SceneObject("shell") { new Worker { Heft = Chance.Between(0, 30), IsSilent = true } });
        Frames(40);
        Assert.That(workers.Select(worker => worker.Steps), Is.All.EqualTo(40));
        // 50 workers and one shell for each of 40 steps.
        Assert.That(Scene.FindAll<Worker>(), Has.Count.EqualTo(90));
    }

    [GameTest]
    public void One_that_fails_is_named_and_stops_nobody()
    {
        Place(new("scene") { new("a") { new Worker { Spawn = () => throw new InvalidOperationException("no shells") } }, new("b") { new Worker() } });
        Frames();
        // The exception leaves the fixed step before its note, so only a.fixed is missing; the
        // later hooks of the same component still run.
        AssertJournal("b.fixed a.update b.update a.late b.late");
        AssertError("scene/a (Worker)", "no shells");
        Frames(99);
        // The component has failed 100 times by now and the first report was checked above.
        // Reports at 2, 4, 8, 16, 32 and 64 failures make six.
        Assert.That(GameTestAttribute.Errors, Has.Count.EqualTo(6), "one that fails in every frame does not drown the log");
        Assert.That(GameTestAttribute.Errors[^1], Does.Contain("64 failures"));
        GameTestAttribute.Errors.Clear();
        Probe.Read();
    }

    [GameTest]
    public void Delayed_actions_take_their_values_along_and_end_with_their_component()
    {
        Place(new("scene") { new("a") { new Worker().As(out var a) }, new("b") { new NetWorker().As(out var b) }, new("c") { new Worker().As(out var c) } });
        a.IsSilent = b.IsSilent = c.IsSilent = true;
        // Game time stands still, so of the delays only those in real time can run out.
        Time.Scale = 0;
        var word = "early";
        a.DelayAction(0.1f, word, 1, true, (text, number, sure) => Probe.Write($"game {text} {number} {sure}"));
        b.DelayRealTimeAction(0.1f, word, 2, (text, number) => Probe.Write($"real {text} {number}"));
        c.DelayRealTimeAction(0.1f, () => Probe.Write("never"));
        // The actions got the word as an argument when they were set up, so they still say
        // "early"; a lambda that captured the variable would say "late".
        word = "late";
        // Being switched off ends the waiting action, which is why "never" is not in the journal.
        c.Object.SetActive(false);
        Frames(6);
        AssertJournal("real early 2");
        Time.Scale = 1;
        Frames(6);
        AssertJournal("game early 1 True");
    }

    [Test]
    public void What_is_disposed_lets_go_once()
    {
        var holder = new Holder();
        holder.Dispose();
        holder.Dispose();
        Assert.That((holder.IsDisposed, holder.Times), Is.EqualTo((true, 1)));
    }

    sealed class Worker : BaseBehaviour
    {
        public int Heft { get; init; }
        public bool IsSilent { get; set; }
        public Action? Spawn { get; set; }
        public int Steps { get; private set; }

        public override int ExecuteWeight() => Heft;
        public override void MUpdate() => Note("update");
        public override void MLateUpdate() => Note("late");

        public override void MFixedUpdate()
        {
            // Counted before Spawn, so a step that throws is still a step, though it leaves no
            // note.
            Steps++;
            Spawn?.Invoke();
            Note("fixed");
        }

        void Note(string hook)
        {
            if (!IsSilent)
                Probe.Write($"{Object.Name}.{hook}");
        }
    }

    /// <summary>
    /// Weighs the same as a plain Worker by default, so that the two kinds can be compared in one
    /// order.
    /// </summary>
    sealed class NetWorker : BeManageredNetBehaviour
    {
        public bool IsSilent { get; set; }

        public override int ExecuteWeight() => 0;
        public override void MUpdate() => Note("update");
        public override void MLateUpdate() => Note("late");
        public override void MFixedUpdate() => Note("fixed");

        void Note(string hook)
        {
            if (!IsSilent)
                Probe.Write($"{Object.Name}.{hook}");
        }
    }

    sealed class Holder : DisposableObject
    {
        public int Times { get; private set; }

        /// <summary>
        /// Counts the real releases: the second Dispose must not get here.
        /// </summary>
        protected override void DoDispose() => Times++;
    }
}
