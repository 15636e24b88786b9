using Game.Net;

namespace Game.Social.Labels;

/// <summary>How many points the player has; it counts up and down.</summary>
public sealed class PointText : BaseGrowContentInfoListener
{
    [ThreadStatic] static int cachePointCount;

    public override string PropertyName => S.point;
    public override int CurrentCount { get => cachePointCount; set => cachePointCount = value; }
}
