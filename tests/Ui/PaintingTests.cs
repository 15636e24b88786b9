/*
 * Checks what painting a tree of UI objects draws, in which order, and how it deals with graphics
 * that fail. Most tests add a tree to the active scene and paint it with a brush that opens no
 * window: Recorder writes each call into the journal, while BlindBrush serves the tests that look
 * only for errors. The expected strings therefore list the calls from the first to the last. One
 * test stands apart and checks the geometry of FoldFinish without painting.
 */
namespace Tests.Ui;

public class PaintingTests
{
    /// <summary>Writes down what it is told to draw.</summary>
    sealed class Recorder : Brush
    {
        /// <summary>
        /// These three hold what Go and Dip said last. Note adds them to each entry, so an entry is
        /// right only if the painter calls both before it draws.
        /// </summary>
        string place = "";
        Color color;
        float greyness;

        public override float PixelsPerUnit => 1;
        public override void Box(Area area, BoxLook look, float radius, Portion portion) => Note("box");
        public override void Icon(string name, Area area, Color color, Portion portion) => Note(name);
        public override void Picture(Picture picture, Area area, Portion portion) => Note("picture");
        public override void Text(TextLayout text, TextStyle style, Vector2 centre) => Note($"text{text.Glyphs.Count}");
        public override void Line(Vector2 from, Vector2 to, float width, Color color) => Note("line");
        public override void Quad(Vector2 first, Vector2 second, Vector2 third, Vector2 fourth, Color color, Color? far = null) => Note("quad");
        public override void Lift(float height) => Probe.Write($"lift{height}");
        public override void Stain(Color? color) => Probe.Write(color == null ? "clean" : "stain");
        internal override void Go(UiObject rect) => place = rect.Name;
        internal override void Dip(Color color, float greyness, Finish? finish) => (this.color, this.greyness) = (color, greyness);
        internal override void BeginMask(UiObject rect) => Probe.Write("[");
        internal override void EndMask() => Probe.Write("]");

