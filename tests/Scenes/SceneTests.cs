/*
 * Tests how scenes are loaded, replaced, given up and kept, with small templates found by their
 * resource paths. Scene.Load only orders a scene: the change comes while Frames runs, so a test
 * loads, lets frames pass and then compares the load with the scene that is active. Probes write
 * their hooks into a journal, and its order shows who was created, started and destroyed when.
 */
namespace Tests.Scenes;

public class SceneTests
{
    /// <summary>
    /// Each thread has its own event, as it has its own journal, so tests on other threads are not
    /// heard here.
    /// </summary>
    [field: ThreadStatic] static event Action? Honked;

    static void Honk() => Honked?.Invoke();

    /// <summary>What it makes while it dies must not come to life in the next scene.</summary>
    [Resource("Tests/One")]
    sealed class One : Template
    {
        /// <summary>
        /// The probe of the blast has no Only, so its very first hook would show up in the journal
        /// if the blast ever came to life.
        /// </summary>
        protected override SceneObject Build(string name) => new(name)
        {
            new Probe
            {
                Only = ["Create", "Start", "Destroy"],
                On = { ["Destroy"] = () => Scene.Active.Add(new("blast") { new Probe() }) },
            },
        };
    }

    [Resource("Tests/Broken")]
    sealed class Broken : Template
    {
        protected override SceneObject Build(string name) => throw new InvalidDataException("no map");
    }

    [GameTest]
    public void A_scene_replaces_the_old_one_and_what_is_kept_survives()
    {
        var (kept, old) = (Place(new("kept")), Place(new("old")));
        Scene.Keep(kept);
        Scene.Loaded += load => Probe.Write($"{load.Path} loaded");
        var load = Scene.Load("Tests/One");
        // No frame has run since the order, so the old scene still stands.
        Assert.That((load.IsDone, load.Progress, old.IsDestroyed), Is.EqualTo((false, 0, false)));
        Frames();
        // The scene is created before Loaded is raised, and Start comes only with the next frames.
        AssertJournal("One.Create Tests/One loaded");
        Assert.That((load.IsDone, load.Progress, old.IsDestroyed, kept.IsDestroyed, Scene.Active.Name), Is.EqualTo((true, 1, true, false, "One")));
        Frames();
        AssertJournal("One.Start");
        // This ends what Keep began: the next load takes the object away with the scene.
        kept.Detach();
        Scene.Load("Tests/One");
        Frames();
        Assert.That(kept.IsDestroyed, "it was bound to the scene again");
    }

    [GameTest]
    public void Loading_again_really_reloads_and_nothing_leaks_from_the_old_one()
    {
        Scene.Load("Tests/One");
        Frames();
        var old = Scene.Active;
        Scene.Load("Tests/One");
        // Both are ordered before a frame runs. The first replaces the old scene; the second is
        // added beside the new one, which stays the active one.
        var yard = Scene.Load("Tests/Yard", additive: true);
        Frames();
        // Here "blast.Create" would follow if the blast had reached the new scene; the count of
        // children below checks the same.
        AssertJournal("One.Create One.Start One.Destroy One.Create");
        Assert.That((old.IsDestroyed, Scene.Active.Children.Count, Scene.FindNamed("tree")?.Path), Is.EqualTo((true, 0, "Yard/tree")));
        yard.Scene!.Destroy();
        Frames();
        Assert.That((Scene.FindNamed("tree"), Scene.Active.Name), Is.EqualTo(((SceneObject?)null, "One")));
    }

