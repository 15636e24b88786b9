using Game.Net;

namespace Game.Social.Labels;

/// <summary>How many plain loot boxes the player has to open.</summary>
public sealed class NormalGiftBoxText : BasePlayerInfoText
{
    public override string PropertyName => S.normal_gift_box;
}
