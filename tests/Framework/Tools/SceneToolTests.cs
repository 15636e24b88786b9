/*
 * Tries the scene helpers of VTool_Tank and VTool on small scenes with cameras, colliders and
 * templates. LookDown hangs a camera above what a test hands it, so that the middle of the screen
 * looks straight down the Y axis and the expected heights can be worked out by hand. The
 * components and templates at the end are what the tests place or load by resource path, and Probe
 * records which of their callbacks ran.
 */
using Game.Combat;

namespace Tests.Framework.Tools;

public class SceneToolTests
{
    static readonly Vector2 Middle = Screen.Size / 2;

    /// <summary>A camera 10 m up, which looks straight down.</summary>
    static void LookDown(params SceneObject[] below)
    {
        Place(new("camera", at: new(0, 10, 0), turn: new(90, 0, 0)) { new Camera() });
        foreach (var thing in below)
            Place(thing);
    }

    [GameTest]
    public void A_touch_finds_tanks_or_what_is_below_them()
    {
        var marker = new SceneObject("marker", at: new(0, -3, 0));
        LookDown(marker, new("tank", layer: Layer.Tank) { new BoxCollider(), new Life().As(out var life) });
        // With the tank layer the ray meets the top of the unit box at 0.5. Without it nothing is
        // hit, and the point is taken on the horizontal plane through the marker, at -3.
        Assert.That(VTool_Tank.GetWorldPointByScreenPoint(Middle, marker, includeTankLayer: true).Y, Is.EqualTo(0.5f).Within(0.01));
        Assert.That(VTool_Tank.GetWorldPointByScreenPoint(Middle, marker, includeTankLayer: false).Y, Is.EqualTo(-3f).Within(0.01));
        Assert.That(VTool_Tank.GetLifeObject(VTool_Tank.GetWorldHitByScreenPoint(Middle, ignoreTankLayer: false).Collider), Is.EqualTo(life));
        Assert.That(VTool_Tank.GetWorldHitByScreenPoint(Middle, ignoreTankLayer: true).Collider, Is.Null);
        // The marker has no life component, and the answer is null rather than an exception.
        Assert.That(VTool_Tank.GetLifeObject(marker), Is.Null);
    }

    [GameTest]
    public void A_turret_says_where_to_aim_at_things_and_its_gun_where_to_aim_at_nothing()
    {
        LookDown(new SceneObject("turret", at: new(5, 1, 0)) { new("gun", out var gun, at: new(0, 1, 0)), new Gun { gunRoot = gun }.As(out var turret) });
        // Nothing lies below the camera yet, so the aim is on the plane at the height of gunRoot:
        // 1 for the turret plus 1 for the gun.
        Assert.That(VTool_Tank.GetFireEndPosByTouchAndTurret(Middle, turret).Y, Is.EqualTo(2).Within(0.01));
        Place(new("ground") { new BoxCollider() });
        // Now the ray hits the ground at 0.5, and the turret's own GetPropertyFirePosition adds
        // 100 to it.
        Assert.That(VTool_Tank.GetFireEndPosByTouchAndTurret(Middle, turret).Y, Is.EqualTo(100.5f).Within(0.01));
    }

    [GameTest]
    public void The_sky_is_far_away_but_not_endless()
    {
        Place(new("camera", at: new(0, 10, 0), turn: new(-30, 0, 0)) { new Camera { Far = 200 } });
        // A view 30° upwards does not meet the ground plane. The point lies as far off as the
        // camera sees, 200, and is brought down to Y = 0, which leaves 200 * cos 30° = 173 for Z.
        var point = VTool_Tank.GetTransYPlaneHitPoint(Middle, Scene.Active);
        Assert.That((point.Y, point.Z), Is.EqualTo((0f, 173f)).Using<float>((a, b) => MathF.Abs(a - b) < 2));
    }

    [GameTest]
    public void A_touch_of_the_interface_is_known()
    {
        Assert.That(VTool_Tank.IfHitUI(Middle), Is.False);
        Place(new UiObject("canvas") { new Canvas(), new("button", size: new(100, 100)) { new Button() } });
        Frames();
        // The button covers the middle only. The corner lies outside it, and the bare canvas does
        // not count as a hit.
        Assert.That((VTool_Tank.IfHitUI(Middle), VTool_Tank.IfHitUI(Vector2.Zero)), Is.EqualTo((true, false)));
    }