    [GameTest]
    public void A_scene_waits_for_what_it_needs_while_the_old_one_goes_on()
    {
        var (bake, share) = (new TaskCompletionSource(), 0f);
        Scene.Loading += load =>
        {
            Probe.Write($"{load.Scene!.Find("tree")} is to be baked");
            // The share is handed over as a function, so that later changes of the variable are
            // seen.
            load.WaitFor(bake.Task, () => share);
        };
        var old = Place(new("old"));
        var (load, next) = (Scene.Load("Tests/Yard"), Scene.Load("Tests/One", additive: true));
        Frames(2);
        AssertJournal("Yard/tree is to be baked");
        share = 0.5f;
        // No frame has run since the share became 0.5, and Progress shows 0.25 already: it is
        // worked out when asked. The second load is still at 0, because it waits behind the first.
        Assert.That((load.IsDone, load.Progress, next.Progress, old.IsActive), Is.EqualTo((false, 0.25f, 0, true)));
        bake.SetResult();
        Frames();
        Assert.That((load.IsDone, next.IsDone, old.IsDestroyed, Scene.Active.Name), Is.EqualTo((true, true, true, "Yard")));
    }

    /// <summary>
    /// The two paths fail at different points: Broken throws while it is built, One is built and
    /// then fails by the task it waits for.
    /// </summary>
    [GameTest]
    public void A_scene_that_fails_leaves_the_old_one_standing([Values("Tests/Broken", "Tests/One")] string path)
    {
        Scene.Loading += load => load.WaitFor(Task.FromException(new IOException("no disk")));
        var old = Place(new("old"));
        var load = Scene.Load(path);
        Frames();
        Assert.That((old.IsActive, load.IsDone), Is.EqualTo((true, false)));
        AssertError(path, load.Error!.Message);
    }

    [GameTest]
    public void A_scene_that_is_given_up_keeps_nobody_waiting()
    {
        // Nobody ever completes the task for the yard, so only GiveUp can end that load; the one
        // for One is complete from the start.
        Scene.Loading += static load => load.WaitFor(load.Path == "Tests/Yard" ? new TaskCompletionSource().Task : Task.CompletedTask);
        var old = Place(new("old"));
        var load = Scene.Load("Tests/Yard");
        Frames(2);
        load.GiveUp();
        Frames();
        // A load that is given up is neither done nor failed.
        Assert.That((load.IsDone, load.Error == null, old.IsActive), Is.EqualTo((false, false, true)));
        load = Scene.Load("Tests/One");
        Frames();
        // After the load is done, giving up changes nothing.
        load.GiveUp();
        Assert.That((load.IsDone, load.Error, Scene.Active.Name), Is.EqualTo((true, default(Exception), "One")));
    }

    [GameTest]
    public void A_forgotten_subscription_is_named_and_ends_when_the_scene_goes()
    {
        // No hook has an empty name, so this silences them all, and the journal holds only what
        // Hear writes.
        var probe = new Probe { Only = [""] };
        probe.On["Enable"] = () => Honked += probe.Hear;
        Place(new("a") { probe });
        Honk();
        AssertJournal("a hears");
        Scene.Load("Tests/One");
        Frames();
        AssertError("a (Probe): Hear still listens to SceneTests.Honked");
        // The new scene's probe has written its own hooks by now; they are thrown away so that
        // only the honk counts.
        Probe.Read();
        Honk();
        AssertJournal("");
    }

    [GameTest]
    public void Lasting_things_are_made_once()
    {
        for (var i = 0; i < 2; i++)
        {
            Scene.Load("Tests/Yard");
            Frames();
        }
        // Music is counted below the application's root, where it outlives the yard that asked for
        // it.
        Assert.That(Application.Current.Root.Children.ToArray().Count(thing => thing.Name == "Music"), Is.EqualTo(1));
    }

    [GameTest]
    public void The_age_of_a_scene_counts_from_its_load()
    {
        // Frames before the load must not count.
        Frames(5);
        Scene.Load("Tests/One");
        Frames();
        Assert.That(Time.SinceSceneLoad, Is.Zero);
        Frames(2);
        Scene.Load("Tests/Yard", additive: true);
        Frames();
        // An additive load does not set the age back, so the frames before and after it add up to
        // 0.06 seconds.
        Assert.That(Time.SinceSceneLoad, Is.EqualTo(0.06).Within(1e-6));
    }
}
