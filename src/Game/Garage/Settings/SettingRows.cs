namespace Game.Garage.Settings;

/// <summary>What the columns of the settings are made of.</summary>
static class SettingRows
{
    public const float Width = 396, Height = 520, Inner = Width - 44, RowHeight = 54;

    const float Radius = 11;

    static readonly BoxLook ChosenLook = new() { Top = Color.White, Bottom = new(0.85f, 0.85f, 0.85f), Glow = 8 };

    public static UiObject Column(string name, [TextKey] string title, params UiObject[] rows) => new(name, size: new(Width, Height))
    {
        new Panel(Looks.Dialog, 24) { Key = title },
        new Column { Margin = 22, Gap = 10 },
        new("room for the title", size: new(0, 28)),
        rows,
    };

    /// <param name="control">What one turns or chooses there.</param>
    /// <param name="width">Of the control.</param>
    public static UiObject Setting(string icon, [TextKey] string key, Control control, float width = 84) => new(key, size: new(Inner, RowHeight))
    {
        Words(icon, key, Inner - width),
        new("choice", Anchor.Right, size: new(width, control is Slider ? 34 : 42)) { control },
    };

    /// <summary>An icon and what it stands for.</summary>
    public static UiObject Words(string icon, [TextKey] string key, float width) => new("what", Anchor.Left, size: new(width, RowHeight))
    {
        new("icon", Anchor.Left, size: new(36, 36)) { new Icon(icon) },
        new("words", Anchor.Left, at: new(48, 0), size: new(width - 56, 46)) { new Label { Key = key, Style = TextStyles.Name, Align = Anchor.Left, Shrinks = true, Wraps = true } },
    };

    /// <summary>One of several to choose from.</summary>
    /// <param name="key">What a press does.</param>
    /// <param name="chosen">Lies behind the words of the one that holds: see <see cref="Chosen"/>.</param>
    public static UiObject Chip(string name, Button key, Graphic chosen, Label words)
    {
        (words.Align, words.Shrinks) = (Anchor.Centre, true);
        return new(name)
        {
            key,
            new("well", Anchor.Fill) { new Box(Looks.Well, Radius) },
            new("chosen", Anchor.Fill) { chosen },
            new("words", Anchor.Fill, size: new(-14, -8)) { words },
        };
    }

    /// <summary>The sign that something is chosen: the same for all that there is to choose.</summary>
    public static Graphic Chosen() => new Box(ChosenLook, Radius) { Color = LanguageCell.selected };
}
