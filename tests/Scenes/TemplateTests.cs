/*
 * Makes objects from templates by their paths and checks their wiring, names, places and copies.
 * Objects from SceneObject.From can be copied, and a copy is built anew by the same recipe: it has
 * the state as written, not the state its model has reached.
 */
namespace Tests.Scenes;

public class TemplateTests
{
    sealed class Lamp : Component { public bool IsOn { get; set; } }

    sealed class Switch : Component { public required Action Flipped { get; init; } }

    [GameTest]
    public void A_tank_is_wired_and_each_has_parts_of_its_own()
    {
        var (one, two) = (Template.Make("Tests/ToyTank", at: new(10, 0, 0), turn: new(0, 90, 0)), Template.Make("Tests/ToyTank"));
        var turret = one.FindBelow<ToyTurret>()!;
        Assert.That((one.Name, turret.Muzzle.Path, turret.Muzzle.Layer), Is.EqualTo(("ToyTank", "no scene/ToyTank/turret/gun/muzzle", Layer.Tank)));
        Assert.That(two.FindBelow<ToyTurret>()!.Muzzle, Is.Not.SameAs(turret.Muzzle));
        // Along the barrel 0.4 + 1.2 = 1.6, in height 0.55 + 0.1 = 0.65. The turn lays the 1.6
        // along x, and 10 + 1.6 = 11.6.
        Assert.That(Vector3.Distance(turret.Muzzle.Position, new(11.6f, 0.65f, 0)), Is.LessThan(1e-5f), "yaw +90 turns forward to the right");
        Assert.That(one.FindAllBelow<ToyWheel>(), Has.Count.EqualTo(6));
    }

    [GameTest]
    public void Every_template_can_be_made()
    {
        // the levels themselves are tried
        foreach (var path in Application.Current.Templates.Paths.Except(["Tests/Broken"])
            .Where(static path => !path.StartsWith("Gallery/Level/") && !path.StartsWith("Gallery/Movie/")))
        {
            var made = Template.Make(path);
            // The name is the last part of the path or the path as a whole.
            Assert.That(made.Name, Is.EqualTo(path.Split('/')[^1]).Or.EqualTo(path), "a scene that is started by its name has all of it");
            Frames(2);
            made.DestroyNow(); // or all battles would lie on top of each other
            foreach (var left in Scene.Active.Children.ToArray())
                left.DestroyNow(); // such as a shell that still flies
        }
    }

    [GameTest]
    public void A_table_gives_a_template_for_each_row()
    {
        // The last part of the path is the key of the row, and a key without a row throws with the
        // full path in its message.
        Assert.That(Template.Make("Tests/Shells/Fast").Get<ToyShellBody>().Shell.Speed, Is.EqualTo(18));
        Assert.That(() => Template.Make("Tests/Shells/Other"), Throws.TypeOf<KeyNotFoundException>().With.Message.Contains("Tests/Shells/Other"));
    }

    [GameTest]
    public void A_copy_is_as_written_and_refers_to_itself()
    {
        var list = Place(new("list")
        {
            SceneObject.From(() => new("cell") { new Lamp().As(out var lamp), new Switch { Flipped = () => lamp.IsOn = true } }),
        });
        var first = list.Children[0];
        first.Get<Switch>().Flipped();
        // The first lamp is on by now, yet the copy's is off; the copy stands right behind its
        // model, at index 1.
        var second = first.Copy();
        Assert.That((second.Get<Lamp>().IsOn, second.SiblingIndex), Is.EqualTo((false, 1)));
        second.Copy().Get<Switch>().Flipped();
        // The copy of the copy switched its own lamp, not that of either model, so only the middle
        // one is dark.
        Assert.That(list.FindAllBelow<Lamp>().Select(lamp => lamp.IsOn), Is.EqualTo(new[] { true, false, true }));
        // The list was made directly, without From, so there is no recipe to repeat.
        Assert.Throws<InvalidOperationException>(() => list.Copy());
    }
}
