/*
 * Lays out a month of doors, a halo, a button and a note for tomorrow, and hands them all to one
 * SignRewardController. Clicks on doors and button go to that controller; the view itself only
 * builds and measures.
 */
using Game.Presentation.Views;

namespace Game.Garage.Days.Calendar;

/// <summary>A house with a door for each day of the month. Who comes on a new day opens the next one.</summary>
sealed class CalendarView() : PopUpView("sign_in_title")
{
    const int Columns = 7, Rows = 5, Doors = 31;

    /// <summary>Units between doors, beside them, and above them.</summary>
    const float Gap = 6, Side = 26, Top = 44;

    static readonly BoxLook Wall = new() { Top = Color.Hex(0xF7E3BB), Bottom = Color.Hex(0xDDB476), BorderWidth = 3, Border = Color.Hex(0xFFF6E0), BorderBottom = Color.Hex(0x9A6A34) };

    static readonly BoxLook Halo = new()
    {
        BorderWidth = 6, Border = Color.Hex(0xFFF3B0), BorderBottom = Color.Hex(0xFF9E1F),
    };

    /// <summary>
    /// A step is a cell with its gap; the gap after the last column and row is taken off again.
    /// </summary>
    static readonly Vector2 Step = SignRewardCell.Size + new Vector2(Gap), Days = Step * new Vector2(Columns, Rows) - new Vector2(Gap);

    UiObject? key;

    public override Vector2 Size => Days + new Vector2(2 * Side, Top + Side);

    public override UiObject? MainKey => key;

    protected override UiObject[] Build()
    {
        // Doors and button need the controller, and it needs them. The lambdas capture this
        // variable and read it only on a click, after it has been set below.
        SignRewardController calendar = null!;
        // Days count from 1, but Try gets the index from 0. Door 30 lands in column 2 of row 4,
        // and rows go down, hence the minus.
        UiObject[] doors = [.. Enumerable.Range(0, Doors).Select(i => SignRewardCell.Build(i + 1, new(i % Columns * Step.X, -(i / Columns) * Step.Y), () => calendar.Try(i)))];
        // 31 doors leave 4 of the 35 places empty, and the button and the note both fill that same
        // space.
        var free = new Vector2(4 * Step.X - Gap, SignRewardCell.Size.Y); // what the last row leaves
        var halo = new UiObject("today", Anchor.TopLeft, size: SignRewardCell.Size) { new("halo", Anchor.Fill, size: new(12)) { new Box(Halo, 14), new Beckoning() } };
        key = new("open", Anchor.BottomRight, at: new(-8, 12), size: free - new Vector2(16, 24))
        {
            new Button(Tone.Yellow) { Icon = "gift", Key = "sign_in_open", Clicked = () => calendar.OnGetRewardButtonClick() },
        };
        var tomorrow = new UiObject("tomorrow", Anchor.BottomRight, at: new(-8, 12), size: free - new Vector2(16, 24))
        {
            new Label { Key = "sign_in_tomorrow", Style = TextStyles.Caption, Size = 22, Wraps = true, Shrinks = true, Align = Anchor.Centre },
        };
        calendar = new() { cells = [.. doors.Select(static door => door.Get<SignRewardCell>())], rewardButton = key, hightLightBG = halo, Tomorrow = tomorrow };
        return
        [
            new("wall", Anchor.Bottom, at: new(0, Side - 10), size: Days + new Vector2(20)) { new Box(Wall, 14) },
            new("days", Anchor.Bottom, at: new(0, Side), size: Days) { doors, halo, key, tomorrow, calendar },
        ];
    }
}
