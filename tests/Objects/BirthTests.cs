namespace Tests.Objects;

public class BirthTests
{
    [GameTest]
    public void The_whole_tree_stands_before_the_first_hook()
    {
        var tree = new SceneObject("a")
        {
            new Probe { On = { ["Create"] = () => Probe.Write(Scene.Active.Find("a/b/c")!.Path) } },
            new("b") { new("c") { new Probe() } },
        };
        AssertJournal("");
        Scene.Active.Add(tree);
        AssertJournal("a.Create no scene/a/b/c c.Create a.Enable c.Enable");
    }

    [GameTest]
    public void Hooks_come_in_order()
    {
        Scene.Active.Add(new("a") { new Probe() });
        Frames(2);
        AssertJournal("a.Create a.Enable a.Start a.FixedUpdate a.Update a.LateUpdate a.FixedUpdate a.Update a.LateUpdate");
    }

    [GameTest]
    public void Hooks_of_the_inactive_wait()
    {
        var sleeper = new SceneObject("a", active: false) { new Probe { Only = ["Create", "Enable", "Start"] }, new("b") { new Probe { Only = ["Create"] } } };
        Scene.Active.Add(sleeper);
        Frames();
        AssertJournal("");
        sleeper.SetActive(true);
        AssertJournal("a.Create b.Create a.Enable");
        Frames();
        AssertJournal("a.Start");
    }

    [GameTest]
    public void A_disabled_component_is_created_but_not_enabled()
    {
        var probe = new Probe { IsEnabled = false };
        Scene.Active.Add(new("a") { probe });
        Frames();
        AssertJournal("a.Create");
        probe.IsEnabled = true;
        AssertJournal("a.Enable");
    }

    [GameTest]
    public void A_hook_can_wake_a_sibling_at_once()
    {
        var sleeper = new SceneObject("b", active: false) { new Probe() };
        Scene.Active.Add(new("top")
        {
            new("a") { new Probe { On = { ["Create"] = () => { sleeper.SetActive(true); Probe.Write("back"); } } } },
            sleeper,
        });
        AssertJournal("a.Create b.Create b.Enable back a.Enable");
    }

    [GameTest]
    public void A_hook_can_put_others_to_sleep_before_their_turn()
    {
        var victim = new SceneObject("b") { new Probe() };
        Scene.Active.Add(new("top") { new("a") { new Probe { On = { ["Create"] = () => victim.SetActive(false) } } }, victim });
        AssertJournal("a.Create a.Enable");
        victim.SetActive(true);
        AssertJournal("b.Create b.Enable");
    }

    [GameTest]
    public void A_component_that_switches_itself_off_stays_consistent()
    {
        var probe = new Probe();
        probe.On["Enable"] = () => probe.IsEnabled = false;
        Scene.Active.Add(new("a") { probe });
        Frames();
        AssertJournal("a.Create a.Enable a.Disable");
        Assert.That(probe.IsActive, Is.False);
    }

    [GameTest]
    public void What_throws_is_logged_with_its_path_and_the_rest_goes_on()
    {
        Scene.Active.Add(new("top")
        {
            new("a") { new Probe { Only = [""], On = { ["Update"] = () => throw new InvalidOperationException("boo") } } },
            new("b") { new Probe { Only = ["Update"] } },
        });
        Frames();
        AssertJournal("b.Update");
        AssertError("no scene/top/a (Probe)", "OnUpdate", "boo");
    }

    [GameTest]
    public void Moving_within_the_active_tree_calls_nobody()
    {
        var (a, b) = (Place(new("a", at: new(1, 0, 0)) { new Probe() }), Place(new("b", at: new(5, 0, 0), turn: new(0, 90, 0))));
        a.SetParent(b);
        AssertJournal("");
        Assert.That(Vector3.Distance(a.Position, new(1, 0, 0)), Is.LessThan(1e-5f));
        Assert.Throws<InvalidOperationException>(() => b.SetParent(a));
    }
}
