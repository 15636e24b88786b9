namespace Tests.Objects;

public class DeathTests
{
    [GameTest]
    public void Destruction_waits_for_the_end_of_the_frame()
    {
        var probe = new Probe();
        var thing = Place(new("a") { probe });
        thing.Destroy();
        Assert.That(thing.Alive(), Is.SameAs(thing));
        AssertJournal("");
        Frames();
        AssertJournal("a.Start a.FixedUpdate a.Update a.LateUpdate a.Disable a.Destroy");
        Assert.That((thing.Alive(), probe.Alive(), Scene.Active.Children.Count), Is.EqualTo(((SceneObject?)null, (Probe?)null, 0)));
    }

    [GameTest]
    public void Or_takes_effect_at_once()
    {
        var thing = Place(new("a") { new Probe(), new("b") { new Probe() } });
        thing.DestroyNow();
        AssertJournal("a.Disable a.Destroy b.Disable b.Destroy");
        thing.DestroyNow();
        Frames();
        AssertJournal("");
    }

    [GameTest]
    public void What_was_never_created_is_never_destroyed()
    {
        Place(new("a", active: false) { new Probe() }).DestroyNow();
        AssertJournal("");
    }

    [GameTest]
    public void A_component_can_be_taken_off_before_its_start()
    {
        var probe = new Probe();
        var thing = Place(new("a") { probe });
        thing.Remove(probe);
        Frames();
        AssertJournal("a.Disable a.Destroy");
        Assert.That(thing.Find<Probe>(), Is.Null);
    }

    [GameTest]
    public void A_duplicate_can_end_itself_in_its_creation_hook()
    {
        var twin = new SceneObject("a");
        twin.Add(new Probe { On = { ["Create"] = twin.DestroyNow } });
        twin.Add(new SceneObject("b") { new Probe() });
        Scene.Active.Add(twin);
        Frames();
        AssertJournal("a.Create a.Destroy");
    }

    [GameTest]
    public void A_hook_can_save_a_part_but_wake_nobody_in_the_dying_tree()
    {
        SceneObject trail = new("trail") { new Probe() }, sleeper = new("sleeper", active: false) { new Probe() };
        var shell = new SceneObject("shell") { new Probe { On = { ["Disable"] = () => { trail.SetParent(Scene.Active); sleeper.SetActive(true); } } }, trail, sleeper };
        Place(shell).DestroyNow();
        AssertJournal("shell.Disable shell.Destroy");
        Assert.That((trail.Alive()?.IsActive, sleeper.IsDestroyed), Is.EqualTo(((bool?)true, true)));
    }

    [GameTest]
    public void Nothing_can_be_added_to_the_dying()
    {
        var thing = new SceneObject("a");
        thing.Add(new Probe { Only = [""], On = { ["Destroy"] = () => thing.Add(new SceneObject("late")) } });
        Place(thing).DestroyNow();
        AssertError("a (Probe): OnDestroy", "nothing can be added");
    }
}
