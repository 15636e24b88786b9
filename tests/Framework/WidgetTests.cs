/*
 * Tries the small widgets of the interface on a canvas: texts that size themselves, toggles and
 * buttons, pointer listeners, scrolling, gestures and shared finishes. UiPlay supplies the canvas
 * and plays the fingers and keys, and whatever the widgets call writes into the journal.
 * AssertJournal compares the entries since the last reading, so their order counts as much as
 * their presence. Positions of the pointer are points on the screen, and the pointer stays where
 * the last gesture left it, which decides whether a later one enters an object anew.
 */
using static Tests.Ui.UiPlay;

namespace Tests.Framework;

public class WidgetTests
{
    /// <summary>
    /// Short fits on one line of every text here, while Long has to wrap at a width of 200 and goes
    /// beyond the limit of 500.
    /// </summary>
    const string Short = "Halt!", Long = "Wind up your tank, Captain, for the next battle begins before the soup is cold and the bugle has called twice.";

    [GameTest]
    public void A_text_gets_higher_with_its_lines_and_never_lower_than_it_was()
    {
        Canvas().Add(new UiObject("text", out var rect, size: new(200, 40)) { new VAutoResizeText { Text = Short }.As(out var text) });
        Assert.That(rect.Height, Is.EqualTo(40));
        text.Text = Long;
        // Only the height gives way: the width stays at 200, and no frame is needed between
        // setting the text and measuring it.
        Assert.That(rect.Size, Is.EqualTo(new Vector2(200, text.PreferredSize.Y)));
        Assert.That(rect.Height, Is.GreaterThan(60));
        text.Text = Short;
        // The preferred height is now smaller than 40, but the height that the text began with is
        // its lower bound.
        Assert.That(rect.Height, Is.EqualTo(40));
    }

    [GameTest]
    public void A_filter_does_the_same_when_asked()
    {
        Canvas().Add(new UiObject("text", out var rect, size: new(200, 40)) { new Label { Wraps = true }.As(out var text), new TextSizeFilter().As(out var filter) });
        // The array is built before any words are set, so the height in its second row belongs to
        // a text that is still empty. The check below measures the long text again for that
        // reason.
        foreach (var (words, height) in new[] { (Short, 40), (Long, text.PreferredSize.Y), (Short, 40) })
        {
            text.Text = words;
            // Unlike the text that resizes itself, the filter has to be called after each change.
            filter.OnUpdateText();
            Assert.That(rect.Height, Is.EqualTo(words == Long ? text.PreferredSize.Y : height));
        }
    }

    [GameTest]
    public void A_text_is_as_wide_as_it_wants_up_to_a_limit_and_its_ground_follows()
    {
        var canvas = Canvas();
        canvas.Add(new UiObject("ground", out var ground, size: new(10, 50)));
        canvas.Add(new UiObject("text", out var rect, size: new(10, 40))
        {
            new Label(Short) { Wraps = true }.As(out var text),
            new UIMaxWidthConstraint(),
            new UISyncWidthToTarget { target = ground, paddingLeft = 12, paddingRight = 8 },
        });
        Frames();
        // The ground is wider than the text by its paddings, 12 + 8 = 20.
        Assert.That((rect.Width, ground.Width), Is.EqualTo((text.PreferredSize.X, text.PreferredSize.X + 20)));
        Assert.That(rect.Width, Is.InRange(30, 60));
        text.Text = Long;
        Frames();
        // The limit of the constraint is 500 unless told otherwise, so the ground gets 500 + 20 =
        // 520. Its height of 50 is not touched.
        Assert.That((rect.Width, ground.Size), Is.EqualTo((500f, new Vector2(520, 50))));
    }

    [GameTest]
    public void A_tick_leaves_its_state_to_those_who_listen()
    {
        Canvas().Add(new UiObject("tick", size: new(50, 50)) { new("mark", size: new(30, 30)) { new Icon("check").As(out var mark) }, new SimpleToggle { checkMark = mark }.As(out var toggle) });
        Click(toggle);
        // The toggle starts switched on, and a click alone does not change it. Only the listener
        // set below turns it over, and the mark follows the state.
        Assert.That(toggle.isOn);
        toggle.onClick = () => toggle.isOn = !toggle.isOn;
        Click(toggle);
        Assert.That((toggle.isOn, mark.IsActive), Is.EqualTo((false, false)));
    }

    [GameTest]
    public void A_button_of_the_game_answers_fingers_and_keys()
    {
        Canvas().Add(new UiObject("key", size: new(90, 50)) { new Bell().As(out var bell) });
        Click(bell);
        AssertJournal("rings");
        // Tab brings the focus to the only control on the canvas, without which Enter would have
        // nothing to press.
        Strike(Key.Tab);
        Strike(Key.Enter);
        AssertJournal("rings");
        bell.IsUsable = false;
        Click(bell);
        AssertJournal("");
    }

