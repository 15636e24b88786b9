using Game.Net;

namespace Game.Social.Labels;

/// <summary>How many universal parts the player has; it counts up and down.</summary>
public sealed class PartsText : BaseGrowContentInfoListener
{
    [ThreadStatic] static int cachedPartCount;

    public override string PropertyName => S.common_components;
    public override int CurrentCount { get => cachedPartCount; set => cachedPartCount = value; }
}
