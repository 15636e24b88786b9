namespace Game.Battle.Hud;

/// <summary>A line of the ranking.</summary>
public sealed class InGameRankCell : VComponent
{
    static readonly BoxLook Own = new() { Top = Color.Hex(0x2F63C8, 0.85f), BorderWidth = 1.5f, Border = Color.Hex(0x9CCBFF) };

    public required Label numberText { get; init; }
    public required Label nameText { get; init; }
    public required Label scoreText { get; init; }
    public required Box Ground { get; init; }

    public static UiObject Build(out InGameRankCell cell)
    {
        var (number, name, score) = (Text(Palette.Soft, Anchor.Centre), Text(Color.White, Anchor.Left), Text(Palette.Gold, Anchor.Right));
        cell = new() { numberText = number, nameText = name, scoreText = score, Ground = new(Looks.Pill, 9) };
        return new("line", size: new(216, 28))
        {
            cell, cell.Ground,
            new VCanvasGroup { playOnAwake = true },
            new("number", Anchor.Left, at: new(8, 0), size: new(18, 22)) { number },
            new("name", Anchor.Left, at: new(32, 0), size: new(132, 22)) { name },
            new("score", Anchor.Right, at: new(-12, 0), size: new(40, 22)) { score },
        };
    }

    public void SetNameAndScore(string number, string name, string score) => (numberText.Text, nameText.Text, scoreText.Text) = (number, name, score);

    /// <summary>Marks the line of the player at this device.</summary>
    public void MarkOwn(bool isOwn) => Ground.Look = isOwn ? Own : Looks.Pill;

    static Label Text(Color color, Anchor align) => new("", TextStyles.Name) { Size = 15, Color = color, Align = align, Shrinks = true };
}
