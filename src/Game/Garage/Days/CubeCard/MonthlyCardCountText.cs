using Game.Net;

namespace Game.Garage.Days.CubeCard;

/// <summary>How many days the player's cube card still has.</summary>
sealed class MonthlyCardCountText : BasePlayerInfoText
{
    public override string PropertyName => S.month_card_count;
}
