/*
 * Builds the panel that the kinds of wardrobe share, and declares the texts in which they differ.
 * Build lays out the tree and catches the changing widgets on the way, then passes them to make as
 * Parts. The controller joins the panel as a component, and the other half of the class fills the
 * widgets from then on.
 */
using Game.Presentation.Views;

namespace Game.Garage.Wardrobe;

// What it looks like.
abstract partial class WardrobeController
{
    /// <summary>
    /// Row is 396 - 2 * 16 = 364, which holds three cells of 114 and two gaps of 11 exactly.
    /// </summary>
    const float Width = 396, Margin = 16, Row = Width - 2 * Margin;

    [TextKey] protected abstract string UnlockKey { get; }
    [TextKey] protected abstract string AskKey { get; }
    /// <summary>
    /// The text is given Level + 1, since levels count from 0.
    /// </summary>
    [TextKey] protected abstract string LevelKey { get; }

    /// <summary>What is said of a tank that can have nothing of the kind.</summary>
    protected abstract (string Name, string Info) NothingKeys { get; }

    /// <param name="make">Makes the controller out of the parts that it fills.</param>
    public static UiObject Build(Func<Parts, WardrobeController> make)
    {
        var panel = new UiObject("wardrobe", Anchor.TopRight, at: new(-16, -HomeScreens.Top - 8), size: new(Width, 0))
        {
            new Panel(),
            new Column { Hugs = true, Margin = Margin, Gap = 10 },
            new("grid", out var grid, size: new(Row, 0)) { new Grid { Cell = new(114, 124), Gap = new(11), Hugs = true } },
            new("name", size: new(Row, 30)) { new Label("", TextStyles.Title) { Size = 23, Shrinks = true }.As(out var name) },
            new("info", size: new(Row, 44)) { new Label("", TextStyles.Detail) { Wraps = true, Shrinks = true }.As(out var info) },
            new("level", size: new(Row, 20)) { new Label("", TextStyles.Caption) { Shrinks = true }.As(out var level) },
            new("unlock", size: new(Row, 58))
            {
                new Button(Tone.Yellow).As(out var purchase),
                new("word", Anchor.Fill, size: new(-40, -12)) { new Label("", TextStyles.Key) { Align = Anchor.Left, Shrinks = true }.As(out var word) },
                new("price", Anchor.Right, at: new(-16, 2), size: new(96, 34))
                {
                    new Label("", TextStyles.Key) { Align = Anchor.Left, Shrinks = true }.As(out var price),
                    new("currency", Anchor.Left, at: new(-42, 0), size: new(34, 34)) { new Icon("coin").As(out var currency) },
                },
            },
        };
        // The order must be that of Parts: five of these are Labels, so two that change places
        // would still compile.
        var controller = make(new(grid, name, info, purchase, word, currency, price, level));
        // Set only here, as the key has to exist before the controller that answers it.
        purchase.Clicked = controller.OnPurchaseClick;
        panel.Add(controller);
        return panel.SlidesIn(Width + 32);
    }

    /// <summary>What a controller fills.</summary>
    public readonly record struct Parts(UiObject Grid, Label Name, Label Info, Button Purchase, Label Word, Icon Currency, Label Price, Label Level);
}
