using Game.Social.Labels;
using Game.Social.Tips;

namespace Game.Social;

/// <summary>How much the player has of a currency. A click tells what it is for.</summary>
static class CurrencyPill
{
    public static UiObject Build(CurrencyType currency) => new($"{currency}", size: new(132, 38))
    {
        new Box(Looks.Pill, 19),
        new("count", Anchor.Right, at: new(-16, 0), size: new(82, 28)) { new Label { Align = Anchor.Right, Shrinks = true }.As(out var count) },
        new("icon", Anchor.Left, at: new(-10, 0), size: new(48, 48)) { new Icon($"{currency}"), new Cheer { Currency = currency, Count = count } },
        CounterOf(currency, count),
        new Button(null),
        new GoToDescViewButton { closeCurrentView = false, buttonContent = $"tip_{currency}" },
    };

    static BaseGrowContentInfoListener CounterOf(CurrencyType currency, Label count) => currency switch
    {
        CurrencyType.coin => new CoinsText { text = count },
        CurrencyType.cube => new CubesText { text = count },
        CurrencyType.diamond => new DiamondsText { text = count },
        _ => new PointText { text = count },
    };
}
