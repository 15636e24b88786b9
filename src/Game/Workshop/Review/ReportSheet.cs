/*
 * Builds the report as a tree of UI objects and wires it to its view. Sheet makes the two keys and
 * the view first, then lays out stars, springs, note and reasons at fixed places on a sheet of 900
 * by 630. Each answer is a toggle that shares one mark object with the tree: the toggle switches
 * it on and off, the pencil on it draws. Stars and reasons are both score toggles, so the view
 * holds one of them at a time, while the difficulty is chosen apart. The paper and the slip are
 * drawn by two functions handed to Sketch.
 */
namespace Game.Workshop.Review;

/// <summary>How <see cref="CMapReviewScoreView"/> looks: a sheet from an exercise book. On the left the map gets its marks, on the right stands why it may be refused.</summary>
static class ReportSheet
{
    /// <summary>
    /// Right comes to 64 + 420 + 40 = 524, and Narrow to 900 - 524 - 40 = 336, which leaves 40 free
    /// at the right edge. A wider Column thus narrows the slip of reasons.
    /// </summary>
    const float Width = 900, Height = 630, Left = 64, Column = 420, Right = Left + Column + 40, Narrow = Width - Right - 40;

    /// <summary>What the stickers are worth.</summary>
    static readonly int[] Scores = [1, 3, 5, 7, 9];

    static readonly Color Blue = Color.Hex(0x2B3F78), Line = Color.Hex(0x7FA6D8, 0.42f), Margin = Color.Hex(0xE0566A, 0.6f), Hole = Color.Hex(0x1A2144);

    static readonly TextStyle Heading = new() { Size = 38, Color = Blue, Slant = 0.1f }, Name = new() { Size = 21, Color = Color.Hex(0x5B6B9A) },
        Question = new() { Size = 22, Color = Blue }, Word = new() { Size = 20, Color = Color.Hex(0xC0323F), Slant = 0.12f }, Reason = new() { Size = 18, Color = Color.Hex(0x3A2A1A) };

    static readonly BoxLook Paper = new()
    {
        Top = Color.Hex(0xFFFBEE), Bottom = Color.Hex(0xF6ECD2), BorderWidth = 1.5f, Border = Color.White,
        BorderBottom = Color.Hex(0xD9C9A0), Shadow = 34, ShadowDrop = 14,
    },
        Slip = new() { Top = Color.Hex(0xFFE3DC), Bottom = Color.Hex(0xFBD2CB), BorderWidth = 1, Border = new(1, 1, 1, 0.8f), Shadow = 7, ShadowDrop = 3 },
        Wire = new() { BorderWidth = 3.5f, Border = Color.Hex(0xA9B3CE), BorderBottom = Color.Hex(0x6B7699) },
        Field = new() { Top = Color.Hex(0xFFFFFF), BorderWidth = 2, Border = Color.Hex(0x9DB2D8) };

    /// <summary>It fills a small window, too: it is there to be read.</summary>
    static readonly Vector2 Desk = new(Width + 50, Height + 70);

    /// <summary>Has a canvas of its own, above those of the battle.</summary>
    public static UiObject Build() => new("review") { new Canvas { Order = 2, ReferenceSize = Desk }, Sheet() };