    [GameTest]
    public void A_listener_hears_beside_the_control_of_its_object()
    {
        var canvas = Canvas();
        canvas.Add(new UiObject("key", out var key, size: new(90, 50)) { new Button { Clicked = () => Probe.Write("clicked") } });
        canvas.Add(new UiObject("bin", out var bin, at: new(200, 0), size: new(90, 50)));
        var listener = PointerEventListener.GetListener(key);
        // A second listener on the same object would split the callbacks, so asking again must
        // give the one that is there.
        Assert.That(PointerEventListener.GetListener(key), Is.SameAs(listener));
        listener.onPointerEnter += rect => Probe.Write($"{rect.Name} enter");
        listener.onPointerExit += rect => Probe.Write($"{rect.Name} exit");
        listener.onPointerDown += rect => Probe.Write("down");
        listener.onPointerUp += rect => Probe.Write("up");
        listener.onPointerClick += rect => Probe.Write("click");
        listener.onSelect += rect => Probe.Write("select");
        listener.onSubmit += rect => Probe.Write("submit");
        listener.onDeselect += rect => Probe.Write("deselect");
        PointerEventListener.GetListener(bin).onDrop += rect => Probe.Write($"drop on {rect.Name}");
        // A single point means press and release on the spot. The button itself hears the click
        // before the listener does.
        Drag(CentreOf(key));
        AssertJournal("key enter down up clicked click");
        // The pointer still rests on the key, so no "enter" comes first. The release goes to the
        // key where the press began, the drop goes to the bin, and no click results.
        Drag(CentreOf(key), CentreOf(bin));
        AssertJournal("down key exit up drop on bin");
        Focus.Set(key);
        // Enter counts as a submit for the listener and as a click for the button.
        Strike(Key.Enter);
        Focus.Set(null);
        AssertJournal("select clicked submit deselect");
    }

    [GameTest]
    public void A_button_keeps_what_nobody_listens_to_on_its_icon()
    {
        Canvas().Add(new UiObject("key", size: new(90, 50))
        {
            new Ui.Ear { Only = ["press", "release", "click", "drop"] },
            new("icon", out var icon, size: new(90, 50)),
        });
        Canvas().Add(new UiObject("gift", out var gift, at: new(200, 0), size: new(90, 50)) { new Panel() });
        var listener = PointerEventListener.GetListener(icon);
        // With a callback for entering alone, the listener must let press, release, click and drop
        // pass to the key above it.
        listener.onPointerEnter += _ => Probe.Write("enter");
        Drag(CentreOf(icon));
        Drag(CentreOf(gift), CentreOf(icon));
        AssertJournal("enter key.press key.release key.click enter key.drop of gift");
        Frames(Second / 2); // a double click would belong to the key
        listener.onPointerClick += _ => Probe.Write("click");
        // Now the click has a listener on the icon and no longer reaches the key, while press and
        // release still do. Each kind of event is decided by itself.
        Drag(CentreOf(icon));
        AssertJournal("key.press key.release click");
    }

    [GameTest]
    public void A_list_can_be_dragged_by_what_others_listen_to()
    {
        Canvas().Add(new UiObject("window", size: new(200, 300))
        {
            new ScrollView(),
            new("content", out var content, Anchor.AlongTop, size: new(0, 1000)) { new("item", out var item, Anchor.Top, size: new(200, 300)) },
        });
        PointerEventListener.GetListener(item).onPointerClick += _ => Probe.Write("clicked");
        // The item fills the window, so the press lands on something that listens for clicks. The
        // content must still move by the whole way, 400 - 300 = 100, and the drag must not count
        // as a click.
        Press(new(640, 300), new(640, 320), new(640, 400));
        Assert.That((content.At.Y, Probe.Read()), Is.EqualTo((100f, "")).Within(0.01f));
    }

    [GameTest]
    public void Gestures_reach_through_the_interface_only_when_they_may()
    {
        Canvas().Add(new UiObject("screen", size: new(500, 500)) { new Panel(), new UICompatibility().As(out var compatibility) });
        Gestures.Tapped += _ => Probe.Write("tap");
        // True keeps taps on the panel from becoming gestures, and false lets them through. The
        // third round shows that the switch can be turned back.
        foreach (var (isApart, expected) in new[] { (true, ""), (false, "tap"), (true, "") })
        {
            compatibility.SetCompatibility(isApart);
            Drag(new Vector2(640, 360));
            Frames(30);
            AssertJournal(expected);
        }
    }

    [GameTest]
    public void One_finish_dresses_all_graphics_below()
    {
        var grey = new Finish { Greyness = 1 };
        // The icon is inactive from the start, to show that the setter also reaches graphics that
        // are not visible.
        Canvas().Add(new UiObject("card") { new Panel().As(out var panel), new("icon", active: false) { new Icon("gift").As(out var icon) }, new UIMatSetter { material = grey }.As(out var setter) });
        setter.SetMat();
        Assert.That((panel.Finish, icon.Finish), Is.EqualTo((grey, grey)));
    }

    sealed class Bell : VButton
    {
        public override void OnClick() => Probe.Write("rings");
    }
}
