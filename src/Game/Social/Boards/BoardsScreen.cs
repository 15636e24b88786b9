using Game.Presentation.Views;

namespace Game.Social.Boards;

/// <summary>The three boards side by side, each with a podium for its best.</summary>
[HomeScreen(key: 2, IsSmall = true)]
sealed class BoardsScreen() : ScreenView("boards", "trophy")
{
    const float Width = 390, Height = 570, Top = 280;

    public override UiObject[] Build() =>
    [
        new("boards", at: new(0, -38), size: new(3 * Width + 40, Height))
        {
            new Row { Gap = 20 },
            Board(RankType.Honor, "board_honor"),
            Board(RankType.Tank, "board_tank"),
            Board(RankType.Shell, "board_shell"),
        },
    ];

    static UiObject Board(RankType type, [TextKey] string title)
    {
        var scroll = new VCircularScroll { Cell = () => Line(type), space = 6 };
        return new(title, size: new(Width, Height))
        {
            new Panel(Looks.Dialog, 22) { Key = title },
            Podium.Build(type),
            new("list", Anchor.Top, at: new(0, -Top), size: new(Width - 32, Height - Top - 16)) { new ScrollView(), scroll },
            new RankUIList { rankType = type, circularScroll = scroll },
        };
    }

    static UiObject Line(RankType type) => new("line", size: new(Width - 32, 40))
    {
        new Box(Looks.Well, 10),
        new("text", Anchor.Fill, size: new(-28, -8)) { new Label("", TextStyles.Name) { Align = Anchor.Left, Shrinks = true, IsPlain = true }.As(out var text) },
        new RankText { rankType = type, text = text },
    };
}
