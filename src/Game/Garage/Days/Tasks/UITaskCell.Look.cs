/*
 * Builds the object of one task cell: ground, description, progress, two bonuses, claim key and a
 * stamp that is off at first. The controls are created first and caught in variables, because the
 * cell takes them through its initializer. The cell is then added to the same object, and from
 * there on UpdateCellInfo fills and recolours them.
 */
using Game.Net;

namespace Game.Garage.Days.Tasks;

// What it looks like.
partial class UITaskCell
{
    public const float Height = 86;

    /// <summary>
    /// The ground while the reward can be claimed; UpdateCellInfo goes back to the plain panel
    /// before and after that.
    /// </summary>
    static readonly BoxLook Lit = Looks.Panel with { Top = Color.Hex(0x3E7A5A), Bottom = Color.Hex(0x22543F), Border = Color.Hex(0x8BF07A, 0.8f), BorderBottom = Color.Hex(0x4FB563) };

    public static UiObject Build(float width)
    {
        // The claim key's handler captures this variable, not its value. It is null while the tree
        // is built, and set by the time a player can press.
        UITaskCell cell = null!;
        // In a cell 444 wide the bonuses take 150 to 230 and 232 to 312, and the key starts at
        // 314. The stamp turns about its middle, 71 from the right edge, which is the middle of
        // the key: 12 + 118 / 2.
        var look = new UiObject("task", size: new(width, Height))
        {
            new Gliding(),
            new Box(Looks.Panel, 14).As(out var ground),
            new("what", Anchor.TopLeft, at: new(14, -7), size: new(width - 160, 44))
            {
                new Label("", TextStyles.Name) { Size = 17, Align = Anchor.Left, Wraps = true, Shrinks = true }.As(out var what),
            },
            new("done", Anchor.BottomLeft, at: new(14, 11), size: new(124, 20)) { new ProgressBar { Tone = Tone.Yellow }.As(out var bar) },
            new("count", Anchor.BottomLeft, at: new(14, 11), size: new(124, 20)) { new Label("", TextStyles.Caption) { Size = 14, Shrinks = true, Align = Anchor.Centre }.As(out var count) },
            Bonus(S.coin, 150, out var coins),
            Bonus(S.diamond, 232, out var diamonds),
            new("claim", Anchor.Right, at: new(-12, 1), size: new(118, 50)) { new Button(Tone.Green) { Clicked = () => cell.OnReceiveGiftsButtonClick() }.As(out var claim) },
            new("stamp", Anchor.Right with { Pivot = new(0.5f) }, at: new(-71, 0), size: new(88), turn: 14) { new Stamp { IsEnabled = false }.As(out var stamp) },
        };
        look.Add(cell = new()
        {
            description = what, percentText = count, progressImage = bar, bonus1Text = coins, bonus2Text = diamonds, getButton = claim, bg = ground, taskFinishedIcon = stamp,
        });
        return look;
    }

    static UiObject Bonus(string icon, float x, out Label count) => new(icon, Anchor.BottomLeft, at: new(x, 8), size: new(80, 26))
    {
        new("icon", Anchor.Left, size: new(26, 26)) { new Icon(icon) },
        new("count", Anchor.Left, at: new(29, 0), size: new(50, 22)) { new Label("", TextStyles.Caption) { Size = 16, Align = Anchor.Left, Shrinks = true }.As(out count) },
    };
}
