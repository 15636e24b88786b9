using Game.Net;

namespace Game.Social.Labels;

/// <summary>How many coins the player has; it counts up and down.</summary>
public sealed class CoinsText : BaseGrowContentInfoListener
{
    [ThreadStatic] static int cachedCoinCount;

    public override string PropertyName => S.coin;
    public override int CurrentCount { get => cachedCoinCount; set => cachedCoinCount = value; }
}
