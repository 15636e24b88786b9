using Game.Net;
using Game.Social.Labels;
using Game.Social.Tips;

namespace Game.Social;

/// <summary>How much the player has of a currency, and what that is called. A click tells what it is for.</summary>
static class CurrencyPill
{
    const float Width = 110, Left = 34, Right = 10;

    /// <summary>All that he saves up, by their columns.</summary>
    public static readonly string[] All = [.. Enum.GetNames<CurrencyType>(), S.common_components];

    public static UiObject Build(string currency) => new(currency, size: new(Width, 50))
    {
        new Box(Looks.Pill, 17),
        new("count", Anchor.TopRight, at: new(-Right, -4), size: new(Width - Left - Right, 26)) { new Label { Align = Anchor.Right, Shrinks = true }.As(out var count) },
        new("name", Anchor.BottomRight, at: new(-Right, 4), size: new(Width - Left - Right, 17))
        {
            new Label { Key = currency == S.common_components ? "purse_parts" : currency, Style = TextStyles.Detail, Size = 13, Align = Anchor.Right, Shrinks = true },
        },
        new("icon", Anchor.Left, at: new(-9, 0), size: new(44, 44)) { new Icon(currency == S.common_components ? S.part : currency), new Cheer { Currency = currency, Count = count } },
        CounterOf(currency, count),
        new Button(null),
        new GoToDescViewButton { closeCurrentView = false, buttonContent = $"tip_{currency}" },
    };

    static BaseGrowContentInfoListener CounterOf(string currency, Label count) => currency switch
    {
        S.coin => new CoinsText { text = count },
        S.cube => new CubesText { text = count },
        S.diamond => new DiamondsText { text = count },
        S.point => new PointText { text = count },
        _ => new PartsText { text = count },
    };
}
