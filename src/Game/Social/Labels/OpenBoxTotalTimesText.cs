using Game.Net;

namespace Game.Social.Labels;

/// <summary>How many loot boxes the player has opened in all.</summary>
public sealed class OpenBoxTotalTimesText : BasePlayerInfoText
{
    public override string PropertyName => S.open_box_total_times;
}
