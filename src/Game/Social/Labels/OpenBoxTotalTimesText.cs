using Game.Net;

namespace Game.Social.Labels;

/// <summary>How many boxes of all kinds the player has opened today.</summary>
public sealed class OpenBoxTotalTimesText : BasePlayerInfoText
{
    public override string PropertyName => S.open_box_total_times;
}
