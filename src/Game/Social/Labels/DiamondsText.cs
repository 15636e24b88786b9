using Game.Net;

namespace Game.Social.Labels;

/// <summary>How many diamonds the player has; it counts up and down.</summary>
public sealed class DiamondsText : BaseGrowContentInfoListener
{
    [ThreadStatic] static int cachedDiamondCount;

    public override string PropertyName => S.diamond;
    public override int CurrentCount { get => cachedDiamondCount; set => cachedDiamondCount = value; }
}
