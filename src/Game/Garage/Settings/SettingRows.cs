namespace Game.Garage.Settings;

/// <summary>What the columns of the settings are made of.</summary>
static class SettingRows
{
    public const float Width = 396, Height = 520, Inner = Width - 44, RowHeight = 54;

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

    public static UiObject Wide(Tone tone, string icon, [TextKey] string key, Action clicked) =>
        new(key, size: new(Inner, 48)) { new Button(tone) { Icon = icon, Key = key, Clicked = clicked } };
}
