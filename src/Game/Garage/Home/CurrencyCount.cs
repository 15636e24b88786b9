namespace Game.Garage.Home;

/// <summary>How much the player has of a currency; it counts up when there is more.</summary>
sealed class CurrencyCount(CurrencyType currency) : BaseGrowContentInfoListener
{
    public override string PropertyName => $"{currency}";
    public override int CurrentCount { get; set; }

    public static UiObject Build(CurrencyType currency) => new($"{currency}", size: new(146, 38))
    {
        new Box(Looks.Pill, 19),
        new("icon", Anchor.Left, at: new(-8, 0), size: new(46, 46)) { new Icon($"{currency}") },
        new("count", Anchor.Right, at: new(-16, 0), size: new(94, 28)) { new Label { Align = Anchor.Right }.As(out var count) },
        new CurrencyCount(currency) { text = count },
    };
}
