namespace Game.Presentation.Views;

/// <summary>What stands on a key that tells more than its name: an icon on the left, the name beside it, and some words below that.</summary>
public static class WideKey
{
    const float Left = 68, Right = 14;

    public static UiObject[] Write(Vector2 size, Icon icon, [TextKey] string name, Label words)
    {
        (words.Style, words.Size, words.Align, words.Shrinks) = (TextStyles.Name, 16, Anchor.Left, true);
        return
        [
            new("icon", Anchor.Left, at: new(14, 1), size: new(44)) { icon },
            new("name", Anchor.TopLeft, at: new(Left, -6), size: new(size.X - Left - Right, 30)) { new Label { Key = name, Style = TextStyles.Key, Align = Anchor.Left, Shrinks = true } },
            new("words", Anchor.BottomLeft, at: new(Left, 9), size: new(size.X - Left - Right, 22)) { words },
        ];
    }
}
