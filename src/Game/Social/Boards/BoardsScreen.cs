/*
 * Shows three ranking boards, each a podium over a scrolling list. Opening the screen asks
 * NetRankModule for news; for each board received, the module stores it in dicRanks and raises
 * onRankUpdate. Podium and RankUIList listen to that event, so this class copies no ranks itself.
 * The list sets its number of rows, and each RankText then reads its own place from dicRanks.
 */
using Game.Presentation.Views;

namespace Game.Social.Boards;

/// <summary>The three boards side by side, each with a podium for its best.</summary>
[HomeScreen(key: 2, IsSmall = true)]
sealed class BoardsScreen() : ScreenView("boards", "trophy")
{
    /// <summary>
    /// Top is where the list begins: the podium ends at 52 + 214 = 266, which leaves 14 units
    /// between them. The list keeps 570 - 280 - 16 = 274 units of height, nearly six rows of 40
    /// with 6 between.
    /// </summary>
    const float Width = 390, Height = 570, Top = 280;

    public override UiObject[] Build() =>
    [
        new("boards", at: new(0, -38), size: new(3 * Width + 40, Height))
        {
            // The root's extra 40 units are the two gaps of 20 between three boards; another board
            // needs both its own width and one more gap.
            new Row { Gap = 20 },
            Board(RankType.Honor, "board_honor", "medal"),
            Board(RankType.Tank, "board_tank", "tank"),
            Board(RankType.Shell, "board_shell", "shell"),
        },
    ];

    /// <summary>He may have won something since he has logged in.</summary>
    public override void PresentView(bool present)
    {
        base.PresentView(present);
        // Asks only when the screen opens, not when it closes. What is already in dicRanks can be
        // seen until the answer comes.
        if (present)
            NetRankModule.Singleton?.RequestUpdateAllRank();
    }

    /// <param name="icon">What counts there.</param>
    static UiObject Board(RankType type, [TextKey] string title, string icon)
    {
        // Made before the tree because two objects share it: the scroll sits in the list, while
        // RankUIList sits on the board and sets its count.
        var scroll = new VCircularScroll { Cell = () => Line(type), space = 6 };
        return new(title, size: new(Width, Height))
        {
            new Panel(Looks.Dialog, 22) { Key = title },
            Podium.Build(type, icon),
            new("list", Anchor.Top, at: new(0, -Top), size: new(Width - 32, Height - Top - 16)) { new ScrollView(), scroll },
            new RankUIList { rankType = type, circularScroll = scroll },
        };
    }

    /// <summary>
    /// RankText must come after the labels and the box, since its initializer uses the variables
    /// their out parameters fill. Across 358 units the name ends at 254 and the score begins at
    /// 260, so a wider score needs a narrower name.
    /// </summary>
    static UiObject Line(RankType type) => new("line", size: new(Width - 32, 40))
    {
        new Box(Looks.Well, 10),
        new("own", Anchor.Fill) { new Box(Tone.Blue.Chip, 10).As(out var own) },
        new("place", Anchor.Left, at: new(8, 0), size: new(40, 28)) { Text(Anchor.Centre, Palette.Soft, 17, out var place) },
        new("name", Anchor.Left, at: new(56, 0), size: new(Width - 192, 28)) { Text(Anchor.Left, Color.White, 18, out var text) },
        new("score", Anchor.Right, at: new(-14, 0), size: new(84, 28)) { Text(Anchor.Right, Palette.Gold, 20, out var score) },
        new RankText { rankType = type, text = text, Place = place, Score = score, Own = own },
    };

    static Label Text(Anchor align, Color color, float size, out Label text) =>
        text = new("", TextStyles.Name) { Size = size, Color = color, Align = align, Shrinks = true, IsPlain = true };
}
