/*
 * Checks where arrangers put the children of a UiObject and how parents take their size from what
 * they hold. Squares makes children of known size, and Corners turns the outcome into text that
 * can be compared with a table. Some tests call Rebuild or CatchUp for a result at once; others
 * play frames, in which changed content is arranged anew.
 */
namespace Tests.Ui;

public class ArrangingTests
{
    static UiObject[] Squares(params float[] sizes) => [.. sizes.Select(size => new UiObject($"{size}", size: new(size)))];

    /// <summary>
    /// Gives the lower left corner of each child, measured from that of the parent, with y upwards.
    /// Children that are switched off are left out.
    /// </summary>
    static string Corners(UiObject parent) => string.Join(" ", parent.Children.ToArray().Cast<UiObject>().Where(child => child.IsSwitchedOn)
        .Select(child => child.Area.Shift(child.At + Reference(child)).Min - parent.Area.Min).Select(corner => $"{corner.X},{corner.Y}"));

    /// <summary>
    /// What LocalPosition has beyond At, that is, the point in the parent from which At counts.
    /// </summary>
    static Vector2 Reference(UiObject child) => new Vector2(child.LocalPosition.X, child.LocalPosition.Y) - child.At;

    /// <summary>
    /// For sizes 20, 40 and 10 in a parent of 200 by 200. The first row starts at x = 0, 0 + 20 +
    /// 10 = 30 and 30 + 40 + 10 = 80, each centred in height, as in (200 - 20) / 2 = 90. With Align
    /// = 1 the 90 in use end at the right edge and so begin at 110. Three cells of 60 with two gaps
    /// of 10 just fill the 200; with two columns the third wraps to 160 - 5 - 40 = 115.
    /// </summary>
    static readonly object[][] Arrangers =
    [
        [new Row { Gap = 10 }, "0,90 30,80 80,95"],
        [new Row { Gap = 10, Align = 1, Across = 0 }, "110,180 140,160 190,190"],
        [new Row { Gap = 10, Margin = 5, Hugs = true }, "5,90 35,80 85,95"],
        [new Column { Gap = 10 }, "90,180 80,130 95,110"],
        [new Column { Gap = 10, Align = 0.5f, Across = 1 }, "180,125 160,75 190,55"],
        [new Grid { Cell = new(60, 40), Gap = new(10, 5) }, "0,160 70,160 140,160"],
        [new Grid { Cell = new(60, 40), Gap = new(10, 5), Columns = 2 }, "0,160 70,160 0,115"],
    ];

    [GameTest]
    [TestCaseSource(nameof(Arrangers))]
    public void Children_stand_in_their_order(Arranger arranger, string corners)
    {
        // The child that is switched off is larger than the others, so any room kept for it would
        // show in the corners.
        Scene.Active.Add(new UiObject("parent", out var parent, size: new(200, 200)) { arranger, Squares(20, 40, 10), new("off", size: new(50, 50), active: false) });
        arranger.Rebuild();
        Assert.That(Corners(parent), Is.EqualTo(corners));
    }

    [GameTest]
    public void Inner_ones_are_done_first_and_what_is_frozen_stays()
    {
        Scene.Active.Add(new UiObject("outer", out var outer, size: new(0, 100))
        {
            new Row { Gap = 0, Hugs = true }.As(out var row),
            new("inner", out var inner, size: new(0, 20)) { new Row { Gap = 0, Hugs = true }, Squares(10, 10) },
            Squares(30),
        });
        row.Rebuild();
        // The outer width is right only if the inner row has first grown to 10 + 10 = 20; with the
        // 30 beside it that makes 50.
        Assert.That((outer.Width, Corners(outer)), Is.EqualTo((50f, "0,40 20,35")));
        inner.Add(new UiObject("new", size: new(7, 7)));
        Frames();
        Assert.That((outer.Width, Corners(outer)), Is.EqualTo((57f, "0,40 27,35")));
        // With its row switched off, the outer one keeps its 57 although the inner one grows by 7
        // more.
        row.IsEnabled = false;
        inner.Add(new UiObject("newer", size: new(7, 7)));
        Frames();
        Assert.That(outer.Width, Is.EqualTo(57));
    }

    [GameTest]
    public void A_new_screen_is_arranged_before_anybody_sees_it()
    {
        Scene.Active.Add(new UiObject("outer", out var outer, size: new(0, 20))
        {
            new Row { Gap = 0, Hugs = true },
            new("inner", size: new(0, 20)) { new Row { Gap = 0, Hugs = true }, Squares(10, 20) },
        });
        // No frame is played here: CatchUp alone must bring the outer width to 10 + 20 = 30.
        Arranger.CatchUp();
        Assert.That(outer.Width, Is.EqualTo(30));
    }

    [GameTest]
    [TestCase(500, 40)]
    [TestCase(30, 30)]
    public void A_rectangle_hugs_its_text_up_to_a_width(float maxWidth, float expected)
    {
        Scene.Active.Add(new UiObject("bubble", out var bubble, size: new(5, 30))
        {
            new Hug { Margin = 10, MaxWidth = maxWidth },
            new("text", Anchor.Fill) { new Label("xxx") { Size = 100 / 5.7f } },
        });
        Frames();
        Assert.That(bubble.Width, Is.EqualTo(expected).Within(1));
    }

    [GameTest]
    public void A_sign_has_room_for_whole_letters_however_short_the_text_before_was()
    {
        Scene.Active.Add(new UiObject("sign", size: new(5, 30))
        {
            new Hug { Margin = 12, MaxWidth = 500 },
            new("text", Anchor.Fill, size: new(-10, 0)) { new Label("x") { Size = 20, Shrinks = true }.As(out var label) },
        });
        Frames();
        label.Text = "A long hint that follows a short word";
        Frames(2);
        // The label may shrink its letters where room is short. Full size shows that the sign has
        // grown with the new text and that nothing is left of the narrow width for "x".
        Assert.That(label.Layout(1).FontPixels, Is.EqualTo(20));
    }
}