    static UiObject Sheet()
    {
        // The view needs the cancel key, and the keys need the view. The lambdas break this
        // circle: they capture the variable and read it only when clicked, by which time it is
        // set.
        CMapReviewScoreView view = null!;
        var (cancel, hand) = (Key(Tone.Slate, "report_later", "back", () => view.OnCancelButtonClick()), Key(Tone.Yellow, "report_hand_in", "report", () => view.OnConfirmButtonClick()));
        view = new()
        {
            StartsHidden = true, cancelButton = cancel,
            inputField_extraInfo = new() { PlaceholderKey = "report_note", MaxLength = CMapCommon.REVIEW_MAX_CONTENT, Ground = Field, Ink = Blue },
            Hardness = new("", Word) { Align = Anchor.Right, Shrinks = true },
            Title = new("", Name) { Align = Anchor.Left, Shrinks = true, IsPlain = true },
        };
        // The modal takes the view's methods directly, not through lambdas, so the view must exist
        // by now. Dismissing does nothing while the cancel key is hidden, because
        // OnCancelButtonClick checks that first: thus a reviewer who has to answer cannot get
        // round it here.
        return new("report", Anchor.Fill)
        {
            new UiGroup(),
            new VCanvasGroup { duration = 0.16f },
            new Box(Looks.Sheet) { IsSolid = true },
            view,
            new Modal { WantsAnswer = true, Dismissed = view.OnCancelButtonClick, Submitted = view.OnConfirmButtonClick },
            new("sheet", size: new(Width, Height))
            {
                new VUIPosY { yFrom = -240, yTo = 0, duration = 0.3f, animationCurve = Ease.Spring },
                new Sketch(DrawPaper),
                Place("heading", Left, 22, 380, 50, new Label { Key = "report_card", Style = Heading, Align = Anchor.Left, Shrinks = true }),
                Place("map", Left, 70, Column, 28, view.Title),
                Place("fun", Left, 118, Column, 28, new Label { Key = "report_fun", Style = Question, Align = Anchor.Left, Shrinks = true }),
                Scores.Select(static (score, i) => Star(score, i + 1, Left + i * (Column / Scores.Length))),
                Place("hard", Left, 268, 250, 28, new Label { Key = "report_hard", Style = Question, Align = Anchor.Left, Shrinks = true }),
                Place("word", Left + 250, 268, Column - 250, 28, view.Hardness),
                CMapCommon.Difficulties.Select(static (_, i) => Spring(i, Left + i * (Column / CMapCommon.Difficulties.Count))),
                Place("note", Left, 456, Column, 50, view.inputField_extraInfo),
                Reasons(),
                new("keys", Anchor.Bottom, at: new(0, 24), size: new(Width - 2 * Left, 66)) { new Row { Align = 0.5f, Gap = 24 }, cancel, hand },
            },
        };
    }

    /// <param name="x">From the left edge of the sheet, and from its top.</param>
    static UiObject Place(string name, float x, float y, float width, float height, UiComponent what) => new(name, Anchor.TopLeft, at: new(x, -y), size: new(width, height)) { what };

    /// <summary>
    /// The text key also serves as the object's name. The size is the same for both, so that they
    /// stand evenly in their row.
    /// </summary>
    static UiObject Key(Tone tone, [TextKey] string key, string icon, Action clicked) => new(key, size: new(260, 62)) { new Button(tone) { Key = key, Icon = icon, Clicked = clicked } };

    /// <summary>
    /// The score is what is sent, the mood from 1 to 5 only picks the picture and the tilt. With
    /// five scores a cell is 420 / 5 = 84 wide, so the stars begin at 64, 148, 232, 316 and 400.
    /// </summary>
    static UiObject Star(int score, int mood, float x)
    {
        // It goes both into the toggle and into the tree below. The toggle turns it off when
        // created; each time it is turned on, the pencil starts its stroke anew.
        var mark = new UiObject("mark", size: new(90)) { new RedPencil(isTick: false) };
        var toggle = new CMapReviewScoreToggle { score = score, checkMark = mark };
        return new($"score {score}", Anchor.TopLeft, at: new(x, -150), size: new(Column / Scores.Length, 106)) { toggle, new("star", size: new(82)) { new Sticker(mood) { Toggle = toggle } }, mark };
    }

