using Game.Net;

namespace Game.Social.Labels;

/// <summary>How many royal boxes the player has to open.</summary>
public sealed class RoyalGiftBoxText : BasePlayerInfoText
{
    public override string PropertyName => S.royal_gift_box;
}
