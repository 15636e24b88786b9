/*
 * Lays out the cube card's window and joins its parts to a MonthlyCardController. The controller
 * shows or hides the key, writes the state line and turns the machine. Pressing the key only asks
 * for the cube; the machine moves once the player's data has changed.
 */
using Game.Presentation.Views;

namespace Game.Garage.Days.CubeCard;

/// <summary>What the cube card is for: a cube drops out of a machine each day.</summary>
sealed class CubeCardView() : PopUpView("month_card_count")
{
    UiObject? key;

    public override Vector2 Size => new(460, 620);

    /// <summary>
    /// Null before Build, and while the controller hides the key because nothing can be fetched.
    /// </summary>
    public override UiObject? MainKey => key is { IsActive: true } ? key : null;

    protected override UiObject[] Build()
    {
        // The key's click needs the controller, and the controller needs the key, so the variable
        // comes first and is filled once key, label and machine exist.
        MonthlyCardController card = null!;
        var machine = new UiObject("machine", Anchor.Top, at: new(0, -56), size: new(300, 400)) { new("works", Anchor.Fill) { new GumballMachine().As(out var gumballs) } };
        key = new("fetch", Anchor.Bottom, at: new(0, 26), size: new(300, 68)) { new Button(Tone.Yellow) { Icon = "cube", Key = "claim", Clicked = () => card.OnGotBonusButtonClick() } };
        var state = new UiObject("state", Anchor.Bottom, at: new(0, 100), size: new(400, 34))
        {
            new Label("", TextStyles.Caption) { Size = 21, Shrinks = true, Align = Anchor.Centre }.As(out var words),
        };
        card = new() { getButton = key, contentLocalize = words, Machine = gumballs };
        return
        [
            machine, state, key, new("card", Anchor.TopLeft, at: new(26, -40), size: new(92, 56))
            {
                new Box(Looks.Pill, 16),
                new("calendar", Anchor.Left, at: new(9, 0), size: new(34, 34)) { new Icon("calendar") },
                new("days", Anchor.Right, at: new(-10, 0), size: new(38, 30))
                {
                    new Label("", TextStyles.Caption) { Shrinks = true, Align = Anchor.Centre }.As(out var days),
                    new MonthlyCardCountText { text = days },
                },
            },
            new("way", Anchor.Bottom) { card },
        ];
    }
}
