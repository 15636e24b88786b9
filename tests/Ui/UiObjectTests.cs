/*
 * Checks how the rectangle of a UiObject follows its parent, its anchor and the window. The tests
 * build a small tree in an initialiser that hands out the child, change one property, and read
 * back the area, place or size. Those about canvases put one into the active scene, change
 * Screen.Size and run frames so that the canvas takes up the new window.
 */
namespace Tests.Ui;

public class UiObjectTests
{
    /// <summary>
    /// Expected areas are measured from the middle of a parent of 200 by 100, which spans (-100,
    /// -50) to (100, 50). At the top right, 12 inwards from (100, 50) is (88, 38), and the size of
    /// 40 by 30 leads back to (48, 8). Where an anchor stretches, the size is added to the stretch:
    /// -20 under Fill leaves 180 of 200.
    /// </summary>
    static readonly object[] Places =
    [
        new object[] { Anchor.Centre, new Vector2(10, -20), new Vector2(40, 30), new Area(new(-10, -35), new(30, -5)) },
        new object[] { Anchor.TopRight, new Vector2(-12, -12), new Vector2(40, 30), new Area(new(48, 8), new(88, 38)) },
        new object[] { Anchor.Fill, new Vector2(0, 0), new Vector2(-20, -10), new Area(new(-90, -45), new(90, 45)) },
        new object[] { Anchor.AlongBottom, new Vector2(0, 5), new Vector2(0, 20), new Area(new(-100, -45), new(100, -25)) },
        new object[] { new Anchor(new(0.25f, 0), new(0.75f, 1), Vector2.Zero), new Vector2(0, 0), new Vector2(0, 0), new Area(new(-50, -50), new(50, 50)) },
    ];

    [TestCaseSource(nameof(Places))]
    public void A_rectangle_holds_on_to_its_parent(Anchor anchor, Vector2 at, Vector2 size, Area expected)
    {
        var parent = new UiObject("parent", size: new(200, 100)) { new("child", out var child, anchor, at, size) };
        Assert.That(AreaInParent(child), Is.EqualTo(expected));
        parent.Size = new(300, 100);
        parent.Size = new(200, 100);
        Assert.That(AreaInParent(child), Is.EqualTo(expected), "after the parent has changed and come back");
    }

    [Test]
    public void What_moves_the_object_itself_moves_the_rectangle()
    {
        var parent = new UiObject("parent", size: new(200, 100)) { new("child", out var child, Anchor.Left, at: new(10, 0), size: new(20, 20)) };
        child.LocalPosition += new Vector3(5, 1, -12);
        Assert.That(child.At, Is.EqualTo(new Vector2(15, 1)));
        parent.Size = new(400, 100);
        Assert.That(child.At, Is.EqualTo(new Vector2(15, 1)));
        // The left edge of the wider parent is at -200, and 15 from there is -185. The depth of
        // -12 is no part of the rectangle and stays.
        Assert.That(child.LocalPosition, Is.EqualTo(new Vector3(-185, 1, -12)));
        child.Shift = new(0, -4);
        Assert.That(child.At, Is.EqualTo(new Vector2(15, 1)));
        Assert.That(child.LocalPosition.Y, Is.EqualTo(-3));
    }

    [Test]
    public void A_new_pivot_takes_the_children_along()
    {
        _ = new UiObject("parent", out var parent, size: new(200, 100)) { new("child", out var child, Anchor.BottomLeft, size: new(20, 20)) };
        // The parent's area now starts at its own origin, so its bottom left corner goes from
        // (-100, -50) to (0, 0), and the child with it.
        parent.Pivot = Vector2.Zero;
        Assert.That(AreaInParent(child), Is.EqualTo(new Area(Vector2.Zero, new(20, 20))));
    }

    [GameTest]
    public void A_canvas_on_the_screen_fills_any_window()
    {
        Scene.Active.Add(new UiObject("canvas", out var canvas) { new Canvas(), new("corner", out var corner, Anchor.TopRight) });
        Assert.That(canvas.Size, Is.EqualTo(new Vector2(1280, 720)));
        // The scale is the smaller of width / 1280 and height / 720. For 1024 by 768 that is 0.8,
        // which makes 1280 by 960 units.
        foreach (var (window, units) in new[] { (new Vector2(2560, 1440), new Vector2(1280, 720)), (new Vector2(1024, 768), new Vector2(1280, 960)), (new Vector2(1800, 720), new Vector2(1800, 720)) })
        {
            Screen.Size = window;
            Frames();
            Assert.That(canvas.Size, Is.EqualTo(units));
            Assert.That(Vector3.Distance(corner.Position, new(window, 0)), Is.LessThan(0.01f), "places in the world are pixels");
        }
    }

    static Area AreaInParent(UiObject child) => child.Area.Shift(new(child.LocalPosition.X, child.LocalPosition.Y));

    [GameTest]
    public void A_screen_comes_back_from_a_window_that_was_minimised()
    {
        var canvas = UiPlay.Canvas();
        // Frames run at a size of zero, and nothing of that may stick: at 1920 by 1080 the scale
        // is 1.5 again, and the canvas has its origin mid-screen.
        Screen.Size = default;
        Frames();
        Screen.Size = new(1920, 1080);
        Frames();
        Assert.That((canvas.Size, canvas.PointToWorld(Vector3.Zero)), Is.EqualTo((new Vector2(1280, 720), new Vector3(960, 540, 0))));
    }
}