    /// <summary>
    /// The difficulty is the index in CMapCommon.Difficulties, and the view looks up its word by
    /// the same index. So the order of that list decides which spring means what.
    /// </summary>
    static UiObject Spring(int difficulty, float x)
    {
        var mark = new UiObject("mark", size: new(84, 132)) { new RedPencil(isTick: false) };
        var toggle = new CMapReviewDifficultyToggle { difficulty = difficulty, checkMark = mark };
        // All springs stand on the same foot, and the harder ones are taller: 68 at difficulty 0,
        // 80 at 1, 116 at 4.
        return new($"difficulty {difficulty}", Anchor.TopLeft, at: new(x, -304), size: new(Column / CMapCommon.Difficulties.Count, 136))
        {
            toggle, new("spring", Anchor.Bottom, at: new(0, 10), size: new(62, 68 + 12 * difficulty)) { new Coil { Toggle = toggle } }, mark,
        };
    }

    /// <summary>A slip of paper, held by a clip.</summary>
    static UiObject Reasons() => new("reasons", Anchor.TopLeft, at: new(Right, -52), size: new(Narrow, 454))
    {
        new Sketch(DrawSlip),
        new("why", Anchor.Top, at: new(0, -24), size: new(Narrow - 36, 48)) { new Label { Key = "report_refuse", Style = Word, Align = Anchor.Left, Wraps = true, Shrinks = true } },
        CMapCommon.RejectReasons.Select(static (key, i) =>
        {
            // It lies over the empty box, a little larger and further right (26 at 15 against 24
            // at 12), so that the tick runs out of it as one by hand does.
            var mark = new UiObject("mark", Anchor.Left, at: new(15, 0), size: new(26)) { new RedPencil(isTick: true) };
            // Rows are 44 high and 45 apart, the first 82 below the top of the slip. Eight fit
            // into its 454: the eighth ends at 82 + 7 * 45 + 44 = 441, a ninth would end at 486.
            return new UiObject(key, Anchor.TopLeft, at: new(8, -82 - i * 45), size: new(Narrow - 16, 44))
            {
                new CMapReviewScoreToggle { score = CMapCommon.FIRST_REASON + i, checkMark = mark },
                new("box", Anchor.Left, at: new(12, 0), size: new(24)) { new Box(Field, 5) },
                new("words", Anchor.Left, at: new(48, 0), size: new(Narrow - 72, 38)) { new Label { Key = key, Style = Reason, Align = Anchor.Left, Shrinks = true } },
                mark,
            };
        }),
    };

    /// <summary>
    /// Y grows upwards here, so the top of the sheet is Max.Y.
    /// </summary>
    static void DrawPaper(Brush brush, Area area)
    {
        brush.Box(area, Paper, 12);
        // The ruling begins below the heading. On a sheet 630 high it runs from 524 down to 44
        // above the lower edge: 16 lines.
        for (var y = area.Max.Y - 106; y > area.Min.Y + 20; y -= 32)
            brush.Line(new(area.Min.X + 8, y), new(area.Max.X - 8, y), 1.5f, Line);
        // At 48 it stays left of the answers, which begin at Left, 64.
        brush.Line(new(area.Min.X + 48, area.Min.Y + 4), new(area.Min.X + 48, area.Max.Y - 4), 2, Margin);
        // Three punched holes, at the middle and 190 above and below it. A radius of 9.5 is half
        // of 19, which makes the boxes round.
        for (var i = -1; i <= 1; i++)
            brush.Box(Area.Around(new(area.Min.X + 25, area.Centre.Y + i * 190), new(19)), Looks.Plain with { Top = Hole }, 9.5f);
    }

    static void DrawSlip(Brush brush, Area area)
    {
        brush.Box(area, Slip, 5);
        // The clip hangs on the upper edge: its outer wire reaches 34 down over the slip and 18 up
        // beyond it.
        var clip = new Vector2(area.Max.X - 48, area.Max.Y);
        brush.Box(new(clip + new Vector2(-12, -34), clip + new Vector2(12, 18)), Wire, 12);
        // The inner loop is half as wide, and each radius is half its width, so both wires end in
        // half circles.
        brush.Box(new(clip + new Vector2(-6, -24), clip + new Vector2(6, 12)), Wire, 6);
    }
}
