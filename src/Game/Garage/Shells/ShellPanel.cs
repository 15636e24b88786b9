/*
 * Builds the panel at the top right of the garage's shell tabs and wires it to the components that
 * fill it. Build lays out rows of empty labels and keys, catches each through As(out ...), and
 * hands them to ShellDescriptionText, ShellLevelUI and ShellFragCountText at the end of the same
 * tree. From then on those components write the texts, so nothing here knows which shell is shown.
 * ShellView calls Build and keeps the ShellFragCountText to ask it for its first key.
 */
using Game.Garage.Upgrades;
using Game.Presentation.Views;

namespace Game.Garage.Shells;

/// <summary>All that is to be known about the shell in the middle of the shelf, and the key that makes it better.</summary>
static class ShellPanel
{
    /// <summary>
    /// These give a Row of 368 and grid cells of (368 - 8) / 2 = 180 units. Number fills such a
    /// cell exactly: 10 + 94 for the name, 66 + 10 for the value. A narrower panel needs smaller
    /// labels there, or they overlap.
    /// </summary>
    const float Width = 396, Margin = 14, Gap = 8;

    /// <summary>
    /// For names that lie on a clickable Button; those on a plain Box keep Detail.
    /// </summary>
    static readonly TextStyle OnKey = TextStyles.Detail with { Color = Palette.White };

    /// <summary>The room between its edges, in units.</summary>
    public const float Row = Width - 2 * Margin;

    /// <param name="head">What stands above all else.</param>
    public static UiObject Build(UiObject[] head, out ShellFragCountText fragments)
    {
        // One label for each property, used twice: Number puts it into the grid, and ShellLevelUI
        // writes to it. ShellLevelUI also hides the parent of the label's object, which must
        // therefore stay the whole cell.
        var values = Enum.GetValues<ShellUpgradeableProperty>()
            .ToDictionary(static property => property, static _ => new Label("", TextStyles.Name) { Size = 17, Align = Anchor.Right, Shrinks = true });
        // Range is no ShellUpgradeableProperty, so it has its own label and its cell gets no
        // click.
        var range = new Label("", TextStyles.Name) { Size = 17, Align = Anchor.Right };
        // Initializers run from top to bottom, so every label must be caught above the component
        // that takes it. The upgrade and sell keys cover the same place, and ShellFragCountText
        // gets both. Most is one above the highest level because level 0 already shows one star.
        var panel = new UiObject("shell", Anchor.TopRight, at: new(-16, -HomeScreens.Top - 8), size: new(Width, 0))
        {
            new Panel(),
            new Column { Hugs = true, Margin = Margin, Gap = Gap },
            head,
            new("title", size: new(Row, 32))
            {
                new("name", Anchor.Left, size: new(Row - 100, 32)) { new Label("", TextStyles.Title) { Size = 23, Align = Anchor.Left, Shrinks = true }.As(out var name) },
                new("rarity", Anchor.Right, size: new(92, 24)) { new Label("", TextStyles.Detail) { Align = Anchor.Right, Shrinks = true }.As(out var rarity) },
            },
            new("way", size: new(Row, 24)) { new Label("", TextStyles.Name) { Size = 19, Color = Palette.Gold, Align = Anchor.Left, Shrinks = true }.As(out var way) },
            new("words", size: new(Row, 46)) { new Label("", TextStyles.Name) { Size = 17, Align = Anchor.TopLeft, Wraps = true, Shrinks = true }.As(out var words) },
            new("stars", size: new(Row, 40)) { new LevelStars { Most = Config_Common.MAX_SHELL_LEVEL + 1 }.As(out var stars) },
            new("numbers", size: new(Row, 0))
            {
                new Grid { Cell = new((Row - Gap) / 2, 30), Gap = new(Gap, 6), Hugs = true },
                values.Select(static value => Number($"{value.Key}", value.Value, () => ShellLevelUI.ShowUpgradeableInfo(value.Key))),
                Number("shell_range", range, null),
            },
            new("fragments", size: new(Row, 62))
            {
                new("icon", Anchor.Left, at: new(0, 2), size: new(36, 36)) { new Icon("fragment") },
                new("count", Anchor.Left, at: new(42, 2), size: new(104, 28)) { new Label("", TextStyles.Name) { Align = Anchor.Left, Shrinks = true }.As(out var count) },
                new("upgrade", Anchor.Right, at: new(0, 3), size: new(Row - 156, 52))
                {
                    new Button(Tone.Yellow).As(out var upgrade),
                    new("word", Anchor.Left, at: new(12, 0), size: new(92, 30)) { new Label { Key = "upgrade_shell", Style = TextStyles.Key, Shrinks = true } },
                    new("coin", Anchor.Right, at: new(-68, 0), size: new(28, 28)) { new Icon("coin") },
                    new("cost", Anchor.Right, at: new(-12, 0), size: new(54, 30)) { new Label("", TextStyles.Key) { Size = 19, Align = Anchor.Left, Shrinks = true }.As(out var cost) },
                },
                new("sell", Anchor.Right, at: new(0, 3), size: new(Row - 156, 52))
                {
                    new("coin", Anchor.Left, at: new(16, 0), size: new(30, 30)) { new Icon().As(out var currency) },
                    new("price", Anchor.Fill, at: new(20, 0), size: new(-60, 0)) { new Label("", TextStyles.Key).As(out var price) },
                    new SellShellButton { Tone = Tone.Green, sellCountText = price, currencyIcon = currency }.As(out var sell),
                },
            },
            new("where", out var where, size: new(Row, 20)) { new Label { Key = "shell_pieces_where", Style = TextStyles.Detail, Align = Anchor.Left, Shrinks = true } },
            new ShellDescriptionText { nameText = name, descText = words, Way = way },
            new ShellLevelUI { stars = stars, rarityText = rarity, rangeText = range, Values = values },
            new ShellFragCountText { fragCountText = count, upgradeStarButton = upgrade, upgradeStarCoinCostCount = cost, sellShellButton = sell, Where = where }.As(out fragments),
        };
        // Only now is fragments assigned, since it comes last in the tree, and a lambda inside
        // could not capture an out parameter. The slide of 428 units exceeds the panel's width
        // plus its distance of 16 from the edge.
        upgrade.Clicked = fragments.OnUpgradeShellButtonClick;
        return panel.SlidesIn(Width + 32);
    }

    /// <summary>A number with its name. A click shows more, if there is more.</summary>
    static UiObject Number([TextKey] string name, Label value, Action? clicked) => new(name)
    {
        clicked == null ? (Component)new Box(Looks.Well, 8) : new Button { Radius = 8, Height = 3, Clicked = clicked },
        new("name", Anchor.Left, at: new(10, 0), size: new(94, 24)) { new Label { Key = name, Style = clicked == null ? TextStyles.Detail : OnKey, Align = Anchor.Left, Shrinks = true } },
        new("value", Anchor.Right, at: new(-10, 0), size: new(66, 24)) { value },
    };
}