        /// <summary>
        /// Full alpha and no greyness leave no mark, so a plain box on b is b:box, and a faded,
        /// grey one on d is d:box*0.7grey.
        /// </summary>
        void Note(string what) => Probe.Write($"{place}:{what}{(color.A < 1 ? $"*{color.A:0.##}" : "")}{(greyness > 0 ? "grey" : "")}");
    }

    static void AssertPainted(UiObject tree, string expected)
    {
        Scene.Active.Add(tree);
        Painting.Paint(tree, new Recorder());
        AssertJournal(expected);
    }

    /// <summary>
    /// The bracket opens after the box of b and closes after c, so a mask cuts the children and not
    /// the graphic of its own object. The inactive d and the disabled box on e leave no entry, and
    /// "four" gives text4 for its four glyphs.
    /// </summary>
    [GameTest]
    public void Parents_come_first_then_their_children_in_order() => AssertPainted(
        new("a")
        {
            new("b") { new Box(), new Mask(), new("c") { new Icon("coin") } },
            new("d", active: false) { new Box() },
            new("e") { new Label("four"), new Box { IsEnabled = false } },
        }, "b:box [ c:coin ] e:text4");

    /// <summary>
    /// Alphas multiply: the group's 0.5 times the box's own 0.5 gives 0.25, while c has only the
    /// group's 0.5. At alpha 0 nothing is drawn at all. The toggle that cannot be used hands 0.7
    /// and grey down to e.
    /// </summary>
    [GameTest]
    public void Groups_fade_together_and_what_cannot_be_used_is_grey_with_all_below() => AssertPainted(
        new("a")
        {
            new("b") { new UiGroup { Alpha = 0.5f }, new Box { Color = new(1, 1, 1, 0.5f) }, new("c") { new Box() }, new("none") { new UiGroup { Alpha = 0 }, new Box() } },
            new("d") { new Toggle { IsUsable = false, IsTick = true }, new("e") { new Box() } },
        }, "b:box*0.25 c:box*0.5 d:box*0.7grey e:box*0.7grey");

    /// <summary>
    /// The icon is drawn twice, first stained on the ground and then in its own colours, lifted by
    /// Depth. The last call sets the lift back to 0, or whatever is painted next would be raised
    /// too.
    /// </summary>
    [GameTest]
    public void A_relief_is_a_dark_copy_with_the_graphic_before_it() =>
        AssertPainted(new("a") { new Relief { Depth = 2 }, new Icon("coin") }, "stain a:coin clean lift2 a:coin lift0");

    [GameTest]
    public void A_graphic_that_fails_is_named_and_the_others_are_drawn()
    {
        AssertPainted(new("a") { new Sketch((_, _) => throw new InvalidOperationException("oops")), new("b") { new Box() } }, "b:box");
        AssertError("a (Sketch)", "oops");
    }

    [GameTest]
    public void An_icon_that_does_not_exist_is_found_without_a_window()
    {
        var tree = new UiObject("a") { new("b") { new Button { Icon = "coin" } }, new("c") { new Icon("con") }, new("closed", active: false) { new Icon("gin").As(out var hidden) } };
        Scene.Active.Add(tree);
        Painting.Paint(tree, new BlindBrush());
        AssertError("a/c", "\"con\"");
        // Paint passes over inactive objects, so the wrong name in closed is found only by trying
        // that graphic out directly.
        Painting.TryOut(hidden, new BlindBrush());
        AssertError("a/closed", "\"gin\"");
    }

    [GameTest]
    [TestCase("Fits", 18, 60, null)]
    [TestCase("Almost", 18, 50, null, TestName = "A little smaller is still readable")]
    [TestCase("Not quite", 15, 50, "small", TestName = "Much smaller is not")]
    [TestCase("Not at all in here", 18, 60, "long", TestName = "Or else its end is cut off")]
    public void A_text_that_does_not_fit_its_place_is_named(string text, float size, float width, string? fault)
    {
        var tree = new UiObject("a") { new("b", size: new(width, 30)) { new Label(text) { Size = size, Shrinks = true } } };
        Scene.Active.Add(tree);
        Painting.Paint(tree, new BlindBrush());
        // The error has to hold the path, the text itself and the kind of misfit: "small" for
        // letters shrunk too far, "long" for an end that was cut off.
        if (fault != null)
            AssertError("a/b", text, fault);
    }

    [Test]
    public void A_folded_sheet_is_flat_at_first_and_slips_over_its_lower_edge_at_last()
    {
        var fold = new FoldFinish { Sheet = new(new(-100, -50), new(100, 150)) };
        fold.FoldInto(new(7, -300), 0);
        // The distance is a plain number, so the tolerance applies to it as it does to the alpha.
        // Zero distance and alpha 1 mean that the sheet lies where it was.
        foreach (var point in new Vector2[] { new(-100, -50), new(33, 17), new(100, 150) })
            Assert.That((Vector2.Distance(fold.Move(point), point), fold.AlphaAt(point)), Is.EqualTo((0f, 1f)).Within(0.001f));
        // With all four points on one spot and the slide at its end, each point of the sheet must
        // land on that spot and be invisible.
        for (var i = 0; i < 4; i++)
            fold.Points[i] = new(7, -300);
        fold.Slide = -1;
        foreach (var point in new Vector2[] { new(-100, -50), new(33, 17), new(100, 150) })
            Assert.That((Vector2.Distance(fold.Move(point), new(7, -300)), fold.AlphaAt(point)), Is.EqualTo((0f, 0f)).Within(0.001f));
    }

    [GameTest]
    public void One_that_fails_in_every_frame_is_told_of_ever_more_rarely_and_the_others_are_painted()
    {
        var canvas = Scene.Active.Add(new UiObject("canvas") { new("broken") { new Sketch((_, _) => throw new InvalidOperationException()) }, new("box") { new Box() } });
        for (var i = 0; i < 9; i++)
            Painting.Paint((UiObject)canvas, new Recorder());
        AssertJournal(string.Join(" ", Enumerable.Repeat("box:box", 9)));
        // Nine failing frames leave only four messages, while the box was painted in all nine.
        Assert.That(GameTestAttribute.Errors, Has.Count.EqualTo(4).And.All.Contains("canvas/broken (Sketch): Paint failed"));
        // Errors is static and these were expected, so they are taken out before the test returns.
        GameTestAttribute.Errors.Clear();
    }
}
