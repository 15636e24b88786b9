using Game.Net;

namespace Game.Social.Labels;

/// <summary>How many battle boxes the player has to open.</summary>
public sealed class BattleGiftBoxText : BasePlayerInfoText
{
    public override string PropertyName => S.battle_gift_box;
}
