/*
 * Checks the order and the filters of searches through the object tree: downwards, upwards, by
 * name and by path, and the order of siblings itself. The searches share the tree built by Tree,
 * in which one branch is switched off and one component is disabled, so that the two kinds of
 * "off" can be told apart. Results are compared as strings of paths, which show both what was
 * found and in which order.
 */
namespace Tests.Objects;

public class SearchTests
{
    interface IPart;

    sealed class Part : Component, IPart;

    static SceneObject Tree() => Place(new("top")
    {
        new Part(),
        new("a", active: false) { new Part(), new("deep") { new Part() } },
        new("b") { new Part { IsEnabled = false }, new("deep") { new Part(), new Part() } },
    });

    /// <summary>
    /// An object with two parts yields its path twice. The cast is needed because the interface has
    /// no members to reach the object by.
    /// </summary>
    static string Names(IEnumerable<IPart> parts) => string.Join(" ", parts.Select(part => ((Part)part).Object.Path.Replace("no scene/", "")));

    [GameTest]
    public void Below_self_first_then_each_child_with_all_below_it()
    {
        var tree = Tree();
        Assert.That(Names(tree.FindAllBelow<IPart>()), Is.EqualTo("top top/b top/b/deep top/b/deep"), "disabled ones count, switched-off objects do not");
        Assert.That(Names(tree.FindAllBelow<IPart>(inactive: true)), Is.EqualTo("top top/a top/a/deep top/b top/b/deep top/b/deep"));
        Assert.That(Names(Scene.FindAll<IPart>()), Is.EqualTo(Names(tree.FindAllBelow<IPart>())));
        // Even a search that starts at the switched-off object itself finds nothing there unless
        // inactive ones are asked for.
        Assert.That((tree.Find("a")!.FindBelow<IPart>(), tree.Find("a")!.FindBelow<IPart>(inactive: true)), Is.EqualTo(((IPart?)null, tree.Find("a")!.Get<Part>())));
    }

    [GameTest]
    public void Above_the_nearest_first()
    {
        var deep = Tree().Find("b/deep")!;
        Assert.That(Names(deep.FindAllAbove<IPart>()), Is.EqualTo("top/b/deep top/b/deep top/b top"));
        Assert.That((deep.FindAbove<IPart>(), deep.Parent!.FindAbove<IPart>()), Is.EqualTo((deep.Get<Part>(), deep.Parent.Get<Part>())));
        // Ancestor counts upwards: 1 is "b", 2 is "top", 3 is the scene's root, and beyond the
        // root comes null.
        Assert.That((deep.Ancestor(1)?.Name, deep.Ancestor(3)?.Name, deep.Ancestor(9)), Is.EqualTo(("b", "no scene", (SceneObject?)null)));
    }

    [GameTest]
    public void By_name_and_by_path()
    {
        var tree = Tree();
        Assert.That((Scene.FindNamed("deep")?.Path, Scene.FindNamed("deep", inactive: true)?.Path), Is.EqualTo(("no scene/top/b/deep", "no scene/top/a/deep")));
        // A path leads through the switched-off "a" without asking for it, unlike FindNamed, which
        // skips it by default.
        Assert.That((tree.Find("a/deep")?.Name, tree.Find("a/none"), tree.Find("none/deep")), Is.EqualTo(("deep", (SceneObject?)null, (SceneObject?)null)));
    }

    [GameTest]
    public void The_order_of_siblings_can_be_changed()
    {
        var row = Place(new("row") { new("a"), new("b"), new("c") });
        var moved = new List<string>();
        // The moves build on each other: abc, then bac, then cba; index 9 is past the end and puts
        // b last, giving cab.
        foreach (var (name, index) in ((string, int)[])[("a", 1), ("c", 0), ("b", 9)])
        {
            row.Find(name)!.SiblingIndex = index;
            moved.Add(string.Concat(row.Children.ToArray().Select(child => child.Name)));
        }
        Assert.That(moved, Is.EqualTo(new[] { "bac", "cba", "cab" }));
    }
}
