namespace Game.DevTools.Gallery.Exhibits;

/// <summary>The player's coins, which count up when there are more.</summary>
sealed class CoinExhibit : BaseGrowContentInfoListener
{
    public override string PropertyName => "coin";
    public override int CurrentCount { get; set; }

    public static UiObject Build() => new("coins", Anchor.TopRight, at: new(-24, -24), size: new(190, 44))
    {
        new Box(Looks.Pill, 22),
        new("icon", Anchor.Left, at: new(-10, 0), size: new(54, 54)) { new Icon("coin") },
        new("count", Anchor.Right, at: new(-20, 0), size: new(110, 30)) { new Label { Size = 21 }.As(out var count) },
        new CoinExhibit { text = count },
    };

    /// <summary>Does what the game server does after a battle.</summary>
    public static void Earn()
    {
        var player = PlayerData.Singleton.playerData ??= new();
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["coin"] = player.coin + 1250 });
    }
}