    [GameTest]
    public void Colliders_have_a_volume_and_a_lowest_point()
    {
        var thing = Place(new("thing", at: new(0, 5, 0), scale: new(2))
        {
            new("sensor", at: new(0, -1, 0)) { new BoxCollider { IsTrigger = true } },
            new("box") { new BoxCollider { Size = new(1, 2, 3) } },
            new("other sensor", at: new(0, -9, 0)) { new BoxCollider { IsTrigger = true } },
        });
        // The scale of 2 makes the box 2 by 4 by 6, which is 48; the triggers add nothing.
        Assert.That(VTool_Tank.GetVolumn(thing), Is.EqualTo(48));
        // This is the underside of the first sensor, 5 - 2 - 1 = 2. The box reaches down only to
        // 3, and the other sensor, which lies far lower, is not the one taken.
        Assert.That(VTool_Tank.GetMinHeightOfTransform(thing), Is.EqualTo(2).Within(0.01));
        // Without a collider the object's own height is the answer.
        Assert.That(VTool_Tank.GetMinHeightOfTransform(Place(new("bare", at: new(0, 7, 0)))), Is.EqualTo(7));
    }

    [GameTest]
    public void A_list_follows_its_data_and_keeps_its_pattern()
    {
        var parent = Place(new("list"));
        var cells = new List<Cell>();
        for (var i = 0; i < 3; i++)
            cells.Add(parent.Add(SceneObject.From(() => new("Cell_7") { new Cell() })).Get<Cell>());
        string Names() => string.Join(" ", cells.Select(cell => cell.Object.IsActive ? cell.Object.Name : "off"));

        VTool_Tank.RegularList(cells, 5);
        // Two cells are copied to make five, and each is renamed to its index; the part of the
        // name before the number stays.
        Assert.That((Names(), parent.Children.Count), Is.EqualTo(("Cell_0 Cell_1 Cell_2 Cell_3 Cell_4", 5)));
        VTool.RegularList(cells, -1);
        Frames();
        // A count below zero works like zero, but one cell is kept, switched off, because later
        // growth needs a pattern to copy. The children are counted after a frame, once the surplus
        // cells are gone.
        Assert.That((Names(), parent.Children.Count), Is.EqualTo(("off", 1)));
        VTool.RegularList(cells, 2);
        Assert.That(Names(), Is.EqualTo("Cell_0 Cell_1"));
        // An empty list has no pattern, so nothing can be made; the call must return quietly.
        VTool.RegularList(new List<Cell>(), 2);
    }

    [GameTest]
    public void Copies_stand_where_they_are_put_under_the_name_of_their_template()
    {
        var (root, template) = (Place(new("root", at: new(1, 0, 0))), ResLoader.Load<SceneObject>("Tests/Crate")!);
        var crate = VTool_Tank.InstantiateAndSetRoot(template, root);
        // The template's position (0, 2, 0) is kept relative to the root at X = 1, which gives (1,
        // 2, 0). The template itself stays switched off.
        Assert.That((crate.Path, crate.Position, template.IsActive), Is.EqualTo(($"{root.Path}/Crate", new Vector3(1, 2, 0), false)));
        // With null as the root the copy goes under the active scene.
        Assert.That(VTool_Tank.InstantiateAndSetRoot(crate.Get<Cell>(), null).Object.Parent, Is.EqualTo(Scene.Active));
        Assert.That(VTool_Tank.InstantiateResourceAndSetRoot<Cell>("Tests/Crate", root)!.Object.Parent, Is.EqualTo(root));
        Assert.That(VTool_Tank.InstantiateResourceAndSetRoot("Tests/Nothing", root), Is.Null);
        // A missing resource gives null and also reports an error, which is expected here.
        AssertError("Can't load from path:Tests/Nothing");
    }

    [GameTest]
    public void Of_a_tank_to_look_at_only_the_looks_live()
    {
        // The number leads to the resource 0Tanks/9999, which TestTank builds.
        var tank = VTool_Tank.InstantiateTankModel((TankType)9999);
        Frames(2);
        // Neither driving nor gone may appear: the Driver components have to be taken out before
        // they are created, not destroyed afterwards. TestPaint stays because it is an
        // IStaysOnModel.
        AssertJournal("painted");
        Assert.That((tank.Path, tank.Find<NetObject>()), Is.EqualTo(($"{Scene.Active.Path}/9999", default(NetObject))));
        Assert.That(tank.Find("turret")!.Find<ModelView>(), Is.Not.Null);
    }

