/*
 * Checks which object the pointer hits and which events it gets, from press and click to drag,
 * drop and wheel. Tests build a canvas, often with Squares, move the pointer through UiPlay or
 * InputDevices, and compare the entries that Ear components write into the journal. Others ask
 * UiHit directly what lies at a point. Points are given in screen pixels, while objects are placed
 * in canvas units around the middle of the screen.
 */
using static Tests.Ui.UiPlay;

namespace Tests.Ui;

public class PointerTests
{
    /// <summary>
    /// The middle of the canvas is at (640, 360) and one unit is one pixel here, so the squares at
    /// x = -300 and x = 300 have their centres at 340 and 940.
    /// </summary>
    static readonly Vector2 Left = new(340, 360), Right = new(940, 360);

    /// <summary>Two squares of 200 on a panel, each with a label that is no target itself.</summary>
    static UiObject Squares(Ear left, Ear right, params Component[] onPanel)
    {
        var canvas = Canvas();
        canvas.Add(new UiObject("panel", out var panel, size: new(1000, 400))
        {
            new("left", at: new(-300, 0), size: new(200, 200)) { left, new("word", size: new(200, 200)) { new Label("word") } },
            new("right", at: new(300, 0), size: new(200, 200)) { right },
        });
        foreach (var component in onPanel)
            panel.Add(component);
        return canvas;
    }

    [GameTest]
    public void A_click_and_what_is_none()
    {
        Squares(new(), new());
        Drag(Left, Left + new Vector2(3, 0));
        // A movement of 3 is too small to be a drag, so the release still makes a click.
        AssertJournal("left.enter left.press left.ready left.release left.click");
        Drag(Left, Left + new Vector2(60, 0));
        // There is no second enter, because the pointer has not left the square. At 60 a drag
        // begins, and the release then brings an end instead of a click.
        AssertJournal("left.press left.ready left.begin left.drag+60 left.release left.end");
    }

    [GameTest]
    public void A_double_click_is_not_for_what_has_come_there_by_the_first_one()
    {
        Squares(new() { Only = ["click"] }, new());
        Drag(Left);
        ((UiObject)Scene.FindNamed("panel")!).Add(new UiObject("news", at: new(-300, 0), size: new(200, 200)) { new Ear { Only = ["click"] } });
        // The new object now lies over the left square. This click follows the first at once and
        // reaches neither of them; after half a second the next one counts.
        Drag(Left);
        AssertJournal("left.click");
        Frames(Second / 2);
        Drag(Left);
        AssertJournal("news.click");
    }

    [GameTest]
    public void A_drag_that_began_elsewhere_is_dropped()
    {
        Squares(new() { Only = ["exit", "release", "end", "drop"] }, new() { Only = ["enter", "press", "release", "drop"] });
        // The stop at (640, 360) lies between the squares, so left hears its exit before right
        // hears its enter. The release goes to the object that was pressed, and the drop comes
        // before the end.
        Drag(Left, new(640, 360), Right);
        AssertJournal("left.exit right.enter left.release right.drop of left left.end");
    }

    [GameTest]
    public void What_a_key_in_a_list_does_not_want_moves_the_list()
    {
        Squares(new() { IsDeafToDrags = true, Only = ["press", "release", "click"] }, new(), new Ear { Only = ["begin", "drag", "end", "wheel"] });
        // Left is still told of the press, but is released without a click as soon as the list
        // takes over the drag. The two steps of 50 and 20 arrive on the panel one by one.
        Drag(Left, Left + new Vector2(50, 0), Left + new Vector2(70, 0));
        AssertJournal("left.press left.release panel.begin panel.drag+50 panel.drag+20 panel.end");
    }

    [GameTest]
    public void The_wheel_goes_to_the_interface_or_to_the_game()
    {
        Squares(new() { Only = ["wheel"] }, new());
        InputDevices.PointAt(Left);
        InputDevices.Scroll(2);
        Frames();
        // The interface has used the wheel up, so the game reads 0. At (5, 5) there is no object,
        // and the game gets the whole 2.
        Assert.That((Probe.Read(), InputDevices.Wheel), Is.EqualTo(("left.wheel+2", 0f)));
        InputDevices.PointAt(new(5, 5));
        InputDevices.Scroll(2);
        Frames();
        Assert.That((Probe.Read(), InputDevices.Wheel), Is.EqualTo(("", 2f)));
    }

    [GameTest]
    public void A_finger_on_the_interface_is_none_of_the_games()
    {
        Squares(new() { Only = ["click"] }, new());
        Gestures.Tapped += _ => Probe.Write("tap");
        Drag(Left);
        AssertJournal("left.click");
        // The panel is 400 high and reaches from 160 to 560, so a point at 20 is outside it and
        // the tap belongs to the game.
        Drag(new Vector2(640, 20));
        AssertJournal("tap");
    }

