using Game.Net;

namespace Game.Social.Labels;

/// <summary>How many royal boxes the player has opened since the last one with a tank.</summary>
public sealed class RoyalGiftBoxOpenTimesText : BasePlayerInfoText
{
    public override string PropertyName => S.royal_box_open_times;
}