    [GameTest]
    public void Children_are_sorted_by_depth()
    {
        var node = Place(new("node") { new("near", at: new(0, 0, 1)), new("far", at: new(0, 0, 9)), new("middle", at: new(0, 0, 5)) });
        node.UpDateChildrenPos();
        // The greatest Z comes first, so what is far away stands before what is near.
        Assert.That(Enumerable.Range(0, 3).Select(i => node.Children[i].Name), Is.EqualTo(new[] { "far", "middle", "near" }));
    }

    [GameTest]
    public void A_dropdown_offers_the_members_that_pass()
    {
        var dropdown = new Dropdown { Options = ["old"] };
        var values = VTool.InitDropDownByEnumType<RarityType>(dropdown, rarity => rarity != RarityType.R);
        // Options and values run in parallel, so an index chosen in the dropdown finds its member.
        // The old option must be gone, or SR would not stand at index 1.
        Assert.That((dropdown.Options[1], values[1], values.Count), Is.EqualTo(("SR", RarityType.SR, 4)));
    }

    [GameTest]
    public void Small_helpers()
    {
        Assert.That(new[] { "a(Clone)(Clone)", "(Clone)a", "a" }.Select(VTool_Tank.StrRemoveClone), Is.EqualTo(new[] { "a", "(Clone)a", "a" }));
        var thing = Place(new("thing"));
        // The first call adds the missing component and the second has to find that one instead of
        // adding another.
        Assert.That(VTool_Tank.ForceGetComponent<Cell>(thing), Is.SameAs(VTool_Tank.ForceGetComponent<Cell>(thing)));
        VTool_Tank.ActivateComponents<Cell>(thing, false);
        Assert.That(thing.Get<Cell>().IsActive, Is.False);
        // 0.05 s are more than two frames of 0.02 s and less than four. As Time.Scale is 0, only
        // real time can bring the action about, and it runs although its cell has just been
        // switched off.
        thing.Get<Cell>().Run(VTool_Tank.DelayRealTimeAction(0.05f, () => Probe.Write("late")));
        Time.Scale = 0;
        Frames(2);
        AssertJournal("");
        Frames(2);
        AssertJournal("late");
        // 5 is the middle of 0 to 10 and becomes the middle of 100 to 200. An object that is no
        // UiObject has no rectTransform.
        Assert.That((5f.Remap(0, 10, 100, 200), thing.Get<Cell>().rectTransform()), Is.EqualTo((150f, default(UiObject))));
    }
}

public sealed class Cell : Component;

public sealed class Life : BaseLifeObject;

public sealed class Gun : Component, ITouchAimed
{
    public SceneObject? gunRoot { get; init; }
    public float TurretHeight => 0.5f;
    /// <summary>
    /// The large offset makes it plain in a result that the turret was asked and not the bare hit
    /// point used.
    /// </summary>
    public Vector3 GetPropertyFirePosition(Hit hit) => hit.Point + new Vector3(0, 100, 0);
}

public sealed class TestPaint : Component, IStaysOnModel
{
    protected override void OnCreate() => Probe.Write("painted");
}

/// <summary>
/// Its height of 2 lets a test see that a copy keeps the position of its template.
/// </summary>
[Resource("Tests/Crate")]
sealed class Crate : Template
{
    protected override SceneObject Build(string name) => new(name, at: new(0, 2, 0)) { new Cell() };
}

/// <summary>
/// Mixes what a tank for show must lose, NetObject and Driver, with what it must keep, TestPaint
/// and ModelView, both at the top and in a child.
/// </summary>
[Resource("0Tanks/9999")]
sealed class TestTank : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new NetObject(),
        new Driver(),
        new TestPaint(),
        new("turret") { new Driver(), new ModelView { Shape = new Mesh() } },
    };

    sealed class Driver : Component
    {
        protected override void OnCreate() => Probe.Write("driving");
        protected override void OnDestroy() => Probe.Write("gone");
    }
}