    [GameTest]
    public void On_a_canvas_in_the_scene_the_click_comes_first_and_then_the_tap()
    {
        Scene.Active.Add(new("camera", at: new(0, 0, -10)) { new Camera() });
        Scene.Active.Add(new("board", at: new(3, 0, 0), turn: new(0, 30, 0))
        {
            new UiObject("grid", scale: 0.02f) { new Canvas { IsInScene = true }, new("cell", out var cell, at: new(60, 40), size: new(50, 50)) { new Ear { Only = ["click"] } } },
        });
        Gestures.Tapped += _ => Probe.Write("tap");
        // The board is turned and seen in perspective, so the camera has to say where the cell
        // appears on the screen.
        var seen = Camera.Main!.ToScreen(cell.Position);
        Drag(new Vector2(seen.X, seen.Y));
        AssertJournal("cell.click tap");
        Assert.That(UiHit.At(new(seen.X, seen.Y))?.Layer, Is.EqualTo(Layer.Ui3D));
        // Asked for Layer.Ui alone, the hit test must leave out a canvas that stands in the scene.
        Assert.That(UiHit.At(new(seen.X, seen.Y), Layer.Ui), Is.Null);
        Frames(30);
        Drag(new Vector2(seen.X + 60, seen.Y));
        AssertJournal("tap");
    }

    /// <summary>
    /// Each row holds a label that the test ignores, the component to lay on top, and the name of
    /// the object that must be hit.
    /// </summary>
    static readonly object?[][] Covers =
    [
        ["nothing", null, "under"],
        ["a patch of colour", new Box(), "under"],
        ["a panel", new Panel(), "cover"],
        ["a panel that is off", new Panel { IsEnabled = false }, "under"],
    ];

    [GameTest]
    [TestCaseSource(nameof(Covers))]
    public void Only_what_is_solid_is_in_the_way(string _, Component? cover, string hit)
    {
        var canvas = Canvas();
        canvas.Add(new UiObject("under", size: new(100, 100)) { new Ear() });
        canvas.Add(new UiObject("cover", out var above, size: new(100, 100)));
        if (cover != null)
            above.Add(cover);
        Assert.That(UiHit.At(new(640, 360))?.Name, Is.EqualTo(hit));
        // Alpha 0 opens the way in every case, also for the panel that was hit before.
        above.Add(new UiGroup { Alpha = 0 });
        Assert.That(UiHit.At(new(640, 360))?.Name, Is.EqualTo("under"), "what has faded away");
    }

    [GameTest]
    public void Masks_and_resting_groups_keep_the_pointer_out()
    {
        var canvas = Canvas();
        canvas.Add(new UiObject("window", out var window, size: new(100, 100)) { new Mask(), new("wide", out var wide, size: new(300, 50)) { new Ear { Only = ["click"] } } });
        Drag(new Vector2(640, 360));
        // The object is 300 wide and reaches to 790, but its window ends at 690. A click at 740 is
        // cut off by the mask, so only the first one is written down.
        Drag(new Vector2(740, 360));
        AssertJournal("wide.click");
        window.Add(new UiGroup { IsInteractive = false });
        Drag(new Vector2(640, 360));
        AssertJournal("");
        Assert.That(UiHit.At(new(640, 360)), Is.SameAs(wide), "it is in the way all the same");
    }

    [GameTest]
    public void The_canvas_of_a_higher_order_lies_above_and_siblings_above_their_elders()
    {
        Scene.Active.Add(new UiObject("dialogs") { new Canvas { Order = 1 }, new("elder", size: new(90, 90)) { new Ear() }, new("younger", size: new(50, 50)) { new Ear() } });
        Scene.Active.Add(new UiObject("hud") { new Canvas(), new("key", size: new(200, 200)) { new Ear() } });
        // Half widths are 25, 45 and 100, so 0 hits younger, 40 misses it and hits elder, and 90
        // hits only key. The hud was added later but lies below, as the other canvas has Order 1.
        Assert.That(new[] { 0, 40, 90 }.Select(x => UiHit.At(new(640 + x, 360))?.Name), Is.EqualTo(new[] { "younger", "elder", "key" }));
    }

    [GameTest]
    public void What_fails_in_a_listener_is_logged_and_the_others_hear_on()
    {
        var canvas = Canvas();
        canvas.Add(new UiObject("key", size: new(100, 100)) { new Button { Clicked = () => throw new InvalidOperationException("oops") }, new Ear { Only = ["click"] } });
        Drag(new Vector2(640, 360));
        AssertJournal("key.click");
        AssertError("canvas/key", "oops");
    }
}
