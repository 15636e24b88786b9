/*
 * Plays with the controls as a user does, by finger and by keys, and checks what they report and
 * where things lie. The helpers of UiPlay make the canvas and play the input. Points are in screen
 * pixels with y upwards, and the middle is at (640, 360), where an object without a place of its
 * own stands. Callbacks write to the Probe journal; reading it also empties it, so each check
 * covers only the steps since the last.
 */
using static Tests.Ui.UiPlay;

namespace Tests.Ui;

public class ControlTests
{
    /// <summary>It sinks from under a finger that is on its upper edge, and its side hangs out below.</summary>
    [GameTest]
    [TestCase(45, 1), TestCase(47, 0), TestCase(-53, 1), TestCase(-55, 0)]
    public void A_key_is_felt_wherever_one_sees_it(float above, int clicks)
    {
        var count = 0;
        // Half the height is 46, so a finger at 45 above the middle is on the key and one at 47 is
        // not. Below, it still counts at 53 and no longer at 55, as the side hangs out there.
        UiPlay.Canvas().Add(new UiObject("key", size: new(320, 92)) { new Button { Clicked = () => count++ }.As(out var key) });
        Frames();
        var place = UiPlay.CentreOf(key) + new Vector2(0, above);
        // The finger stays on one spot long enough for the key to sink, and the click must count
        // although the edge may have left it.
        UiPlay.Press([.. Enumerable.Repeat(place, 10)]);
        UiPlay.Release(place);
        Assert.That(count, Is.EqualTo(clicks));
    }

    [GameTest]
    public void A_toggle_tells_of_each_change_and_of_nothing_else()
    {
        var canvas = Canvas();
        canvas.Add(new UiObject("toggle", size: new(70, 30)) { new Toggle { Switched = on => Probe.Write($"{on}") }.As(out var toggle) });
        toggle.IsOn = true;
        // Setting the same value again must not be told a second time.
        toggle.IsOn = true;
        AssertJournal("True");
        Click(toggle);
        AssertJournal("False");
        toggle.IsUsable = false;
        Click(toggle);
        AssertJournal("");
    }

    [GameTest]
    public void A_slider_follows_the_finger_in_its_steps()
    {
        var canvas = Canvas();
        // Value is set before Max, as an initialiser goes in the order of its text. It must not be
        // cut to the Max that holds at that moment.
        canvas.Add(new UiObject("slider", size: new(220, 20)) { new Slider { Value = 4, Max = 5, Step = 1, Moved = value => Probe.Write($"{value}") }.As(out var slider) });
        Assert.That(slider.Value, Is.EqualTo(4), "whatever the order in which it was set up");
        // The first point means 4, which is the value already, so nothing is told of it. The last
        // lies far beyond the left end and gives 0.
        Drag(new(720, 360), new(650, 360), new(300, 360));
        AssertJournal("3 0");
        Drag(new Vector2(682, 360));
        AssertJournal("4");
        // Keys go to whatever has the focus, so the slider needs it before the arrow can take it
        // one step down.
        Focus.Set(slider.Rect);
        Strike(Key.Left);
        AssertJournal("3");
    }

    [GameTest]
    public void A_drop_down_list_lies_above_all_and_goes_when_one_has_chosen()
    {
        var canvas = Canvas();
        canvas.Add(new UiObject("choice", at: new(0, 100), size: new(200, 40)) { new Dropdown { Options = ["one", "two", "three"], Chosen = index => Probe.Write($"{index}") }.As(out var choice) });
        canvas.Add(new UiObject("key", at: new(0, 50), size: new(200, 40)) { new Button { Clicked = () => Probe.Write("key") } });
        Click(choice);
        // From the middle of the control it is 20 to its lower edge, then two gaps of 6, the whole
        // first entry of 40 and half the second, so the point lies on "two". The list covers the
        // key there, which must not be clicked.
        Drag(CentreOf(choice) - new Vector2(0, 20 + 6 + 6 + 40 + 20));
        // The key being hit again at its own place shows that the list is gone.
        Assert.That((Probe.Read(), choice.Index, UiHit.At(new(640, 410))?.Name), Is.EqualTo(("1", 1, "key")));
        Click(choice);
        Drag(new Vector2(20, 20));
        Assert.That((Probe.Read(), UiHit.At(new(640, 410))?.Name), Is.EqualTo(("", "key")), "a press beside it closes the list");
        Click(choice);
        Strike(Key.Escape);
        Assert.That((UiHit.At(new(640, 410))?.Name, Focus.Current), Is.EqualTo(("key", (UiObject?)null)), "Escape does too");
        // A choice made by code is told like any other, hence the "0" in the journal. Down then
        // starts from there and reaches 1.
        choice.Index = 0;
        Click(choice);
        Strike(Key.Down);
        Strike(Key.Enter);
        Assert.That(Probe.Read(), Is.EqualTo("0 1"), "the arrows go on from what was chosen");
        Focus.Set(choice.Rect);
        Strike(Key.Enter);
        Strike(Key.Down);
        Strike(Key.Enter);
        // Opened by Enter while the control had the focus, the list gives the focus back when it
        // closes.
        Assert.That((Probe.Read(), Focus.Current), Is.EqualTo(("2", choice.Rect)));
    }

