/*
 * Builds the small plate that shows one currency: icon, amount, name and a button for its
 * description. CounterOf picks the listener that follows the amount; it is given the count label
 * and a callback, and the callback writes the name anew with each number it is told, because the
 * word depends on the number.
 */
using Game.Net;
using Game.Social.Labels;
using Game.Social.Tips;

namespace Game.Social;

/// <summary>How much the player has of a currency, and what that is called. A click tells what it is for.</summary>
static class CurrencyPill
{
    /// <summary>
    /// The texts get 110 - 28 - 9 = 73 units, which leaves the left 28 to the icon.
    /// </summary>
    const float Width = 110, Left = 28, Right = 9;

    /// <summary>All that he saves up, by their columns.</summary>
    public static readonly string[] All = [.. Enum.GetNames<CurrencyType>(), S.common_components];

    /// <summary>
    /// The two labels must come before CounterOf in this list, since their variables are filled
    /// there and then passed on. The name stays blank until the listener first reports a number.
    /// </summary>
    public static UiObject Build(string currency) => new(currency, size: new(Width, 50))
    {
        new Box(Looks.Pill, 17),
        new("count", Anchor.TopRight, at: new(-Right, -4), size: new(Width - Left - Right, 26)) { new Label { Align = Anchor.Right, Shrinks = true }.As(out var count) },
        new("name", Anchor.BottomRight, at: new(-Right, 4), size: new(Width - Left - Right, 17))
        {
            new Label("", TextStyles.Detail) { Size = 13, Align = Anchor.Right, Shrinks = true }.As(out var name),
        },
        new("icon", Anchor.Left, at: new(-11, 0), size: new(42, 42)) { new Icon(currency == S.common_components ? S.part : currency), new Cheer { Currency = currency, Count = count } },
        CounterOf(currency, count, number => name.Text = Localization.Word(number, NameOf(currency))),
        new Button(null),
        new GoToDescViewButton { closeCurrentView = false, buttonContent = $"tip_{currency}" },
    };

    /// <summary>There is room for one short word.</summary>
    static string NameOf(string currency) => currency switch { S.common_components => "purse_parts", S.cube => "purse_cubes", _ => currency };

    /// <summary>
    /// Whatever has no arm of its own gets PartsText, and common_components relies on that. A
    /// currency added to CurrencyType needs an arm here, or its pill would follow the parts.
    /// </summary>
    static BaseGrowContentInfoListener CounterOf(string currency, Label count, Action<int> counted) => currency switch
    {
        S.coin => new CoinsText { text = count, Counted = counted },
        S.cube => new CubesText { text = count, Counted = counted },
        S.diamond => new DiamondsText { text = count, Counted = counted },
        S.point => new PointText { text = count, Counted = counted },
        _ => new PartsText { text = count, Counted = counted },
    };
}
