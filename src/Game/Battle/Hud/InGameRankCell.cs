namespace Game.Battle.Hud;

/// <summary>A line of the ranking. It is small, and one sees tanks through it.</summary>
public sealed class InGameRankCell : VComponent
{
    /// <summary>Units of the screen.</summary>
    public const float Length = 158, Height = 19;

    /// <summary>A line comes by itself: the views around it open and close without it.</summary>
    const ushort ByItself = 1;

    static readonly BoxLook Friend = new() { Top = Color.Hex(0x12285C, 0.62f) }, Foe = new() { Top = Color.Hex(0x5E1024, 0.62f) }, Own = new() { Top = Color.Hex(0x2F63C8, 0.9f) };

    public required Label numberText { get; init; }
    public required Label nameText { get; init; }
    public required Label scoreText { get; init; }
    public required Box Ground { get; init; }

    public static UiObject Build(out InGameRankCell cell)
    {
        var (number, name, score) = (Text(Palette.Soft, Anchor.Centre), Text(Color.White, Anchor.Left), Text(Palette.Gold, Anchor.Right));
        cell = new() { numberText = number, nameText = name, scoreText = score, Ground = new(Friend, 7) };
        return new("line", size: new(Length, Height))
        {
            cell, cell.Ground,
            new VCanvasGroup { playOnAwake = true, group = ByItself },
            new("number", Anchor.Left, at: new(5, 0), size: new(14, Height)) { number },
            new("name", Anchor.Left, at: new(23, 0), size: new(100, Height)) { name },
            new("score", Anchor.Right, at: new(-7, 0), size: new(28, Height)) { score },
        };
    }

    public void SetNameAndScore(string number, string name, string score) => (numberText.Text, nameText.Text, scoreText.Text) = (number, name, score);

    /// <summary>Shows on whose side somebody is. The line of the player at this device stands out.</summary>
    public void MarkSide(bool isOwn, bool isFoe) => Ground.Look = isOwn ? Own : isFoe ? Foe : Friend;

    static Label Text(Color color, Anchor align) => new("", TextStyles.Name) { Size = 13, Color = color, Align = align, Shrinks = true };
}