    [GameTest]
    public void A_list_is_dragged_by_its_keys_and_comes_back_from_its_ends()
    {
        var canvas = Canvas();
        canvas.Add(new UiObject("window", size: new(200, 300))
        {
            new ScrollView { Scrolled = part => Probe.Write("moved") }.As(out var view),
            new("content", out var content, Anchor.AlongTop, size: new(0, 1000)) { new("key", Anchor.Top, size: new(200, 300)) { new Button { Clicked = () => Probe.Write("clicked") } } },
        });
        Press(new(640, 300), new(640, 320), new(640, 400));
        // The content follows the whole way from the first touch, 400 - 300 = 100, including the
        // part before it was known to be a drag.
        Assert.That(content.At.Y, Is.EqualTo(100).Within(0.01f));
        Release(new(640, 400));
        // The press began on the key, but once it has become a drag, letting go is no click.
        Assert.That(Probe.Read(), Does.StartWith("moved").And.Not.Contain("clicked"));
        view.Part = Vector2.UnitY;
        // The content is 1000 high in a window of 300, so its end is at 700.
        Assert.That((content.At.Y, view.Part.Y), Is.EqualTo((700f, 1f)));
        Press(new(640, 300), new(640, 320), new(640, 460));
        // The finger goes 160 beyond the end and the content only 30 to 90. Let go, it returns to
        // 700 within the frames below.
        Assert.That(content.At.Y, Is.InRange(730, 790), "it gives, but not as far as the finger goes");
        Release(new(640, 460));
        Frames(100);
        Assert.That(content.At.Y, Is.EqualTo(700).Within(0.01f));
        view.IsEnabled = false;
        Drag(new(640, 400), new(640, 380), new(640, 300));
        Assert.That(content.At.Y, Is.EqualTo(700).Within(0.01f));
    }

    [GameTest]
    public void A_row_comes_to_rest_where_nothing_is_cut_off()
    {
        var canvas = Canvas();
        canvas.Add(new UiObject("window", size: new(400, 200))
        {
            new ScrollView { IsHorizontal = true, IsVertical = false, Step = 200 },
            new("content", out var content, Anchor.Left, size: new(1600, 200)) { new Button() },
        });
        Drag(new(640, 360), new(600, 360), new(350, 360));
        Assert.That(content.At.X, Is.LessThan(-200));
        Frames(300);
        // The remainder to the nearest multiple of 200 is close to 0 on either side of it and for
        // negative places too. The check for less than 0 rules out that the row has merely gone
        // back to its start.
        Assert.That((content.At.X < 0, MathF.Abs(MathF.IEEERemainder(content.At.X, 200)) < 0.01f), Is.EqualTo((true, true)), $"{content.At.X}");
    }

    [GameTest]
    public void A_list_of_ten_thousand_has_but_a_few_rows_and_each_entry_in_its_place()
    {
        var canvas = Canvas();
        canvas.Add(new UiObject("list", size: new(200, 250))
        {
            new ScrollView().As(out var view),
            new RecycledList { Row = () => new("row", size: new(200, 90)) { new Label() }, Show = (row, index) => row.Get<Label>().Text = $"{index}", Gap = 10, Count = 10000 }.As(out var list),
        });
        // Rows are used again, so their order among the children says nothing; they are sorted
        // from top to bottom by place. Subtracting from 0 instead of negating keeps the first row
        // from being written as "-0".
        string Shown() => string.Join(" ", view.Content.Children.ToArray().Cast<UiObject>().Where(row => row.IsActive).OrderBy(row => -row.At.Y)
            .Select(row => $"{row.Get<Label>().Text}@{0 - row.At.Y}"));
        // Each entry takes 90 + 10 = 100, and the last has no gap behind it: 10000 * 100 - 10 =
        // 999990. Four rows are enough for a window of 250.
        Assert.That((view.Content.Height, Shown()), Is.EqualTo((999990f, "0@0 1@100 2@200 3@300")));
        foreach (var (at, expected) in new[] { (150f, "1@100 2@200 3@300 4@400"), (500000, "5000@500000 5001@500100 5002@500200 5003@500300"),
            (999740, "9996@999600 9997@999700 9998@999800 9999@999900") })
        {
            // The last place tried, 999740, is the very end: 999990 - 250.
            view.Content.At = new(0, at);
            Frames();
            Assert.That(Shown(), Is.EqualTo(expected));
        }
        // Two entries are 190 high, less than the window, so the view must find its way back from
        // the far end to 0.
        list.Count = 2;
        Frames(200);
        Assert.That(Shown(), Is.EqualTo("0@0 1@100"));
        Assert.That(view.Content.At.Y, Is.EqualTo(0).Within(0.01f));
    }

    [GameTest]
    public void A_button_that_cannot_be_used_does_nothing_and_no_focus_goes_there()
    {
        var canvas = Canvas();
        canvas.Add(new UiObject("key", size: new(100, 50)) { new Button { IsUsable = false, Clicked = () => Probe.Write("clicked") }.As(out var button) });
        Click(button);
        Strike(Key.Tab);
        // Tab finds nothing else on the canvas, so the focus stays empty rather than going to a
        // button that cannot be used.
        Assert.That((Probe.Read(), Focus.Current), Is.EqualTo(("", (UiObject?)null)));
    }
}
